import { contentBoxOf, contentStore } from '@/content/contentStore';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { CatalogItem, CatalogItemRepository } from '../data/catalogItem';
import { RewardsSummary, RewardsSummaryRepository } from '../data/rewardsSummary';
import { balanceCard } from './balanceCard';

const cash = { canRedeemStatementCredit: true, displayRewardsAmount: true, rewardsInfoRewardProgramType: ['Dollars'] };

function showBalance(amountEarned: number, activityCount = 1) {
  const pointRewardsTransactionList = Array(activityCount).fill({});
  controllerOf(RewardsSummaryRepository).show(RewardsSummary.decode({ amountEarned, pointRewardsTransactionList }));
  controllerOf(CatalogItemRepository).show(CatalogItem.decode({ minimumRedeemableRewardAmount: 5 }));
}

it.each([
  [5, 1, ''],
  [3.75, 1, "You're almost there! The minimum amount to redeem is $5.00."],
  [0, 1, 'You’ve redeemed all your rewards. Go get some more?'],
  [0, 0, 'You don’t have any rewards right now. Start shopping to earn some!'],
  [-1, 1, 'Oops. You have negative rewards right now. Go shopping to earn some back.'],
])('says of $%d after %i activities: %s', (amount, activityCount, note) => {
  LocalStorageService.saveClientProperties(cash);
  showBalance(amount, activityCount);
  expect(balanceCard().note).toBe(note);
});

it('names no least amount to people whose points are taken by the catalogue', () => {
  LocalStorageService.saveClientProperties({ canRedeemCatalog: true, rewardsInfoRewardProgramType: ['Points'] });
  const item = CatalogItem.decode({ minimumRedeemableRewardAmount: 5, conversionRate: 0.01 });
  controllerOf(CatalogItemRepository).show(item);
  controllerOf(RewardsSummaryRepository).show(RewardsSummary.decode({ currentTotalPointsAvailable: 375 }));
  expect(balanceCard().note).toBe('');
});

it.each([
  [cash, 'Use your rewards', 'Redeem', true],
  [{ canRedeemCatalog: true }, 'Use your rewards', 'Redeem', true],
  // Without a web site there is nothing to which these buttons could lead.
  [{ displayRewardsAmount: true }, 'Available rewards', 'Keep earning', false],
  [{}, 'Rewards Balance', 'Your rewards', false],
])('with %j it is titled %s, with the button %s: %s', (properties, title, actionLabel, hasButton) => {
  LocalStorageService.saveClientProperties(properties);
  showBalance(42.5);
  expect(balanceCard()).toMatchObject({ title, actionLabel });
  expect(balanceCard().act !== undefined).toBe(hasButton);
});

it('leads those who can only keep earning to the offers where the brand has no web site', () => {
  LocalStorageService.saveClientProperties({ displayRewardsAmount: true });
  const text = [{ id: 'reward-explore-offers-link', plainText: 'https://offers.example' }];
  contentBoxOf('rewardsLandingPage').set('rewards_landing_page', { data: { screenByPath: { item: { text } } } });
  contentStore.reloadPage('rewardsLandingPage');
  expect(balanceCard()).toMatchObject({ actionLabel: 'Keep earning', act: expect.any(Function) });
});
