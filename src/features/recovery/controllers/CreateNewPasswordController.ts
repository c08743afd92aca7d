import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { commonTexts } from '@/content/tables/commonTexts';
import { postUserActivityLog } from '@/core/account/postUserActivityLog';
import { OktaError } from '@/core/network/OktaError';
import { controllerOf } from '@/core/scopes/useController';
import { revokeAndClearSession, SessionService } from '@/core/session/SessionService';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { shareRunning } from '@/core/util/shareRunning';
import { refusedPasswordTexts } from '@/features/profile/texts/refusedPasswordTexts';
import { LoginController } from '@/features/sign-in/controllers/LoginController';
import { askIdentityProvider } from '@/features/sign-in/data/askIdentityProvider';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { type IdentityReply, issuedTokens, OktaServiceApi } from '@/platform/OktaServiceApi';
import { savedPasswordTexts, createNewPasswordTexts as texts } from '../texts/newPasswordTexts';
import { askWhenConnected } from './askWhenConnected';
import { newPasswordProblem } from './newPasswordProblem';

/** Gives somebody a new password who has forgotten theirs, and has proved by a one-time code who they are. */
export class CreateNewPasswordController {
  readonly form = new FormState(
    { password: '' },
    { findErrors: ({ password }) => ({ password: newPasswordProblem(password, this.username) }) },
  );

  constructor(private readonly username: string) {}

  /** A second tap joins the first. */
  readonly save = shareRunning(async () => {
    const { password } = this.form.values;
    if (!this.form.accept({ password: newPasswordProblem(password, this.username) })) return;
    await askWhenConnected(async () => {
      const answer = await askIdentityProvider(() => OktaServiceApi.resetPassword(password));
      if (answer.isRight() && answer.value.resultType !== 'SUCCESS') return () => this.showRefusal(answer.value);
      answer.ifRight(reply => void this.logReset(reply));
      // Or the sign-in page would sign in with what the phone remembers.
      await revokeAndClearSession();
      LocalStorageService.setBiometricWidgetShown(false);
      controllerOf(LoginController).fill(this.username);
      return async () => {
        await SignInRoutes.goSignIn();
        // If this try has worked, another could only be refused.
        if (answer.isRight()) tellSaved();
        else showAlert(texts.outcomeUnknown);
      };
    });
  });

  private showRefusal({ errorType, message }: IdentityReply) {
    const { recentPasswordChangeError, tooRecentPasswordChangeError } = refusedPasswordTexts;
    if (errorType === OktaError.passwordInHistory) {
      this.form.accept({ password: recentPasswordChangeError });
    } else if (errorType === OktaError.recentPasswordChange) {
      this.form.accept({ password: ContentPlaceholders.fillPlainText(tooRecentPasswordChangeError) });
    } else if (OktaError.isExpired(errorType)) {
      void SignInRoutes.replaceWithSignIn({ sessionExpired: true });
    } else {
      showAlert(message || commonTexts.technicalGlitchError);
    }
  }

  /** The reset brings tokens that open the account. Only this message needs them: with one the bank may end both. */
  private async logReset(reply: IdentityReply) {
    const { email, phoneNumber } = reply;
    const tokens = issuedTokens(reply);
    await postUserActivityLog('FORGOTPASSWORD', this.username, { email, phoneNumber }, tokens[0]);
    tokens.forEach(SessionService.revokeToken);
  }
}

function tellSaved() {
  AdobeAnalyticsServices.adobeTrackAction('Create Password', 'Forgot Credential Create New Password');
  controllerOf(AlertBannerManager).addAlert({
    page: 'loginPage',
    alertTitle: savedPasswordTexts.editPasswordSuccessAlertTitle,
    content: savedPasswordTexts.editPasswordSuccessAlertDesc,
  });
}

const showAlert = (message: string) =>
  showAppErrorDialog(message, {
    title: texts.createNewPasswordPageAlertDialogTitle,
    primaryLabel: texts.createNewPasswordPageClose,
  });
