import { makeAutoObservable } from 'mobx';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { isUnanswered } from '@/core/network/outcomeOf';
import { controllerOf } from '@/core/scopes/useController';
import { stripHtml } from '@/core/util/formatting/html';
import { shareRunning } from '@/core/util/shareRunning';
import { offerAccountVantel } from '@/features/enrolments/controllers/offerAccountVantel';
import { LoginController } from '@/features/sign-in/controllers/LoginController';
import { FindMyAccountRoutes, type RegistrationArgs } from '@/navigation/destinations/FindMyAccountRoutes';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { showRegistrationCompleted } from '../components/showRegistrationCompleted';
import { agreementFailed, passwordRefused, type Registration, registerUser, verifyUser } from '../data/registerUser';
import { registrationTexts as texts } from '../texts/registrationTexts';
import { askWhenConnected, type StepAfterLoader } from './askWhenConnected';
import { problemOf } from './checkCardOwner';
import { newPasswordProblem } from './newPasswordProblem';

const noCredentials = { username: '', password: '', email: '', phone: '' };

/** Gives the holder of an account that was found a user name and a password. */
export class RegistrationController {
  readonly form = new FormState(noCredentials, { findErrors: credentials => this.findErrors(credentials) });
  wantsPaperless = true;
  /** The bank has no number yet. */
  readonly asksForPhone: boolean;
  private readonly token: string;

  constructor(account: RegistrationArgs) {
    this.asksForPhone = account.user_phone === 'true';
    this.token = account['ALU-Token'];
    makeAutoObservable(this, { form: false, submit: false }, { autoBind: true });
  }

  setPaperless(wantsPaperless: boolean) {
    this.wantsPaperless = wantsPaperless;
  }

  /** A second tap joins the first. */
  readonly submit = shareRunning(async () => {
    AdobeAnalyticsServices.adobeTrackAction('Sign up - Registration', 'Create Credentials');
    AdobeAnalyticsServices.adobeTrackAction('Sign up - Registration', 'Registration Create Account Submit');
    if (!this.form.accept(this.findErrors(this.form.values))) return;
    await askWhenConnected(() => PerformanceMonitor.timeAction('Sign up - Registration', this.register));
  });

  private findErrors({ username, password, email, phone }: typeof noCredentials) {
    return {
      username: problemOf(username, 'registrationUsername', commonTexts.registrationUsernameError),
      password: newPasswordProblem(password, username),
      email: problemOf(email, 'registrationEmail', commonTexts.registrationEmailError),
      phone: this.asksForPhone
        ? problemOf(phone, 'registrationPhoneNumber', commonTexts.registrationPhoneError)
        : undefined,
    };
  }

  private async register(): Promise<StepAfterLoader> {
    const { phone, ...credentials } = this.form.values;
    const username = credentials.username.toLowerCase();
    const free = await verifyUser(this.token, username);
    if (!free.isRight()) return () => this.showFailure(free.value);
    const answer = await registerUser(this.token, {
      ...credentials,
      username,
      paperless: this.wantsPaperless,
      phone: this.asksForPhone ? phone : undefined,
    });
    if (answer.isRight()) return () => this.complete(answer.value);
    const failure = answer.value;
    const { status = 500, isUnsent } = failure;
    return status >= 500 && !isUnsent ? () => leaveInDoubt(username) : () => this.showFailure(failure);
  }

  private async complete({ isPaperlessDone, eligibility }: Registration) {
    AdobeAnalyticsServices.adobeTrackAction('Sign up - Registration', 'Registration Completed');
    const isPaperlessMissed = this.wantsPaperless && !isPaperlessDone;
    const offer = await offerAccountVantel({ eligibility, reason: 'register', aluToken: this.token });
    await showRegistrationCompleted({
      isPaperless: this.wantsPaperless && isPaperlessDone,
      isPaperlessMissed,
      protectionLabel: offer?.outcome === 'enrolled' ? offer.label : undefined,
    });
    await SignInRoutes.goSignIn();
    if (!isPaperlessMissed) return;
    // For those who have not read it in time.
    controllerOf(AlertBannerManager).addAlert({
      alertType: 'importantAlert',
      alertTitle: brandCommonTexts.paperlessApiFailsTitle,
      content: brandCommonTexts.paperlessApiFailsDescription,
    });
  }

  private async showFailure(failure: ApiFailure) {
    const { code, message } = failure;
    if (!isUnanswered(failure)) this.form.change({ email: '', phone: '' });
    if (code === passwordRefused) {
      this.form.accept({ password: stripHtml(message).trim() });
    } else if (code === agreementFailed) {
      await FindMyAccountRoutes.goFindMyAccount();
      controllerOf(AlertBannerManager).addAlert({
        alertType: 'importantAlert',
        alertTitle: texts.registrationEecaAuthenticationSystemErrorTitle,
        content: ContentPlaceholders.fill(texts.registrationEecaAuthenticationSystemErrorMessage),
      });
    } else showAlert(message);
  }
}

/** The bank may have registered them; another try would say that the user name is taken. */
async function leaveInDoubt(username: string) {
  controllerOf(LoginController).fill(username);
  await SignInRoutes.goSignIn();
  showAlert(texts.registrationOutcomeUnknown);
}

const showAlert = (message: string) =>
  showAppErrorDialog(message, { title: texts.registrationPageAlert, primaryLabel: texts.registrationPageClose });
