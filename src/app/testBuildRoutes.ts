import { reaction } from 'mobx';
import { AppState } from 'react-native';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { automaticPaymentsExtras } from '@/features/automatic-payments/sampleExtras';
import { cardServicesExtras } from '@/features/card-services/sampleExtras';
import { creditOffersExtras } from '@/features/credit-offers/sampleExtras';
import { enrolmentsExtras } from '@/features/enrolments/sampleExtras';
import { messagesExtras } from '@/features/messages/sampleExtras';
import { paymentsExtras } from '@/features/payments/sampleExtras';
import { profileExtras } from '@/features/profile/sampleExtras';
import { promoPlansExtras } from '@/features/promo-plans/sampleExtras';
import { recoveryExtras } from '@/features/recovery/sampleExtras';
import { rewardsExtras } from '@/features/rewards/sampleExtras';
import { settingsExtras } from '@/features/settings/sampleExtras';
import { signInExtras } from '@/features/sign-in/sampleExtras';
import { transactionsExtras } from '@/features/transactions/sampleExtras';
import type { Route } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { nativeHost } from '@/platform/nativeHost';
import { GalleryPage } from './gallery/GalleryPage';
import { otherTabs } from './testBuild';

/** Pages that only the test build has. */
export const testBuildRoutes: Route[] = [
  { path: '/gallery', page: () => GalleryPage, isAlwaysOpen: true },
  // The gallery within the tabs.
  { path: '/home/gallery', page: () => GalleryPage },
];

const sampleExtras = (): Record<string, unknown> => ({
  ...automaticPaymentsExtras,
  ...cardServicesExtras,
  ...creditOffersExtras,
  ...enrolmentsExtras,
  ...messagesExtras,
  ...paymentsExtras,
  ...profileExtras,
  ...promoPlansExtras,
  ...recoveryExtras,
  ...rewardsExtras,
  ...settingsExtras,
  ...signInExtras,
  ...transactionsExtras,
});

// The sandbox has no screens of its own: it names those with which the native side would cover the app.
nativeHost.listen('sandbox.screen', ([name]) => {
  // Every open tab hears of it, and people have tapped in the one that they see.
  if (AppState.currentState !== 'active') return;
  showAppErrorDialog(`On a phone, ${name} opens here.`, { title: 'Not in the sandbox', neutralTitle: true });
});

if (otherTabs) {
  reaction(
    () => session.isOpen,
    isOpen => isOpen && otherTabs?.postMessage('open'),
    { fireImmediately: true },
  );
  otherTabs.onmessage = async () => {
    if (!session.isOpen) return;
    session.end();
    router.closeTabs();
    await router.go('/');
    showAppErrorDialog('The app was opened in another tab. For two at once, open a private window.', {
      title: 'You’re logged out',
      neutralTitle: true,
    });
  };
}

// Browser tests and the console reach by them what no tap leads to yet.
Object.assign(globalThis, {
  bottomBar: () => controllerOf(BottomBarController),
  allPaths: async () => (await import('@/later')).routes.map(({ path }) => path),
  openPage: (path: string) => router.go(path, sampleExtras()[path] ?? {}),
});
