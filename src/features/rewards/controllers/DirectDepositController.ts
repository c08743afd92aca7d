import type { ActionDetails } from '@/analytics/ActionDetails';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { shareRunning } from '@/core/util/shareRunning';
import { chooseNewAccount, chosenAccount, followAccounts } from '@/features/payments/controllers/chosenAccount';
import type { BankAccountModel } from '@/features/payments/data/bankAccounts';
import { sourceAndDateTexts as paymentTexts } from '@/features/payments/texts/sourceAndDateTexts';
import { RewardsRoutes } from '@/navigation/destinations/RewardsRoutes';
import { directDepositTermsTexts } from '../texts/redeemTexts';
import type { RedeemController } from './RedeemController';
import { depositPage, trackRedemption } from './trackRewards';

interface DepositChoice {
  bankAccountId?: string;
  isAgreed: boolean;
}

/** The second step to a deposit: to which bank account, and the cardholder's word that it may be done. */
export class DirectDepositController {
  readonly form = new FormState<DepositChoice>({ isAgreed: false });

  constructor(private readonly redemption: RedeemController) {}

  readonly followAccounts = () => followAccounts(this.form, this.listAccounts);

  get account(): BankAccountModel | undefined {
    return chosenAccount(this.form, this.listAccounts);
  }

  /** Nobody can go on without one, and not everybody may add one. Whoever comes back from adding one is not asked again. */
  readonly startWithoutAccount = shareRunning(async () => {
    const { accounts, leaveDepositStep } = this.redemption;
    if (accounts.value?.hasPaymentRestriction) leaveDepositStep();
    else await this.askForAccount();
  });

  readonly addAccount = async () => {
    trackDeposit('Add Account Start');
    await this.askForAccount();
  };

  private async askForAccount() {
    const { accounts, leaveDepositStep } = this.redemption;
    const before = this.listAccounts();
    const isAdded = await RewardsRoutes.pushAddAccountDialog();
    // The new account is chosen when it is there: nobody can have chosen another one by then.
    const answer = await (isAdded ? withLoader(accounts.load) : accounts.load());
    // The page then says that they are not known, and lets people try again.
    if (!answer.isRight()) accounts.drop();
    if (isAdded) chooseNewAccount(this.form, before, this.listAccounts());
    if (!before?.length && !this.hasAccounts) leaveDepositStep();
  }

  readonly agree = (isAgreed: boolean) => {
    trackDeposit(`Rewards Direct Deposit Terms And Conditions CheckBox is ${isAgreed ? 'ticked' : 'un ticked'}`);
    this.form.change({ isAgreed });
  };

  readonly submit = async () => {
    const { account, redemption } = this;
    const { isAgreed } = this.form.values;
    const isFine = this.form.accept({
      bankAccountId: account ? undefined : paymentTexts.selectPaymentSourceText,
      isAgreed: isAgreed ? undefined : directDepositTermsTexts.missing,
    });
    if (!isAgreed) trackDeposit('Rewards Direct Deposit Try To Redeem Without Accepting Terms and Conditions');
    if (!isFine || !account) return;
    trackDeposit('Redeem Rewards Submitted', { restricted: redemption.accounts.value?.hasPaymentRestriction });
    await redemption.redeem(account.id);
  };

  private readonly listAccounts = () => this.redemption.accounts.value?.accounts;

  private get hasAccounts(): boolean {
    return Boolean(this.listAccounts()?.length);
  }
}

const trackDeposit = (action: string, details?: ActionDetails) => trackRedemption(depositPage, action, details);
