import { makeAutoObservable } from 'mobx';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import type { DropdownItem } from '@/components/selectors/SelectorProps';
import { controllerOf } from '@/core/scopes/useController';
import { type CalendarDate, toCalendarDate } from '@/core/util/dates/CalendarDate';
import { compareDays } from '@/core/util/dates/compareDays';
import { RewardsSummaryRepository, type RewardTransaction } from '../data/rewardsSummary';
import { activityTexts as texts } from '../texts/activityTexts';
import { earnedBy } from './rewardActivity';

export type ActivityOrder = 'newestFirst' | 'oldestFirst' | 'highToLow' | 'lowToHigh';

/** A header stands above each run of a day. */
export type ActivityItem = RewardTransaction | CalendarDate;

const pageSize = 20;

/** The list of all rewards: in which order, and how far it is shown. */
export class RewardActivityController {
  order?: ActivityOrder = undefined;
  private wanted = pageSize;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get orders(): DropdownItem<ActivityOrder>[] {
    const orders = ['newestFirst', 'oldestFirst', 'highToLow', 'lowToHigh'] as const;
    return orders.map(order => ({ value: order, label: texts[order] }));
  }

  get items(): ActivityItem[] {
    return this.sorted.slice(0, this.shownCount).flatMap((transaction, index, shown) => {
      const day = dayOf(transaction);
      const isSameDay = index > 0 && day === dayOf(shown[index - 1]);
      return day && !isSameDay ? [day, transaction] : [transaction];
    });
  }

  get hasMore(): boolean {
    return this.shownCount < this.sorted.length;
  }

  sort(order: ActivityOrder) {
    AdobeAnalyticsServices.adobeTrackAction('Rewards Activity', `Recent Rewards Activity Page ${texts[order]}`, {
      loggedIn: true,
    });
    this.order = order;
    this.wanted = pageSize;
  }

  loadMore() {
    this.wanted += pageSize;
  }

  private get shownCount(): number {
    // Nobody has to tap "Load More" once again for a single one.
    const isOneLeft = this.wanted > pageSize && this.sorted.length === this.wanted + 1;
    return isOneLeft ? this.sorted.length : this.wanted;
  }

  private get sorted(): RewardTransaction[] {
    return sortedActivity(this.order);
  }
}

const byDate = (a: RewardTransaction, b: RewardTransaction) => compareDays(a.transactionDate, b.transactionDate);
const byAmount = (a: RewardTransaction, b: RewardTransaction) => earnedBy(a) - earnedBy(b) || byDate(a, b);

const comparisons: Record<ActivityOrder, typeof byDate> = {
  newestFirst: (a, b) => byDate(b, a),
  oldestFirst: byDate,
  highToLow: (a, b) => byAmount(b, a),
  lowToHigh: byAmount,
};

/** All rewards whose day is known; without it nobody could tell what one was for. */
export function sortedActivity(order: ActivityOrder = 'newestFirst'): RewardTransaction[] {
  const activity = controllerOf(RewardsSummaryRepository).value?.pointRewardsTransactionList ?? [];
  return activity.filter(dayOf).sort(comparisons[order]);
}

const dayOf = ({ transactionDate }: RewardTransaction) => toCalendarDate(transactionDate);
