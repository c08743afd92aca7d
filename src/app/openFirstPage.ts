import { reaction } from 'mobx';
import { session } from '@/core/session/Session';
import { router } from '@/navigation/Router';
import { redirect } from '@/navigation/redirect';
import { eulaVersionChanged } from '@/navigation/startRedirect';
import { startLocation } from '@/navigation/systemNavigation';
import { routes } from './routes';

export async function openFirstPage() {
  if (process.env.EXPO_PUBLIC_API_ENVIRONMENT === 'sandbox') await require('./testBuild').startAs();
  const loadShell = async () => (await import('@/features/shell/ShellPage')).ShellPage;
  await router.start({ routes, redirect, loadShell }, startLocation());

  // The bank's agreement arrives later than the first page. Whoever signs in first would lose the sign-in to it.
  reaction(
    () => eulaVersionChanged() && !session.isOpen,
    isDue => isDue && router.go('/eula'),
  );
}
