import { makeAutoObservable } from 'mobx';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { askBeforeAnother } from '@/components/dialogs/askBeforeAnother';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import type { AmountInCents } from '@/core/records/conversions';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { addDays, type CalendarDate } from '@/core/util/dates/CalendarDate';
import { FraudCheckRouter } from '@/navigation/FraudCheckRouter';
import { type BankAccountModel, BankAccountRepository } from '../data/bankAccounts';
import {
  type PaymentConfirmationDetails,
  type PaymentFlowArgs,
  PaymentType,
  type ScheduledPaymentRequest,
} from '../data/oneTimePayment';
import { SchedulePaymentRepository } from '../data/scheduledPayments';
import { chooseAmountTexts } from '../texts/chooseAmountTexts';
import { sourceAndDateTexts as texts } from '../texts/sourceAndDateTexts';
import { chosenAccount } from './chosenAccount';
import { NewPayments } from './NewPayments';
import { firstPaymentDay } from './paymentDays';
import { dayIsOver, schedulePayment } from './schedulePayment';

const screenName = 'One-Time Payment - Step Two';

interface PaymentChoice {
  type: PaymentType;
  amount: AmountInCents;
  day: CalendarDate;
  bankAccountId?: string;
  /** "I Authorize" is ticked. */
  authorized: boolean;
}

/** A payment on its way from the amount to the bank. Each opening of the page for account and day makes its own. */
export class PaymentSourceChangeNotifier {
  readonly form: FormState<PaymentChoice>;
  /** Nothing more is sent from this page. */
  private isPaid = false;

  constructor(private readonly flow: PaymentFlowArgs) {
    const { type, amount, special, edited } = flow;
    this.form = new FormState<PaymentChoice>({
      type,
      amount,
      day: special?.day ?? edited?.tranDate ?? firstPaymentDay(),
      bankAccountId: edited?.accountId,
      authorized: false,
    });
    makeAutoObservable<this, 'isPaid'>(this, { form: false, isPaid: false }, { autoBind: true });
  }

  /** The amount is right on its day only. */
  get isCalculated(): boolean {
    return this.flow.special !== undefined;
  }

  get account(): BankAccountModel | undefined {
    return chosenAccount(this.form);
  }

  /** The days on which this account pays already. */
  get scheduledDays(): readonly CalendarDate[] {
    const payments = controllerOf(SchedulePaymentRepository).value ?? [];
    const others = payments.filter(({ tranId }) => tranId !== this.flow.edited?.tranId);
    return others.flatMap(({ accountId, tranDate }) => (accountId === this.account?.id && tranDate ? [tranDate] : []));
  }

  /** Pays once, for however many taps. Undefined when nothing was paid, or nobody knows; that has been told. */
  async submit(): Promise<PaymentConfirmationDetails | undefined> {
    const { account } = this;
    if (this.isPaid || !this.isReady() || !account) return undefined;
    const { type, amount, day } = this.form.values;
    const payment = { accountId: account.id, type, amount, date: day };

    const answer = await this.form.submit(() => this.send(payment));
    if (answer === 'unknown') {
      this.form.change({ authorized: false });
      showErrorDialogWithHaptics(texts.billpayOutcomeUnknownText);
      return undefined;
    }
    if (!answer) return undefined;
    this.isPaid = true;
    controllerOf(NewPayments).addPayment(answer.scheduledPaymentId, this.flow.edited !== undefined);
    this.trackCompleted(payment);
    return { payment, account, confirmationCode: answer.paymentConfirmationCode };
  }

  /** Says what is missing. */
  private isReady(): boolean {
    const { amount, authorized } = this.form.values;
    const isFine = this.form.accept({
      bankAccountId: this.account ? undefined : texts.selectPaymentSourceText,
      authorized: authorized ? undefined : texts.billpayCheckBoxErrorText,
    });
    if (controllerOf(BankAccountRepository).value?.length === 0) {
      const { addBankAccountErrorDescOnSubmit, addBankAccountErrorTitle } = brandCommonTexts;
      showErrorDialogWithHaptics(addBankAccountErrorDescOnSubmit, addBankAccountErrorTitle);
    } else if (isFine && amount <= 0) {
      showErrorDialogWithHaptics(chooseAmountTexts.mustEnterAmountError);
    }
    return isFine && amount > 0;
  }

  private async send(payment: ScheduledPaymentRequest) {
    const { edited } = this.flow;
    if (!edited && !(await mayPay())) return undefined;
    AdobeAnalyticsServices.adobeTrackAction(screenName, 'One Time Payment Step 2 Submit', { loggedIn: true });
    const schedule = () =>
      withLoader(() =>
        PerformanceMonitor.timeAction('One Time Payment', () => schedulePayment(payment, edited?.tranId)),
      );
    // A new account may have been refused on the way.
    FraudCheckRouter.closeRefusal();
    const names = { triggerAction: 'Submit Payment', screenName };
    const answer = await (edited ? schedule() : FraudCheckRouter.send(schedule, names));
    if (answer && !answer.isRight()) {
      const details = { loggedIn: true, errorMessageContent: answer.value.message };
      AdobeAnalyticsServices.adobeTrackAction(screenName, 'One Time Payment Submit Payment Error', details);
      if (answer.value.code === dayIsOver) this.leaveDay(payment.date);
      // The account may have been deleted elsewhere: then none is chosen.
      void controllerOf(BankAccountRepository).load();
    }
    return answer;
  }

  /** For the next day that is possible. A calculated amount has its day, which people choose with it. */
  private leaveDay(refused: CalendarDate) {
    const firstDay = firstPaymentDay();
    // The bank's clock counts, not the phone's.
    const day = firstDay > refused ? firstDay : addDays(refused, 1);
    this.form.change({ authorized: false, ...(this.isCalculated ? {} : { day }) });
  }

  private trackCompleted({ type, date }: ScheduledPaymentRequest) {
    const { edited, special } = this.flow;
    const dueDay = controllerOf(AccountSummaryCache).value?.payment.paymentDueDate;
    const otherDate = special?.kind === 'dueDate' || date === dueDay ? 'dueDate' : 'otherDate';
    AdobeAnalyticsServices.adobeTrackAction(
      'One-Time Payment - Step Three',
      edited ? 'Edit Payment Completed' : 'Payment Completed',
      {
        loggedIn: true,
        paymentAmountType: PaymentType[type],
        paymentDateType: special?.kind === 'today' ? 'today' : otherDate,
      },
    );
  }
}

async function mayPay(): Promise<boolean> {
  const scheduled = controllerOf(SchedulePaymentRepository);
  const { signal } = session.scope;
  await withLoader(scheduled.recallDoubt);
  return !signal.aborted && askBeforeAnother('payment', scheduled);
}
