import { showPageExitDialog } from '@/components/dialogs/showPageExitDialog';
import { SignInRoutes } from './destinations/SignInRoutes';
import { useLeaveQuestion } from './useLeaveQuestion';

/** Gives what leaves the page for the sign-in page. It asks first when something would get lost. */
export const useWayToSignIn = (form: { hasChanges: boolean }, reason: 'leaveSignUp' | 'leaveForgotPassword') =>
  useLeaveQuestion(form, async () => (await showPageExitDialog(reason)) === 'leave', SignInRoutes.goSignIn);
