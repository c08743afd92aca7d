import { withLoader } from '@/components/loader/withLoader';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { shareRunning } from '@/core/util/shareRunning';
import { signOut } from '@/navigation/signOut';
import { LoginController } from './LoginController';

/** Signs in with what was typed. A second tap joins the first. */
export const submitLogin = shareRunning(async () => {
  const { username, password } = controllerOf(LoginController);
  // The account was opened, but not its home.
  if (session.isOpen) await signOut();
  const takeNextStep = await withLoader(async () => {
    const { signInWithPassword } = await import('@/later');
    // The identity provider tells capitals apart, people do not.
    return signInWithPassword(username.toLowerCase(), password);
  });
  await takeNextStep?.();
});
