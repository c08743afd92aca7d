import { PromoPlan } from '@/core/models/SharedData';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { accruedInterestText, isExpiringSoon, learnMoreText, planTypeName } from './promoPlans';

const planOf = (changes: object) => PromoPlan.decode({ planDescription: '12 MONTHS', ...changes });

afterEach(() => jest.useRealTimers());

it.each([
  ['2025-05-01', true],
  ['2025-06-01', true],
  ['2025-06-02', false],
])('with 30 days to tell beforehand, a plan until %s expires soon: %s', (expirationDate, isSoon) => {
  // Late in the evening of May 1 in New York.
  jest.useFakeTimers({ now: new Date('2025-05-02T03:30:00Z') });
  LocalStorageService.saveClientProperties({ clientPromoPlanDaysRemaining: 30 });

  expect(isExpiringSoon(planOf({ expirationDate }))).toBe(isSoon);
});

it.each([
  [4, 'Low APR, Equal Pay Plan', '<b>12 MONTHS</b>', 'APR during plan'],
  [5, 'Waived Interest Plan', '<b>12 MONTHS</b>', 'from the end of the promotional period'],
  [6, 'Deferred Interest Plan', '<b>MNTH DF INT PY RQ or MNTH DF INT LOW PMT</b>', 'from the purchase date'],
  [7, '12 MONTHS', '<b>12 MONTHS</b>', 'from the purchase date'],
])('explains a plan of type %i', (planAccountType, name, shownAs, terms) => {
  const plan = planOf({ planAccountType });

  expect(planTypeName(plan)).toBe(name);
  expect(learnMoreText(plan)).toContain(shownAs);
  expect(learnMoreText(plan)).toContain(terms);
});

it('warns of interest only where it is still to come', () => {
  const plan = {
    planAccountType: 6,
    balanceForwardAmount: 420,
    totalAccruedInterest: 1038.4,
    expirationDate: '2025-05-31',
  };

  expect(accruedInterestText(planOf(plan))).toContain('is $1,038.40. Pay your remaining balance by 05/31/2025 to');
  for (const change of [{ planAccountType: 5 }, { totalAccruedInterest: 0 }, { balanceForwardAmount: 1038.4 }]) {
    expect(accruedInterestText(planOf({ ...plan, ...change }))).toBe('');
  }
});
