import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { forgotTexts } from '../texts/forgotTexts';

/** Says why somebody could not be helped who has forgotten the user name or password. */
export const showForgotAlert = (message: string) =>
  showAppErrorDialog(message, {
    title: forgotTexts.forgotPageAlertDialogTitle,
    primaryLabel: forgotTexts.forgotPageCloseCta,
  });
