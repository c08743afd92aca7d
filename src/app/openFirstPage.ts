import { reaction } from 'mobx';
import { session } from '@/core/session/Session';
import { signInRoute } from '@/features/sign-in/signInRoute';
import { router } from '@/navigation/Router';
import { redirect } from '@/navigation/redirect';
import { eulaVersionChanged } from '@/navigation/startRedirect';
import { startLocation } from '@/navigation/systemNavigation';

export async function openFirstPage() {
  if (process.env.EXPO_PUBLIC_API_ENVIRONMENT === 'sandbox') await require('./testBuild').startAs();
  await router.start({ firstRoute: signInRoute, loadPages: () => import('@/later'), redirect }, startLocation());

  // The bank's agreement arrives later than the first page. Whoever signs in first would lose the sign-in to it.
  reaction(
    () => eulaVersionChanged() && !session.isOpen,
    isDue => isDue && router.go('/eula'),
  );
}
