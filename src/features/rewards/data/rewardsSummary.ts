import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { keptAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import type { HttpResponse } from '@/core/network/http';
import { type AmountInCents, toDecimal, toText } from '@/core/records/conversions';
import {
  type Field,
  integer,
  listOf,
  nested,
  optionalCents,
  optionalDecimal,
  optionalText,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';

/** One part of what a purchase has earned. */
export const RewardPointEntry = record('RewardPointEntry', {
  description: text(),
  dollars: optionalCents(),
  point: optionalDecimal(),
  /** Empty for points that stay; null where nothing is said of it. */
  pointExpiration: optionalText(),
  pointType: text(),
});
export type RewardPointEntry = RecordOf<typeof RewardPointEntry>;

/** A dollar programme may write no number for the points, and the other way round: that counts as 0. */
const total = (amount: Field<number | null>): Field<number | null> => ({
  ...amount,
  read: value => amount.read(value) ?? (toText(value) === undefined ? undefined : 0),
});

/** What a purchase has earned, or what was redeemed. */
export const RewardTransaction = record('RewardTransaction', {
  transactionDate: text(),
  transactionType: text(),
  shortDescription: text(),
  /** Money, or points where the programme has no money. */
  eligibleAmount: optionalDecimal(),
  grossAmount: optionalDecimal(),
  percentage: optionalDecimal(),
  totalDollars: total(optionalCents()),
  totalPoints: total(optionalDecimal()),
  rewardsPointList: listOf(RewardPointEntry),
});
export type RewardTransaction = RecordOf<typeof RewardTransaction>;

const BoostBonus = record('BoostBonus', {
  qualifiedTransactions: integer(),
  transactionsTowardQualification: integer(),
  calculationMultiplier: text(),
});

/** Whole cents that are covered: nobody can redeem the rest of a cent. */
export const coveredCents = (dollars: number): AmountInCents =>
  // The multiplication alone would make 1737.9999999999998 of 17.38.
  Math.floor(Number((dollars * 100).toFixed(4)));

const balance: Field<AmountInCents | null> = {
  ...optionalCents(),
  read(value) {
    const dollars = toDecimal(value);
    return dollars === undefined ? undefined : coveredCents(dollars);
  },
};

/** What there is to redeem, and how it came about. */
export const RewardsSummary = record('RewardsSummary', {
  amountEarned: balance,
  currentTotalPointsAvailable: optionalDecimal(),
  currencyType: text(),
  pointRewardsTransactionList: listOf(RewardTransaction),
  boostBonus: nested(BoostBonus),
  nextRewardsAmount: integer(),
  pointsRequiredNextReward: optionalDecimal(),
  totalPointsNextReward: integer(),
  certificatesEarned: integer(),
  certificatesAmountEarned: integer(),
});
export type RewardsSummary = RecordOf<typeof RewardsSummary>;

/** An entry without its amounts would count as one that has changed nothing. */
function summaryOf(response: HttpResponse): RewardsSummary {
  const summary = keptAnswer(RewardsSummary)(response);
  const isComplete = ({ totalDollars, totalPoints }: RewardTransaction) =>
    totalDollars !== null && totalPoints !== null;
  if (!summary.pointRewardsTransactionList.every(isComplete)) throw new TypeError('A reward has no amount');
  return summary;
}

const getRewardsSummary = () =>
  PerformanceMonitor.timeAction('Reward Transaction', () =>
    api.get('/rewards/transactions', summaryOf, { headers: ApiUrlBuilder.buildAuthHeaderMap }),
  );

/** For home and the rewards. Whoever redeems something drops it. */
export class RewardsSummaryRepository extends Fetched<RewardsSummary> {
  static readonly lifetime = 'session';

  constructor() {
    super(getRewardsSummary);
  }
}
