import { entryOf } from '@/core/records/json';
import { controllerOf } from '@/core/scopes/useController';
import { toCalendarDate } from '@/core/util/dates/CalendarDate';
import { formatDate } from '@/core/util/dates/formatDate';
import { formatCurrency, groupThousands } from '@/core/util/formatting/money';
import type { RewardPointEntry, RewardTransaction } from '../data/rewardsSummary';
import { activityTexts, activityTitles, activityTypes } from '../texts/activityTexts';
import { rewardWords } from '../texts/rewardsTexts';
import { RewardsController } from './RewardsController';

// How one reward is told. Call all of this while drawing: the programme decides whether it is money or points.

/** "$84.00 Purchase" or "500 Bonus" */
export function activityTitle(transaction: RewardTransaction): string {
  const title = entryOf(activityTitles, transaction.transactionType) ?? activityTexts.otherType;
  const amount = amountInTitle(transaction);
  // The dollar sign is the editors': points go without it.
  return title.replace(/\$?\{(amount|totalDollars|eligibleDollers)\}/g, place =>
    place.startsWith('$') ? amount : amount.replace('$', ''),
  );
}

/** "Purchase" */
export const activityType = ({ transactionType }: RewardTransaction): string =>
  entryOf(activityTypes, transactionType) ?? activityTexts.otherType;

/** What was spent, else what came of it. */
function amountInTitle(transaction: RewardTransaction): string {
  const { grossAmount } = transaction;
  if (grossAmount && grossAmount > 0) return formatCurrency(Math.round(grossAmount * 100));
  return earnedAmount(transaction).replace('-', '');
}

/** What it has changed, in cents or points. */
export const earnedBy = ({ totalDollars, totalPoints }: RewardTransaction): number =>
  (controllerOf(RewardsController).hasPoints ? totalPoints : totalDollars) ?? 0;

/** "$1.68" or "168" */
export function earnedAmount(transaction: RewardTransaction): string {
  const earned = earnedBy(transaction);
  return controllerOf(RewardsController).hasPoints ? groupThousands(Math.trunc(earned)) : formatCurrency(earned);
}

/** "+$1.68", "-$10.00" or "+168 points" */
export function earnedText(transaction: RewardTransaction): string {
  const earned = earnedBy(transaction);
  const amount = controllerOf(RewardsController).hasPoints ? pointsText(earned) : formatCurrency(earned);
  return earned < 0 ? amount : `+${amount}`;
}

/** The whole purchase; in points where the programme has no money. */
export function totalText({ totalDollars, grossAmount }: RewardTransaction): string {
  const total = grossAmount ?? 0;
  const isInPoints = controllerOf(RewardsController).hasPoints && totalDollars === 0;
  return isInPoints ? pointsText(total) : formatCurrency(Math.round(total * 100));
}

/** "Base: 2% back $1.68 (expire Mar 05, 2027)"; empty for what has brought nothing. */
export function breakdownText(entry: RewardPointEntry): string {
  const { pointType, description, dollars, point, pointExpiration } = entry;
  if (!dollars && !point) return '';
  const kind = pointType.toLowerCase().replace(/(^| )\S/g, letter => letter.toUpperCase());
  const amount = dollars ? formatCurrency(dollars) : pointsText(point ?? 0);
  return [kind && `${kind}:`, description, amount, expiryNote(pointExpiration)].filter(Boolean).join(' ');
}

function expiryNote(day: string | null): string {
  if (day === null) return '';
  const date = toCalendarDate(day);
  return date ? `(expire ${formatDate(date, 'MMM dd, yyyy')})` : '(no expiration date)';
}

const pointsText = (points: number) => `${groupThousands(Math.trunc(points))} ${rewardWords.pointsLabel.toLowerCase()}`;
