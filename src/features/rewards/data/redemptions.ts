import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { addEventData } from '@/core/network/DeviceDataStore';
import type { AmountInCents } from '@/core/records/conversions';

interface StatementCreditRequest {
  rewardId: string;
  amount: AmountInCents;
  points: number;
}

export function sendStatementCredit({ rewardId, amount, points }: StatementCreditRequest) {
  const dollars = amount / 100;
  const item = {
    rewardItemNumber: rewardId,
    quantity: '1',
    pointsRedeemed: String(points),
    // The bank wants a decimal: "10.0".
    rewardDollars: Number.isInteger(dollars) ? dollars.toFixed(1) : String(dollars),
  };
  return PerformanceMonitor.timeAction('Reward Statement Credit', () =>
    api.post('/rewards/redeem', addEventData({ catalogOrderItems: [item] }), ignoreAnswer, {
      headers: ApiUrlBuilder.buildRewardsHeaders,
    }),
  );
}

interface DirectDepositRequest {
  bankAccountId: string;
  amount: AmountInCents;
  /** The cardholder's full name. */
  owner: string;
}

export const sendDirectDeposit = ({ bankAccountId, amount, owner }: DirectDepositRequest) =>
  PerformanceMonitor.timeAction('Reward Direct Deposit', () =>
    api.post(
      '/rewards/redeem-direct-deposit',
      addEventData({ bankAccountId, amountToRedeem: amount / 100, bankAccountOwner: owner }),
      ignoreAnswer,
      { tag: 'postRewardDepositDirect' },
    ),
  );
