import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { formatCurrency, groupThousands } from '@/core/util/formatting/money';
import type { RewardsSummary } from '@/features/rewards/data/rewardsSummary';
import { rewardsNoteTexts } from '../homeTexts';

interface RewardsBalance {
  /** Empty while the bank does not tell it. */
  amountText: string;
  note?: 'none' | 'redeemed' | 'negative';
}

/** What there is to redeem: money, or points where the programme has no money. Call it while drawing. */
export function rewardsBalance({ pointRewardsTransactionList }: RewardsSummary): RewardsBalance {
  const [programType = 'none'] = LocalStorageService.readClientCapabilities().rewardsInfoRewardProgramType;
  const { amountEarned, currentTotalPointsAvailable: points } = controllerOf(AccountSummaryCache).value?.rewards ?? {};
  const hasPoints = ['points', 'catalog', 'catalogToggle'].includes(programType);
  const balance = (hasPoints ? points : amountEarned) ?? null;
  if (balance === null) return { amountText: '' };

  const amountText = hasPoints
    ? `${groupThousands(Math.round(balance))} ${rewardsNoteTexts.points}`
    : formatCurrency(balance);
  const hasActivity = pointRewardsTransactionList.length > 0;
  if (balance < 0 && hasActivity) return { amountText, note: 'negative' };
  if (balance === 0) return { amountText, note: hasActivity ? 'redeemed' : 'none' };
  return { amountText };
}
