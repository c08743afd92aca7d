import { makeAutoObservable } from 'mobx';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { calculateGracePayment, type PaymentFlowArgs, type SpecialPaymentDate } from '../data/oneTimePayment';
import { calculationFailureTexts, saveOnInterestTexts } from '../texts/saveOnInterestTexts';
import { firstPaymentDay } from './paymentDays';

const failureId = 'payment-calculation-failure';

/** Lets the bank calculate what has to be paid on a day. */
export class SaveOnInterestController {
  readonly form = new FormState<{ kind?: SpecialPaymentDate; anotherDate?: CalendarDate }>({});

  constructor(private readonly flow: PaymentFlowArgs) {
    makeAutoObservable<this, 'flow'>(this, { form: false, flow: false }, { autoBind: true });
  }

  /** The day behind each choice as the clock stands now; undefined where there is none to choose. */
  days(): { today: CalendarDate; dueDate?: CalendarDate; anotherDate?: CalendarDate } {
    const today = firstPaymentDay();
    const ifOpen = (day?: CalendarDate | null) => (day && day >= today ? day : undefined);
    const dueDay = controllerOf(AccountSummaryCache).value?.payment.paymentDueDate;
    return { today, dueDate: ifOpen(dueDay), anotherDate: ifOpen(this.form.values.anotherDate) };
  }

  /** Gives the payment for the chosen day. Undefined when that did not work, which has been told. */
  async calculate(): Promise<PaymentFlowArgs | undefined> {
    const { kind } = this.form.values;
    const day = kind && this.days()[kind];
    const isFine = this.form.accept({
      kind: day ? undefined : saveOnInterestTexts.errorOptionNotSelectedSaveOnInterest,
    });
    if (!isFine || !kind || !day) return undefined;
    const amount = await this.form.submit(() => this.ask(day));
    return amount === undefined ? undefined : { ...this.flow, amount, special: { day, kind } };
  }

  private async ask(day: CalendarDate) {
    const banners = controllerOf(AlertBannerManager);
    banners.removeAlertsById(failureId);
    const answer = await withLoader(() => calculateGracePayment(this.flow.type, day));
    if (answer.isRight()) return answer;
    AdobeAnalyticsServices.adobeTrackAction('Save On Interest', '', { errorMessageContent: answer.value.message });
    banners.addAlert({
      alertId: failureId,
      alertType: 'importantAlert',
      alertTitle: calculationFailureTexts.calculateGracePaymentApiFailureTitle,
      content: calculationFailureTexts.calculateGracePaymentApiFailureDesc,
    });
    return undefined;
  }
}
