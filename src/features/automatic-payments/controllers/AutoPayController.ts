import { makeAutoObservable, reaction } from 'mobx';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showAppErrorDialog, showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { alertTexts } from '@/content/tables/alertTexts';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { ApiFailure } from '@/core/network/ApiFailure';
import { Fetched } from '@/core/network/Fetched';
import { sameValue } from '@/core/records/json';
import { left } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { checkAutoPayEligibility } from '@/features/payments/controllers/checkAutoPayEligibility';
import { chosenAccount } from '@/features/payments/controllers/chosenAccount';
import { NewPayments } from '@/features/payments/controllers/NewPayments';
import { AutoPayRepository, type AutoPayRequest, preEnrollAutoPay } from '@/features/payments/data/autoPay';
import { type BankAccountModel, BankAccountRepository } from '@/features/payments/data/bankAccounts';
import type { AutoPayConfirmationArgs } from '@/navigation/destinations/AutoPayRoutes';
import { type AutoPayChoice, amountOf } from '../data/AutoPayChoice';
import { autoPaySourceTexts as texts } from '../texts/autoPaySourceTexts';
import { autoPayTexts } from '../texts/autoPayTexts';

const pageName = 'Autopay - Step Two';

/** The bank's code for an account from which it cannot debit. */
const unknownAccount = '07181';

/** By these names the bank's measurements know the amounts. */
const amountTypes = { minimumPayment: 'MIN', statementBalance: 'CBAL', otherAmount: 'OTHER' };

/** An automatic payment on its way from what was chosen to the bank. Each opening of its page makes its own. */
export class AutoPayController {
  readonly form: FormState<AutoPayChoice & { isAgreed: boolean }>;
  /** When the bank would begin with what is chosen now. */
  readonly start = new Fetched(async () => (this.request ? preEnrollAutoPay(this.request) : left(new ApiFailure())));
  /** The day of the autopay that is changed: the bank may name no other. */
  private readonly formerDueDay = controllerOf(AutoPayRepository).value?.dueDay;
  /** Nothing more is sent from this page. */
  private isDone = false;

  constructor(choice: AutoPayChoice) {
    this.form = new FormState({ ...choice, isAgreed: false });
    makeAutoObservable<this, 'isDone'>(this, { form: false, start: false, isDone: false }, { autoBind: true });
  }

  get account(): BankAccountModel | undefined {
    return chosenAccount(this.form);
  }

  /** On this day of the month is paid; 0 while nobody knows. */
  get dueDay(): number {
    const accountDueDay = controllerOf(AccountSummaryCache).value?.payment.currentDueDay;
    return this.start.value?.dueDay || this.formerDueDay || accountDueDay || 0;
  }

  /** Asks for the first day, and again for each other choice, but not when the balance is another: people agree to it. */
  followChoice() {
    return reaction(
      () => {
        const { type, otherAmount, bankAccountId } = this.form.values;
        // The accounts may come after the page. When they are loaded again later, the day that is shown stays.
        const canAsk = this.account !== undefined || this.start.value !== undefined;
        return { type, otherAmount, bankAccountId, canAsk };
      },
      this.askForStart,
      { fireImmediately: true, equals: sameValue },
    );
  }

  /** Sets it up once, for however many taps. Undefined when that failed, or nobody knows; that has been told. */
  async submit(): Promise<AutoPayConfirmationArgs | undefined> {
    const { request } = this;
    if (this.isDone || !this.isReady() || !request) return undefined;
    const isPossible = await checkAutoPayEligibility(pageName);
    // Meanwhile an earlier tap may have been sent, which takes the consent back when nobody knows its outcome.
    if (!isPossible || this.isDone || !this.form.values.isAgreed) return undefined;
    controllerOf(AlertBannerManager).removeFirstDismissible();
    AdobeAnalyticsServices.adobeTrackAction(pageName, 'Autopay Step 2 Submit', { loggedIn: true });

    const isChange = controllerOf(AccountSummaryCache).isAutoPayEnrolled;
    const title = alertTexts.loginPageAlertDialogTitle;
    const answer = await this.form.send(() => this.enroll(request), title);
    if (answer?.outcome === 'unknown') {
      this.form.change({ isAgreed: false });
      showErrorDialogWithHaptics(autoPayTexts.outcomeUnknown, title);
    }
    if (answer?.outcome !== 'done') return undefined;
    this.isDone = true;
    controllerOf(NewPayments).addAutoPay();
    trackCompleted(request, isChange);
    return { request, firstDay: answer.nextDueDate, dueDay: answer.dueDay || this.dueDay };
  }

  private askForStart() {
    this.start.drop();
    void this.start.get();
  }

  private get request(): AutoPayRequest | undefined {
    const { account } = this;
    const { type } = this.form.values;
    return account && { type, amount: amountOf(this.form.values), account };
  }

  /** Says what is missing. */
  private isReady(): boolean {
    if (!this.account) {
      const { addBankAccountErrorDescOnSubmit, autoPayAddBankAccountErrorTitle } = brandCommonTexts;
      showAppErrorDialog(addBankAccountErrorDescOnSubmit, { title: autoPayAddBankAccountErrorTitle });
      return false;
    }
    return this.form.accept({ isAgreed: this.form.values.isAgreed ? undefined : texts.agreementError });
  }

  /** The bank gets the first day that stands on the page. */
  private async enroll(request: AutoPayRequest) {
    return PerformanceMonitor.timeAction('Enroll Auto Pay', async () => {
      const start = await this.start.get();
      if (!start.isRight()) {
        await reviewAccounts(start.value);
        return left(start.value);
      }
      const answer = await controllerOf(AutoPayRepository).enroll(request, start.value);
      if (!answer.isRight()) {
        // The page may have been open for long, and the first day be another by now.
        this.form.change({ isAgreed: false });
        this.askForStart();
        await reviewAccounts(answer.value);
      }
      return answer.map(outcome => ({ ...start.value, outcome }));
    });
  }
}

/** The chosen one may have been deleted elsewhere: then none is chosen. */
async function reviewAccounts({ code }: ApiFailure) {
  if (code === unknownAccount) await controllerOf(BankAccountRepository).load();
}

function trackCompleted({ type }: AutoPayRequest, isChange: boolean) {
  const [page, action] = isChange
    ? ['You’re All Set Page', 'Edit Autopay Completed']
    : ['Autopay Confirmation', 'Autopay Completed'];
  AdobeAnalyticsServices.adobeTrackAction(page, action, { loggedIn: true, autoPayAmountType: amountTypes[type] });
}
