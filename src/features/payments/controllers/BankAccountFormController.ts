import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillHtml } from '@/content/placeholders/fillValues';
import { alertTexts } from '@/content/tables/alertTexts';
import { brandCommonTexts as errorTexts } from '@/content/tables/brandCommonTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { controllerOf } from '@/core/scopes/useController';
import { extractFirstParagraph, extractStrongText } from '@/core/util/formatting/html';
import { FraudCheckRouter } from '@/navigation/FraudCheckRouter';
import { type BankAccountModel, BankAccountRepository, type BankAccountRequest } from '../data/bankAccounts';
import { savedAccountTexts as savedTexts } from '../texts/addPaymentSourceTexts';

interface Purpose {
  longestNickname: number;
  needsNickname?: boolean;
  accountType?: 'DD';
  /** By this name the bank's measurements know the page. */
  pageName: string;
}

/** In what the pages differ that ask for a bank account. */
const purposes = {
  payments: { longestNickname: 20, pageName: 'Add a Payment Source' },
  autopay: { longestNickname: 25, needsNickname: true, pageName: 'Add a Payment Source' },
  directDeposit: { longestNickname: 25, accountType: 'DD', pageName: 'Rewards Add a Payment Source' },
} as const satisfies Record<string, Purpose>;

/** The bank's code for numbers that it does not take. */
const refusedNumbers = '00051';

/** A bank account that is typed in, a new one or a change. It ends with its page: nothing else may keep the numbers. */
export class BankAccountFormController {
  readonly form: FormState<Omit<BankAccountRequest, 'accountType'>>;
  readonly purpose: Purpose;

  constructor(
    purpose: keyof typeof purposes,
    /** The account to change. */
    readonly edited?: BankAccountModel,
  ) {
    this.purpose = purposes[purpose];
    const { name = '', routing = '' } = edited ?? {};
    this.form = new FormState({ name, routing, accountNumber: '', confirmAccountNumber: '' });
  }

  /** True when the bank has the account; whatever stands against that has been told. */
  async submit(): Promise<boolean> {
    this.trackButton('Save');
    if (!this.isReady()) return false;
    const request = { ...this.form.values, accountType: this.purpose.accountType ?? null };
    const isSaved = await this.form.submit(() => this.save(request));
    if (!isSaved) return false;
    if (!this.edited) this.track('Add Account Complete');
    this.track('Bank Account Added');
    controllerOf(AlertBannerManager).addAlert(this.edited ? changedNotice() : addedNotice(request));
    return true;
  }

  /** The bank measures the buttons for direct deposit only, and as on a page of their own. */
  trackButton(button: 'Save' | 'Cancel') {
    if (!this.purpose.accountType) return;
    const action = `Rewards Direct Deposit ${button} Account`;
    AdobeAnalyticsServices.adobeTrackAction('Rewards Direct Deposit Add Account Page', action, { loggedIn: true });
  }

  private isReady(): boolean {
    const { name, routing, accountNumber, confirmAccountNumber } = this.form.values;
    const isDifferent = accountNumber && confirmAccountNumber && accountNumber !== confirmAccountNumber;
    const mismatch = isDifferent ? errorTexts.addPaymentAccountNumberMismatchError : undefined;
    return this.form.accept({
      name: this.purpose.needsNickname && !name.trim() ? commonTexts.noInputError : undefined,
      routing: routing.length === 9 ? undefined : errorTexts.routingNumberError,
      // Either of them may be the wrong one, so both are marked; the second says why.
      accountNumber: accountNumber ? (isDifferent ? '' : undefined) : errorTexts.addPaymentAccountNumberEmptyError,
      confirmAccountNumber: confirmAccountNumber ? mismatch : errorTexts.addPaymentConfirmIdentityError,
    });
  }

  private async save(request: BankAccountRequest) {
    const { edited } = this;
    const accounts = controllerOf(BankAccountRepository);
    const send = () => (edited ? accounts.updateBankAccount(edited, request) : accounts.addBankAccount(request));
    const answer = await FraudCheckRouter.send(() => withLoader(send), {
      triggerAction: edited ? 'Edit Bank Account' : 'Add Bank Account',
      screenName: this.purpose.pageName,
    });
    if (!answer || answer.isRight()) return answer;
    this.tellFailure(answer.value);
    return undefined;
  }

  private tellFailure({ message, code }: ApiFailure) {
    const isAlert = !this.edited && code === refusedNumbers;
    if (!this.edited) this.track('', { errorMessageContent: message });
    showErrorDialogWithHaptics(
      extractFirstParagraph(message),
      isAlert ? alertTexts.loginPageAlertDialogTitle : ContentPlaceholders.fillPlainText(extractStrongText(message)),
    );
  }

  private track(action: string, details = {}) {
    AdobeAnalyticsServices.adobeTrackAction(this.purpose.pageName, action, { loggedIn: true, ...details });
  }
}

const changedNotice = () => ({
  alertTitle: savedTexts.checkingAccountSuccessDialogTitle,
  content: savedTexts.checkingAccountSuccessDialogDesc,
});

const addedNotice = ({ name, accountNumber }: BankAccountRequest) => ({
  alertTitle: fillHtml(savedTexts.addCheckingAccountSuccessDialogTitle, {
    accountNickname: name,
    lastFourdigits: accountNumber.slice(-4),
    // Without a nickname there would be two blanks.
  }).replace('  ', ' '),
  content: savedTexts.addCheckingAccountSuccessDialogDesc,
});
