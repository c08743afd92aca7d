import { RewardTransaction } from './data/rewardsSummary';

/** By path: what the pages are shown with in tests. */
export const rewardsExtras = {
  '/rewards/rewards-activity-detail': RewardTransaction.decode({
    transactionDate: '2024-05-01T00:00:00',
    transactionType: 'PR',
    grossAmount: '84.0',
    totalDollars: '1.68',
    totalPoints: '168',
    rewardsPointList: [{ description: '2% back', dollars: '1.68', point: '168', pointType: 'BASE' }],
  }),
};
