import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { RewardsSummary, RewardsSummaryRepository, RewardTransaction } from '../data/rewardsSummary';
import { RewardActivityController } from './RewardActivityController';
import { activityTitle, activityType, breakdownText, earnedText, totalText } from './rewardActivity';

const setProgram = (program: string) =>
  LocalStorageService.saveClientProperties({ rewardsInfoRewardProgramType: [program] });

const purchase = { transactionType: 'PR', grossAmount: '1049.5', totalDollars: '20.99', totalPoints: '2099' };

it.each([
  ['Dollars', purchase, '$1,049.50 Purchase', 'Purchase', '+$20.99', '$1,049.50'],
  ['Dollars', { ...purchase, totalDollars: '0.0' }, '$1,049.50 Purchase', 'Purchase', '+$0.00', '$1,049.50'],
  ['Points', { ...purchase, totalDollars: '0.0' }, '$1,049.50 Purchase', 'Purchase', '+2,099 points', '1,049 points'],
  [
    'Points',
    { transactionType: 'ME', totalDollars: '0.0', totalPoints: '1500' },
    '1,500 Bonus',
    'Bonus',
    '+1,500 points',
    '0 points',
  ],
  [
    'Dollars',
    { transactionType: 'SCRP', grossAmount: '10', totalDollars: '-10' },
    'Statement Credit',
    'Statement Credit',
    '-$10.00',
    '$10.00',
  ],
  [
    'Dollars',
    { transactionType: 'RDRT', grossAmount: '-5', totalDollars: '-0.1' },
    '$0.10 Return',
    'Return',
    '-$0.10',
    '-$5.00',
  ],
  ['Dollars', { transactionType: 'pr' }, 'Non-rewards Transaction', 'Non-rewards Transaction', '+$0.00', '$0.00'],
])('with %s tells %j', (program, transaction, ...told) => {
  setProgram(program);
  const reward = RewardTransaction.decode(transaction);
  expect([activityTitle(reward), activityType(reward), earnedText(reward), totalText(reward)]).toEqual(told);
});

it.each([
  [
    { pointType: 'BASE POINTS', description: '2% back', dollars: '1.68', pointExpiration: '2027-03-05' },
    'Base Points: 2% back $1.68 (expire Mar 05, 2027)',
  ],
  [
    { pointType: 'BONUS', description: 'Spring', dollars: '0.0', point: '250', pointExpiration: '' },
    'Bonus: Spring 250 points (no expiration date)',
  ],
  [{ description: 'Spring', dollars: '0.0', point: '0' }, ''],
])('breaks %j down as %j', (line, told) => {
  const [entry] = RewardTransaction.decode({ rewardsPointList: [line] }).rewardsPointList;
  expect(breakdownText(entry)).toBe(told);
});

/** The newest has earned most; the two oldest have earned the same. */
const showActivity = (count: number) => {
  const pointRewardsTransactionList = Array.from({ length: count }, (_, index) => ({
    transactionDate: `2024-01-${String(31 - (index % 28)).padStart(2, '0')}T00:00:00`,
    totalDollars: String(Math.max(2, count - index)),
    totalPoints: '0',
  }));
  controllerOf(RewardsSummaryRepository).show(RewardsSummary.decode({ pointRewardsTransactionList }));
};

it.each([
  [1, [1]],
  [20, [20]],
  [41, [20, 41]],
  [45, [20, 40, 45]],
])('shows %i rewards in steps of %j', (count, steps) => {
  showActivity(count);
  const activity = new RewardActivityController();
  const shown: number[] = [];
  for (;;) {
    shown.push(activity.items.filter(item => typeof item !== 'string').length);
    if (!activity.hasMore) break;
    activity.loadMore();
  }
  expect(shown).toEqual(steps);
});

it('sorts by day and by what was earned', () => {
  setProgram('Dollars');
  showActivity(4);
  const activity = new RewardActivityController();
  const days = () => activity.items.filter(item => typeof item === 'string').map(day => day.slice(-2));
  expect(days()).toEqual(['31', '30', '29', '28']);
  activity.sort('lowToHigh');
  expect(days()).toEqual(['28', '29', '30', '31']);
  activity.sort('highToLow');
  expect(days()).toEqual(['31', '30', '29', '28']);
});
