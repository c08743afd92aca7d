import { reaction } from 'mobx';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { CrashLog } from '@/core/crash/CrashLog';
import { controllerOf } from '@/core/scopes/useController';
import { SessionService } from '@/core/session/SessionService';
import { migrateStorage } from '@/core/storage/migrateStorage';
import { pageIsComplete } from '@/core/util/pageIsComplete';
import { wait } from '@/core/util/wait';
import { LoginController } from '@/features/sign-in/controllers/LoginController';
import { signInRoute } from '@/features/sign-in/signInRoute';
import { pathOf } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { newEulaIsDue, redirect } from '@/navigation/redirect';
import { startLocation } from '@/navigation/systemNavigation';
import { DeeplinkApi } from '@/platform/DeeplinkApi';
import { hideScrollBars } from '@/platform/hideScrollBars';
import { watchUncaughtErrors } from '@/platform/watchUncaughtErrors';
import { startServices } from './startServices';
import { startStep } from './startStep';

/** From the cold process to the first page, and everything else behind it. */
export async function startApp() {
  watchUncaughtErrors(error => CrashLog.recordError('run zoned error', error));
  hideScrollBars();
  // Before anybody reads credentials: secure storage serves one after the other.
  void startStep('storage migration', migrateStorage);
  // An app that was killed had no time to log out.
  void startStep('old tokens', SessionService.dropTokens);
  // Before anybody else listens to the native side: it keeps the link that has started the app until then.
  DeeplinkApi.onLink(async link => (await import('@/later')).DeepLinkRouter.open(link));
  await openFirstPage();
  await pageIsComplete();
  // While people read or type: the next page is there when they want it.
  startServices(wait(3000).then(() => import('@/later')));
}

async function openFirstPage() {
  if (process.env.EXPO_PUBLIC_API_ENVIRONMENT === 'sandbox') await require('./testBuild').startAs();
  await router.start({ firstRoute: signInRoute, loadPages: () => import('@/later'), redirect }, startLocation());

  // The bank's agreement arrives later than the first page, and may find somebody signing in.
  reaction(
    () => newEulaIsDue(pathOf(router.location)) && !isSigningIn(),
    isDue => isDue && router.go('/eula'),
    // What a sign-in has led to shows a moment after its loader has gone.
    { delay: 500 },
  );
}

const isSigningIn = () =>
  controllerOf(LoginController).isPhoneLooking || OverlayRegistry.isBusy || OverlayRegistry.hasDialog;
