import { makeAutoObservable, runInAction } from 'mobx';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { AlertBannerManager, type SecureAlert } from '@/components/alerts/AlertBannerManager';
import { checkNetwork, showNoNetwork } from '@/components/dialogs/refuseWithoutNetwork';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { outcomeOf } from '@/core/network/outcomeOf';
import type { Either } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { answerEeca, choosePaperless, type EecaAnswer } from '../data/preferences';
import { eecaPromptTexts as texts } from '../texts/eecaTexts';
import { changePaperless } from './changePaperless';
import { emailEeca } from './emailEeca';
import { trackEeca, trackPaperlessPrompt } from './trackPrompts';

/** What has come of the answer to the updated agreement. */
export type EecaPromptResult = EecaAnswer | 'failed';

/** What has come of the answer to the question whether statements may come without paper. */
export type PaperlessPromptResult = 'enrolled' | 'postponed' | 'failed' | 'unknown';

/**
 * The agreement on electronic communications in one sheet, to read or to answer. Answers are undefined when the sheet
 * stays, because something is missing that has been told, and "closed" when the bank has not heard of them.
 */
export class EecaController {
  /** The box starts ticked. */
  readonly form = new FormState({ isAgreed: true });
  /** What has become of the e-mail. The sheet shows it, and the page when the sheet has gone. */
  notice?: SecureAlert = undefined;

  constructor() {
    makeAutoObservable(this, { form: false }, { autoBind: true });
  }

  async respondToTerms(answer: EecaAnswer): Promise<EecaPromptResult | 'closed' | undefined> {
    if (answer === 'Y' && !this.acceptConsent()) {
      trackEeca('Updated EECA Prompt Error Check Box To Agree');
      return undefined;
    }
    if (!(await checkNetwork())) return endWithoutNetwork(answer === 'Y');
    const sent = await PerformanceMonitor.timeAction('EECA Accept Terms and Continue', () =>
      withLoader(async () =>
        outcomeOf(
          await answerEeca(answer),
          controllerOf(SharedDataRepository),
          ({ accountSettings }) => accountSettings.eecaEnrollmentStatus === answer,
        ),
      ),
    );
    return sent.getOrElse(() => 'unknown') === 'done' ? answer : 'failed';
  }

  async updatePaperlessFromPrompt(isWanted: boolean): Promise<PaperlessPromptResult | 'closed' | undefined> {
    if (isWanted && !this.acceptConsent()) return undefined;
    if (!(await checkNetwork())) return endWithoutNetwork(isWanted);
    const sent = await PerformanceMonitor.timeAction(isWanted ? 'Enroll Paperless' : 'Paperless Remind Me Later', () =>
      withLoader<Either<ApiFailure, unknown>>(() =>
        isWanted ? changePaperless(true, 'PAPERLESS NAG') : choosePaperless('REMIND_LATER', 'PAPERLESS NAG'),
      ),
    );
    const result = sent.fold<PaperlessPromptResult>(
      // Without an answer somebody may be enrolled all the same.
      ({ status, isUnsent }) => (isWanted && !status && !isUnsent ? 'unknown' : 'failed'),
      () => (isWanted ? 'enrolled' : 'postponed'),
    );
    if (result === 'enrolled') trackPaperlessPrompt('Paperless Enrollment Completed');
    return result;
  }

  async email() {
    const notice = await emailEeca();
    runInAction(() => (this.notice = notice));
  }

  closeNotice() {
    this.notice = undefined;
  }

  moveNoticeToPage() {
    if (this.notice) controllerOf(AlertBannerManager).addAlert(this.notice);
  }

  private acceptConsent(): boolean {
    return this.form.accept({ isAgreed: this.form.values.isAgreed ? undefined : texts.consentError });
  }
}

/** Whoever wants to be asked later needs no network for that: the bank asks at each sign-in until it has an answer. */
function endWithoutNetwork(isWanted: boolean): 'closed' | undefined {
  if (!isWanted) return 'closed';
  showNoNetwork();
  return undefined;
}
