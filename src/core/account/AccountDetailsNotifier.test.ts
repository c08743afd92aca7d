import { SharedData } from '../models/SharedData';
import { controllerOf } from '../scopes/useController';
import { LocalStorageService } from '../storage/LocalStorageService';
import { AccountDetailsNotifier } from './AccountDetailsNotifier';
import { SharedDataRepository } from './SharedDataRepository';

afterEach(() => jest.useRealTimers());

it('lists the promotional plans that still run by New York’s day, the first to end first', () => {
  // Late in the evening of May 1 in New York.
  jest.useFakeTimers({ now: new Date('2025-05-02T03:30:00Z') });
  LocalStorageService.saveClientProperties({ showPromoPlans: true });
  const plan = (planDescription: string, expirationDate: string, others = {}) => ({
    planDescription,
    expirationDate,
    balanceForwardAmount: 10,
    planAccountType: 4,
    ...others,
  });
  const promoPlans = [
    plan('next year', '2026-01-01'),
    plan('today', '2025-05-01'),
    plan('yesterday', '2025-04-30'),
    plan('paid', '2025-06-01', { balanceForwardAmount: 0 }),
    plan('no promotion', '2025-06-01', { planAccountType: 3 }),
    plan('undated', ''),
  ];
  controllerOf(SharedDataRepository).show(
    SharedData.decode({ promoPlans, accountSettings: { userHasPromoPlans: true } }),
  );

  const details = controllerOf(AccountDetailsNotifier);
  expect(details.promoPlansWithBalanceForward.map(({ planDescription }) => planDescription)).toEqual([
    'today',
    'next year',
  ]);
  expect(details.shouldShowPromoPlans).toBe(true);

  jest.setSystemTime(new Date('2026-01-03'));
  expect(details.shouldShowPromoPlans).toBe(false);
});
