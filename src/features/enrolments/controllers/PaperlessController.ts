import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { refuseWithoutNetwork } from '@/components/dialogs/refuseWithoutNetwork';
import { FormState } from '@/components/fields/FormState';
import { alertTexts } from '@/content/tables/alertTexts';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { askBeforeUnenrolling } from '../components/askBeforeUnenrolling';
import { notEnrolledTexts as doneTexts, enrolledTexts as texts } from '../texts/paperlessTexts';
import { changePaperless, tellPaperlessEnrolled } from './changePaperless';

/** The cardholder's choice between paperless statements and those by mail. */
export class PaperlessController {
  readonly form = new FormState({ isAgreed: false });

  /** Whoever takes the mark away hears at once that it is needed. */
  readonly agree = (isAgreed: boolean) => {
    this.form.change({ isAgreed });
    if (!isAgreed) this.form.warn({ isAgreed: texts.consentError });
  };

  readonly enroll = async () => {
    track('Paperless Enrollment Started');
    if (!this.form.accept({ isAgreed: this.form.values.isAgreed ? undefined : texts.consentError })) return;
    if (!(await this.change(true))) return;
    tellPaperlessEnrolled();
    track('Paperless Enrollment Completed');
  };

  readonly unenroll = async () => {
    if ((await askBeforeUnenrolling()) !== 'unenroll' || !(await this.change(false))) return;
    const { enablePaperStatementFee } = LocalStorageService.readClientCapabilities();
    controllerOf(AlertBannerManager).addAlert({
      alertTitle: doneTexts.unenrolledTitle,
      content: enablePaperStatementFee ? doneTexts.feeUnenrolled : doneTexts.unenrolled,
    });
  };

  /** True when the bank has done it. */
  private async change(isWanted: boolean): Promise<boolean> {
    if (refuseDuringCardUpgrade() || (await refuseWithoutNetwork())) return false;
    const isDone = await PerformanceMonitor.timeAction(isWanted ? 'Enroll Paperless' : 'Unenroll Paperless', () =>
      this.form.send(() => changePaperless(isWanted, 'PAPERLESS AC SETTINGS'), alertTexts.loginPageAlertDialogTitle),
    );
    // Whoever leaves and comes back agrees anew.
    if (isDone) this.form.begin({ isAgreed: false });
    return !!isDone;
  }
}

const track = (action: string) => AdobeAnalyticsServices.adobeTrackAction('Paperless', action, { loggedIn: true });
