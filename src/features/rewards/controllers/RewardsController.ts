import { makeAutoObservable } from 'mobx';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { RewardsProgramType } from '@/core/models/ClientCapabilities';
import type { AmountInCents } from '@/core/records/conversions';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { formatCurrency, groupThousands } from '@/core/util/formatting/money';
import { CatalogItemRepository } from '../data/catalogItem';
import { coveredCents, RewardsSummaryRepository } from '../data/rewardsSummary';
import { rewardWords } from '../texts/rewardsTexts';

/**
 * What there is to redeem, and how. It keeps nothing: whoever redeems something loads `RewardsSummaryRepository`, and
 * every page that reads from here follows.
 */
export class RewardsController {
  static readonly lifetime = 'session';

  constructor() {
    makeAutoObservable(this);
  }

  get programType(): RewardsProgramType {
    return LocalStorageService.readClientCapabilities().rewardsInfoRewardProgramType[0] ?? 'none';
  }

  /** The programme counts in points, and only what is redeemed is money. */
  get hasPoints(): boolean {
    return ['points', 'catalog', 'catalogToggle'].includes(this.programType);
  }

  /** Whole cents, or points; null while the bank has not told it. */
  get balance(): number | null {
    if (!this.summary) return null;
    const { amountEarned, currentTotalPointsAvailable: points, pointRewardsTransactionList } = this.summary;
    const balance = this.hasPoints ? points && Math.trunc(points) : amountEarned;
    // The bank names none before the first reward, but also while it cannot find them out.
    const { rewardsCallStatus = false, rewards } = controllerOf(AccountSummaryCache).value ?? {};
    const isNoneCertain = rewardsCallStatus && !rewards?.amountEarned && !rewards?.currentTotalPointsAvailable;
    return balance ?? (isNoneCertain && pointRewardsTransactionList.length === 0 ? 0 : null);
  }

  /** "$42.50" or "4,250 points"; empty while it is not known. */
  get balanceText(): string {
    if (this.balance === null) return '';
    return this.hasPoints ? `${groupThousands(this.balance)} ${rewardWords.points}` : formatCurrency(this.balance);
  }

  /** What the whole balance is worth; undefined while that, or the worth of a point, is not known. */
  get redeemableAmount(): AmountInCents | undefined {
    if (this.balance === null) return undefined;
    if (!this.hasPoints) return this.balance;
    return this.dollarsPerPoint && coveredCents(this.balance * this.dollarsPerPoint);
  }

  /** The least that the bank redeems; some brands have set none. */
  get minimumAmount(): AmountInCents {
    return controllerOf(CatalogItemRepository).value?.minimumRedeemableRewardAmount || 1;
  }

  /** Undefined when the bank has not told it: then ask again, for without it points cannot become money. */
  get dollarsPerPoint(): number | undefined {
    const rate = controllerOf(CatalogItemRepository).value?.conversionRate ?? 0;
    return rate > 0 ? rate : undefined;
  }

  /** What an amount costs; undefined while the worth of a point is not known. */
  pointsFor(amount: AmountInCents): number | undefined {
    return this.dollarsPerPoint && Math.round(amount / 100 / this.dollarsPerPoint);
  }

  get canRedeemDirectDeposit(): boolean {
    const { canRedeemCashbackDirectDeposit } = LocalStorageService.readClientCapabilities();
    const account = controllerOf(SharedDataRepository).value?.accountSettings;
    return canRedeemCashbackDirectDeposit && !!account?.isDirectDepositEligible;
  }

  /** As a statement credit or to a bank account. */
  get canRedeemMoney(): boolean {
    return LocalStorageService.readClientCapabilities().canRedeemStatementCredit || this.canRedeemDirectDeposit;
  }

  private get summary() {
    return controllerOf(RewardsSummaryRepository).value;
  }
}
