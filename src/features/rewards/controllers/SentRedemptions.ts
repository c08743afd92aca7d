import { makeAutoObservable } from 'mobx';
import { controllerOf } from '@/core/scopes/useController';
import { RewardsSummaryRepository } from '../data/rewardsSummary';
import { RewardsController } from './RewardsController';
import { earnedBy } from './rewardActivity';

/**
 * What was sent since the balance was last certain, in cents or points. Two redemptions of $10 look the same to whoever
 * waits for one of them: only when the bank shows all that was sent is none unclear.
 */
export class SentRedemptions {
  static readonly lifetime = 'session';

  private before = { balance: 0, redeemed: 0 };
  private total = 0;

  constructor() {
    makeAutoObservable(this);
  }

  /** Call it just before sending, with the balance of this moment. */
  add(cost: number) {
    if (!controllerOf(RewardsSummaryRepository).isInDoubt) {
      this.before = bankShows();
      this.total = 0;
    }
    this.total += cost;
  }

  /** The bank has not taken it. */
  takeBack(cost: number) {
    this.total -= cost;
  }

  /** Undefined when the bank shows something else than before: it may be one of several. */
  get areShown(): boolean | undefined {
    const { balance, redeemed } = bankShows();
    // Deposits lower the balance days later.
    if (balance === this.before.balance - this.total || redeemed === this.before.redeemed + this.total) return true;
    return balance === this.before.balance && redeemed === this.before.redeemed ? false : undefined;
  }
}

function bankShows() {
  const activity = controllerOf(RewardsSummaryRepository).value?.pointRewardsTransactionList ?? [];
  const redemptions = activity.filter(({ transactionType }) => ['SCRP', 'ACHS'].includes(transactionType));
  return {
    balance: controllerOf(RewardsController).balance ?? 0,
    redeemed: redemptions.reduce((sum, redemption) => sum + Math.abs(earnedBy(redemption)), 0),
  };
}
