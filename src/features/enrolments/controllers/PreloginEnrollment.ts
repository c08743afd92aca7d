import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { refuseWithoutNetwork } from '@/components/dialogs/refuseWithoutNetwork';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { commonTexts } from '@/content/tables/commonTexts';
import type { AccountVantelType } from '@/core/models/ClientCapabilities';
import { isRefused } from '@/core/network/outcomeOf';
import { controllerOf } from '@/core/scopes/useController';
import { shareRunning } from '@/core/util/shareRunning';
import { printPdf } from '@/platform/printPdf';
import { type EnrollReason, enrollBeforeSignIn } from '../data/preloginAccountVantel';
import { accountVantelAgreementHtml } from '../texts/accountVantelAgreement';
import { accountVantelOfferTexts, preloginTermsTexts } from '../texts/accountVantelOfferTexts';
import { fillAccountVantelType } from '../texts/accountVantelTexts';

/** Enrolls in payment protection right after a registration or an activation. */
export class PreloginEnrollment {
  readonly form = new FormState({ isAgreed: false });
  /** What is still to be told when they go on without it. */
  problem?: 'failed' | 'unknown';

  constructor(
    readonly type: AccountVantelType,
    private readonly reason: EnrollReason,
    private readonly aluToken: string,
  ) {}

  /** How texts name the kind. */
  get label(): string {
    return this.type === 'pro' ? 'Pro' : '';
  }

  get agreementHtml(): string {
    return accountVantelAgreementHtml(this.type);
  }

  readonly print = () => {
    this.track('Account Vantel Print Terms', 'Account Vantel Modal');
    return printPdf(this.agreementHtml);
  };

  /** True when the bank has enrolled them. A second tap joins the first. */
  readonly enroll = shareRunning(async () => {
    const { isAgreed } = this.form.values;
    const consentError = fillAccountVantelType(accountVantelOfferTexts.consentError, this.label);
    if (!this.form.accept({ isAgreed: isAgreed ? undefined : consentError })) return false;
    this.track('Enroll in Account Vantel', 'Account Vantel Modal');
    if (await refuseWithoutNetwork()) return false;
    const answer = await withLoader(() => enrollBeforeSignIn(this.reason, this.aluToken));
    if (answer.isRight() && answer.value) return true;

    // Nobody who is not signed in can look whether the bank has done it.
    const isFailed = answer.isRight() || isRefused(answer.value) || answer.value.isUnsent;
    this.problem = isFailed ? 'failed' : 'unknown';
    const message = this.problem === 'failed' ? commonTexts.accountVantelTechnicalIssue : this.outcomeUnknown;
    AdobeAnalyticsServices.adobeTrackAction('Pre-Login Activation', '', {
      errorMessageContent: message,
      siteSection: 'Account Vantel Modal',
    });
    this.form.change({ isAgreed: false });
    showErrorDialogWithHaptics(message, commonTexts.oopsTryAgain);
    return false;
  });

  /** For those who go on without payment protection after they have tried to get it. */
  remindOfProblem() {
    if (!this.problem) return;
    const { accountVantelEnrollmentFailedTitle: title, accountVantelEnrollmentFailedMessage: message } = commonTexts;
    controllerOf(AlertBannerManager).addAlert({
      alertId: 'account-vantel-enrollment',
      alertType: 'importantAlert',
      ...(this.problem === 'failed'
        ? {
            alertTitle: fillAccountVantelType(title, this.label),
            content: fillAccountVantelType(message, this.label),
          }
        : { content: this.outcomeUnknown }),
    });
  }

  track(action: string, siteSection: 'Account Vantel Teaser' | 'Account Vantel Modal') {
    AdobeAnalyticsServices.adobeTrackAction('Pre-Login Activation', action, { siteSection });
  }

  private get outcomeUnknown(): string {
    return fillAccountVantelType(preloginTermsTexts.outcomeUnknown, this.label);
  }
}
