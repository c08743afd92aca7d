import { makeAutoObservable } from 'mobx';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import type { AmountInCents } from '@/core/records/conversions';
import { controllerOf } from '@/core/scopes/useController';
import { typedAmount } from '@/core/util/input/inputFormatters';
import { PaymentRoutes } from '@/navigation/destinations/PaymentRoutes';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import type { PaymentFlowArgs, PaymentType } from '../data/oneTimePayment';
import { SchedulePaymentRepository } from '../data/scheduledPayments';
import { chooseAmountTexts as texts } from '../texts/chooseAmountTexts';

/** What can be chosen without a calculation. */
export type AmountChoice = Exclude<PaymentType, 'payOffBalance'>;

interface AmountForm {
  type?: PaymentType;
  otherAmount: string;
}

export interface AmountOption {
  type: AmountChoice;
  /** Null while it is not known, and for what is typed or calculated. */
  amount: AmountInCents | null;
  /** More than is owed. */
  isTooHigh: boolean;
  isDisabled: boolean;
}

/** How much to pay. The balances are those of the account summary, as they stand when they are asked for. */
export class PaymentAmountOptionsController {
  readonly form: FormState<AmountForm>;

  /** Takes what is chosen at first, and how the page says what is wrong with an amount. */
  constructor(
    start: AmountForm = { otherAmount: '' },
    private readonly errorTexts: Pick<typeof texts, 'exceedAmountError' | 'mustEnterAmountError'> = texts,
  ) {
    this.form = new FormState(start);
    makeAutoObservable<this, 'errorTexts'>(this, { form: false, errorTexts: false }, { autoBind: true });
  }

  get options(): readonly AmountOption[] {
    const { minimumDueAmount = null, lastStatementBalance = null } = this.balances ?? {};
    const open = (type: AmountChoice) => ({ type, amount: null, isTooHigh: false, isDisabled: false });
    return [
      this.balanceOption('minimum', minimumDueAmount && Math.max(minimumDueAmount, 0)),
      this.balanceOption('statementBalance', lastStatementBalance),
      this.balanceOption('currentBalance', this.currentBalance),
      ...(controllerOf(AccountDetailsNotifier).hasTrailingInterestBlock ? [open('saveOnInterest')] : []),
      open('other'),
    ];
  }

  choose(type: AmountChoice) {
    this.form.change(type === 'other' ? { type } : { type, otherAmount: '' });
  }

  /** What was chosen; undefined while something is wrong with that, which the form then tells. */
  accept(): Pick<PaymentFlowArgs, 'type' | 'amount'> | undefined {
    const chosen = this.chosenOption;
    const amount = chosen?.type === 'other' ? this.otherAmount : (chosen?.amount ?? 0);
    const isFine = this.form.accept({
      type: chosen ? undefined : texts.errorOptionNotSelected,
      otherAmount: chosen?.type === 'other' ? this.errorOf(amount) : undefined,
    });
    return isFine && chosen ? { type: chosen.type, amount } : undefined;
  }

  /** Goes on to account and day, or to the calculation. */
  async continue() {
    if (this.chosenOption?.type === 'saveOnInterest') return this.calculate();
    const flow = this.accept();
    if (!flow) return undefined;
    AdobeAnalyticsServices.adobeTrackAction('One-Time Payment - Step One', 'One Time Payment Step 1 Submit', {
      loggedIn: true,
    });
    if (!(await controllerOf(BottomBarController).ensurePaymentTermsAccepted())) return undefined;
    controllerOf(AlertBannerManager).removeFirstDismissible();
    return PaymentRoutes.pushPaymentSource({ flow });
  }

  /** Lets the bank say how much has to be paid against interest; one such payment at a time. */
  async calculate() {
    if (!(await controllerOf(BottomBarController).ensurePaymentTermsAccepted())) return undefined;
    const scheduled = controllerOf(SchedulePaymentRepository);
    const payments = scheduled.value ?? (await withLoader(scheduled.get)).getOrElse(() => []);
    if (payments.some(({ kind }) => kind === 'saveOnInterestPayment')) {
      return showAppErrorDialog(texts.specialPaymentAlreadyScheduledDesc, {
        title: texts.specialPaymentAlreadyScheduledTitle,
      });
    }
    return PaymentRoutes.goSpecialPaymentCalculate({ flow: { type: 'saveOnInterest', amount: 0 } });
  }

  private get balances() {
    return controllerOf(AccountSummaryCache).value?.payment;
  }

  private get currentBalance(): AmountInCents | null {
    return this.balances?.outstandingBalance ?? null;
  }

  /** A refresh can have taken away what was chosen before it. */
  private get chosenOption(): AmountOption | undefined {
    return this.options.find(({ type, isDisabled }) => type === this.form.values.type && !isDisabled);
  }

  private get otherAmount(): AmountInCents {
    return typedAmount(this.form.values.otherAmount) ?? 0;
  }

  private balanceOption(type: AmountChoice, amount: AmountInCents | null): AmountOption {
    const isTooHigh = amount !== null && this.exceedsBalance(amount);
    return { type, amount, isTooHigh, isDisabled: isTooHigh || !amount || amount < 0 };
  }

  private exceedsBalance(amount: AmountInCents): boolean {
    return this.currentBalance !== null && amount > this.currentBalance;
  }

  private errorOf(amount: AmountInCents): string | undefined {
    if (this.exceedsBalance(amount)) return this.errorTexts.exceedAmountError;
    return amount < 100 ? this.errorTexts.mustEnterAmountError : undefined;
  }
}
