import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { CatalogItem, CatalogItemRepository } from '../data/catalogItem';
import { RewardsSummary, RewardsSummaryRepository } from '../data/rewardsSummary';
import { RewardsController } from './RewardsController';

it.each([
  ['Dollars', '42.5', 0.01, '$42.50', 4250],
  // Half a cent is not covered.
  ['Dollars', '17.375', 0.01, '$17.37', 1737],
  ['Dollars', '17.38', 0.01, '$17.38', 1738],
  ['Dollars', undefined, 0.01, '', undefined],
  ['Points', 4250, 0.01, '4,250 points', 4250],
  ['catalog', 333, 0.005, '333 points', 166],
  // A point whose worth is not known is worth no dollar.
  ['Points', 4250, undefined, '4,250 points', undefined],
  ['Points', 4250, 0, '4,250 points', undefined],
])('of %s %j at %j a point it shows %j and offers %j cents', (programType, balance, conversionRate, text, cents) => {
  LocalStorageService.saveClientProperties({ rewardsInfoRewardProgramType: [programType] });
  const field = programType === 'Dollars' ? 'amountEarned' : 'currentTotalPointsAvailable';
  controllerOf(RewardsSummaryRepository).show(RewardsSummary.decode({ [field]: balance }));
  controllerOf(CatalogItemRepository).show(CatalogItem.decode({ conversionRate }));

  const { balanceText, redeemableAmount } = controllerOf(RewardsController);
  expect([balanceText, redeemableAmount]).toEqual([text, cents]);
});

it('redeems no less than a cent where the bank sets no least amount', () => {
  controllerOf(CatalogItemRepository).show(CatalogItem.decode({ minimumRedeemableRewardAmount: 0 }));
  expect(controllerOf(RewardsController).minimumAmount).toBe(1);
});
