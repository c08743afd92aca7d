import { makeAutoObservable } from 'mobx';
import { askBeforeAnother } from '@/components/dialogs/askBeforeAnother';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillText } from '@/content/placeholders/fillValues';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { technicalGlitch } from '@/core/network/ApiFailure';
import { Fetched } from '@/core/network/Fetched';
import type { AmountInCents } from '@/core/records/conversions';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { extractFirstParagraph, extractStrongText } from '@/core/util/formatting/html';
import { formatCurrency } from '@/core/util/formatting/money';
import { FraudCheckRouter } from '@/navigation/FraudCheckRouter';
import { router } from '@/navigation/Router';
import { announce } from '@/platform/announce';
import { showRedemptionSuccess } from '../components/showRedemptionSuccess';
import { getDirectDepositAccounts } from '../data/directDepositAccounts';
import { RewardsSummaryRepository } from '../data/rewardsSummary';
import {
  redeemAmountTexts as amountTexts,
  directDepositTexts,
  redeemTexts,
  statementCreditTermsTexts,
  redeemWayTexts as wayTexts,
} from '../texts/redeemTexts';
import { openRewardsCatalog } from './openRewardsCatalog';
import { RewardsController } from './RewardsController';
import { loadRedeemable, type Redemption, redeemRewards } from './redeemRewards';
import { refuseDuringUpgrade } from './refuseDuringUpgrade';
import { choicePage, depositPage, trackRedemption } from './trackRewards';

export type RedemptionWay = 'catalog' | 'statementCredit' | 'directDeposit';

interface RedemptionChoice {
  way?: RedemptionWay;
  /** All that there is until a way is chosen. */
  amount?: AmountInCents;
  isAgreed: boolean;
}

/**
 * Rewards on their way out. Each opening of the page makes a new one. What stands in `form` is what the page shows, and
 * one tap redeems exactly that.
 */
export class RedeemController {
  readonly form = new FormState<RedemptionChoice>({ way: usualWay(), isAgreed: false });
  readonly accounts = new Fetched(loadDepositAccounts);
  /** The choices depend on it. */
  readonly redeemable = new Fetched(loadRedeemable);
  /** Asks for the bank account, after the choice of the way. */
  isDepositStep = false;
  /** Somebody is in the middle of an amount. */
  isTyping = false;
  /** Nothing more is sent from this page. */
  private isRedeemed = false;

  constructor() {
    makeAutoObservable(this, { form: false, accounts: false, redeemable: false }, { autoBind: true });
  }

  get ways(): RedemptionWay[] {
    const client = LocalStorageService.readClientCapabilities();
    const isOffered = {
      catalog: client.canRedeemCatalog,
      statementCredit: client.canRedeemStatementCredit,
      directDeposit: client.canRedeemCashbackDirectDeposit,
    };
    return (Object.keys(isOffered) as RedemptionWay[]).filter(way => isOffered[way]);
  }

  get isBalanceTooLow(): boolean {
    return this.maximumAmount < controllerOf(RewardsController).minimumAmount;
  }

  /** There is a bank account for a deposit, or may be one. */
  get isQualifiedForDeposit(): boolean {
    const { accounts = [], hasPaymentRestriction = false } = this.accounts.value ?? {};
    const hasNone = accounts.length === 0 && hasPaymentRestriction;
    return controllerOf(RewardsController).canRedeemDirectDeposit && !hasNone;
  }

  canChoose(way: RedemptionWay): boolean {
    if (way === 'catalog') return true;
    return !this.isBalanceTooLow && (way !== 'directDeposit' || this.isQualifiedForDeposit);
  }

  get maximumAmount(): AmountInCents {
    return controllerOf(RewardsController).redeemableAmount ?? 0;
  }

  get amount(): AmountInCents {
    const { way, amount = this.maximumAmount } = this.form.values;
    // All rewards can be spent in the catalogue. What was typed for money waits until people come back to that.
    return way === 'catalog' ? this.maximumAmount : amount;
  }

  get isMoney(): boolean {
    const { way } = this.form.values;
    return way === 'statementCredit' || way === 'directDeposit';
  }

  /** What is wrong with the amount. Somebody who types hears only of what further digits cannot mend. */
  get amountError(): string | undefined {
    const { minimumAmount } = controllerOf(RewardsController);
    const { amount, maximumAmount } = this;
    if (!this.isMoney) return undefined;
    if (amount > maximumAmount) return fillText(amountTexts.tooHigh, { maxAmount: formatCurrency(maximumAmount) });
    if (this.isAboveStatementBalance) return amountTexts.aboveStatementBalance;
    // What "Continue" has refused is told until it changes: the way back to the field begins with it.
    if (this.isTyping) return this.form.errors.amount;
    if (amount === 0) return amountTexts.missing;
    if (amount >= minimumAmount) return undefined;
    return fillText(amountTexts.tooLow, { minimumAmount: formatCurrency(minimumAmount) });
  }

  /** Nobody is credited more than they owe. */
  private get isAboveStatementBalance(): boolean {
    const balance = controllerOf(AccountSummaryCache).value?.payment.lastStatementBalance ?? null;
    return this.form.values.way === 'statementCredit' && balance !== null && this.amount > balance;
  }

  choose(way: RedemptionWay) {
    if (way === this.form.values.way) return;
    const restricted = this.accounts.value?.hasPaymentRestriction;
    trackRedemption(choicePage, `Rewards ${wayNames[way]} Option Selection`, { restricted });
    this.form.change({ way, amount: this.form.values.amount ?? this.maximumAmount, isAgreed: false });
    // On phones the keyboard stays open for whoever taps a choice: the field for money would stay, too.
    if (way === 'catalog') this.isTyping = false;
    // The field for it comes above the choice: who listens would redeem everything without knowing.
    if (this.isMoney) announce(`${formatCurrency(this.amount)} ${amountTexts.edit}`);
  }

  changeAmount(amount: AmountInCents) {
    this.form.change({ amount });
  }

  editAmount() {
    trackRedemption(depositPage, 'Rewards Direct Deposit Redeem Edit Amount');
    this.isTyping = true;
  }

  setTyping(isTyping: boolean) {
    this.isTyping = isTyping;
  }

  /** Leads to the catalogue or to the bank account; a statement credit is redeemed at once. */
  async goOn() {
    if (refuseDuringUpgrade()) return;
    trackRedemption(choicePage, 'Reward Cashback Screen Continues');
    this.isTyping = false;
    const { way, isAgreed } = this.form.values;
    const isFine = this.form.accept({
      way: way && this.canChoose(way) ? undefined : wayTexts.missing,
      amount: this.amountError,
      isAgreed: way === 'statementCredit' && !isAgreed ? statementCreditTermsTexts.missing : undefined,
    });
    if (!way) trackRedemption(choicePage, 'Rewards Direct Deposit No Redeem Option Selection Error');
    if (!isFine) return;
    if (way === 'catalog') await openRewardsCatalog(choicePage);
    else if (way === 'directDeposit') this.showDepositStep();
    else if (way === 'statementCredit') await this.redeem();
  }

  private showDepositStep() {
    trackRedemption(choicePage, 'Continue To Rewards Direct Deposit Redeem');
    this.isDepositStep = true;
    // The page keeps its title.
    announce(directDepositTexts.title);
  }

  leaveDepositStep() {
    this.isDepositStep = false;
  }

  /** Redeems once for however many taps, leaves the page then, and says what has come of it. */
  async redeem(bankAccountId?: string) {
    if (this.isRedeemed) return;
    const { amount } = this;
    const rewards = controllerOf(RewardsController);
    const redemption = { amount, balance: rewards.balance, points: rewards.pointsFor(amount), bankAccountId };
    const outcome = await this.form.submit(() => sendRedemption(redemption));
    if (!outcome) return;
    if (outcome === 'changed') {
      // The amount can be changed at the choices only.
      this.leaveDepositStep();
      showErrorDialogWithHaptics(redeemTexts.balanceChanged, redeemTexts.alertTitle);
      return;
    }
    this.isRedeemed = true;
    const isDeposit = bankAccountId !== undefined;
    router.pop();
    controllerOf(RewardsSummaryRepository).drop();
    void controllerOf(AccountSummaryCache).load();
    if (outcome === 'unknown') {
      showErrorDialogWithHaptics(redeemTexts.unknown, brandCommonTexts.rewardRedemptionIssueTitle);
    } else {
      void showRedemptionSuccess(isDeposit ? redemption : undefined);
    }
  }
}

/** Where rewards are made for the catalogue, it is chosen beforehand. */
function usualWay(): RedemptionWay | undefined {
  const { canRedeemCatalog, rewardsInfoRewardProgramType: types } = LocalStorageService.readClientCapabilities();
  const isForCatalog = types.some(type => ['catalog', 'catalogToggle'].includes(type));
  return canRedeemCatalog && isForCatalog ? 'catalog' : undefined;
}

const wayNames: Record<RedemptionWay, string> = {
  catalog: 'Catalog',
  statementCredit: 'Statement Credit',
  directDeposit: 'Direct Deposit',
};

async function loadDepositAccounts() {
  const answer = await getDirectDepositAccounts();
  if (!answer.isRight()) {
    // The bank's measurements know it with a blank at its end.
    trackRedemption(depositPage, 'Rewards Direct Deposit Valid Accounts List ', {
      errorMessageContent: answer.value.message,
    });
  }
  return answer;
}

async function sendRedemption(redemption: Redemption) {
  if (!(await askBeforeAnother('redemption', controllerOf(RewardsSummaryRepository)))) return undefined;
  const isDeposit = redemption.bankAccountId !== undefined;
  const answer = await FraudCheckRouter.send(() => withLoader(() => redeemRewards(redemption)), {
    triggerAction: 'Redeem Rewards',
    screenName: isDeposit ? 'Rewards' : choicePage,
  });
  if (!answer || answer.isRight()) return answer;
  const { message, status } = answer.value;
  trackRedemption(isDeposit ? depositPage : choicePage, 'Reward Redemption Failed', { errorMessageContent: message });
  if (isDeposit) tellDepositFailure(message);
  else {
    const reason = status === 500 ? technicalGlitch : message;
    showErrorDialogWithHaptics(reason, redeemTexts.alertTitle);
  }
  return undefined;
}

function tellDepositFailure(message: string) {
  const { circuitBreakerDialogTitle: title, circuitBreakerDialogDesc } = commonTexts;
  // Each text includes an emptied one.
  if (title && message.includes(title)) {
    showErrorDialogWithHaptics(circuitBreakerDialogDesc, brandCommonTexts.rewardRedemptionIssueTitle);
  } else {
    showErrorDialogWithHaptics(
      extractFirstParagraph(message),
      ContentPlaceholders.fillPlainText(extractStrongText(message)),
    );
  }
}
