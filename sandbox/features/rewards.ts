import type { Cardholder } from '../cardholders';
import { easternDay } from '../easternDay';
import type { SandboxCopy } from '../SandboxCopy';

/** What purchases have earned. */
export function addRewards(bank: SandboxCopy) {
  bank.http.get(
    '/api/ac/v1/rewards/transactions',
    bank.signedIn((c, cardholder) => c.json(summaryOf(cardholder))),
  );
  bank.http.get(
    '/api/ac/v1/rewards/certificates',
    bank.signedIn(c => c.json({ rewardsCertificateList: [] })),
  );
  bank.http.post(
    '/api/ac/v1/rewards/catalogItems',
    bank.signedIn(c =>
      c.json({ rewardId: 'STMTCR', conversionRate: 0.01, minimumRedeemableRewardAmount: 5, eligibleToRedeem: true }),
    ),
  );
}

const summaryOf = ({ account }: Cardholder) => ({
  amountEarned: String(account.rewardsInCents / 100),
  currentTotalPointsAvailable: account.rewardsInCents,
  currencyType: 'Dollars',
  pointRewardsTransactionList: account.rewardsInCents === 0 ? [] : [earned(3, 84), earned(12, 120)],
});

const earned = (ageInDays: number, purchase: number) => ({
  transactionDate: `${easternDay(-ageInDays)}T00:00:00`,
  transactionType: 'PRCH',
  shortDescription: 'Purchase',
  eligibleAmount: String(purchase),
  grossAmount: String(purchase),
  percentage: 1,
  totalDollars: String(purchase / 100),
  totalPoints: String(purchase),
  rewardsPointList: [],
});
