import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { computeDueText } from './computeDueText';

const dueBy = 'Due by 05/03/25 5:00 p.m. ET';
const today = { isPaymentDueToday: true };
const late = { isAccountPastDue: true };

it.each([
  [35, {}, dueBy],
  [35, today, 'Due today'],
  [35, late, 'Payment past due'],
  [35, { ...today, ...late }, 'Due today'],
  [0, {}, 'No payment due'],
  [0, late, ''],
  [-5, late, 'No payment due'],
  [null, {}, ''],
])('with a minimum payment of %j and %j says "%s"', (minimumDueAmount, accountSettings, dueText) => {
  const payment = { minimumDueAmount, paymentDueDate: '2025-05-03' };
  controllerOf(AccountSummaryCache).show(AccountSummaryModel.decode({ payment }));
  controllerOf(SharedDataRepository).show(SharedData.decode({ accountSettings }));

  expect(computeDueText()).toEqual({
    dueText,
    spokenDueText: dueText === dueBy ? 'Due by May 3, 2025 5:00 p.m. ET' : dueText,
    paymentPastDue: dueText === 'Payment past due',
  });
});
