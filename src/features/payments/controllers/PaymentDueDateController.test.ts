import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { getEligibleCycles } from '../data/paymentDueDay';
import { PaymentDueDateController } from './PaymentDueDateController';

const sandbox = startSandbox();
const path = '/api/ac/v1/profile/payment-due-date-change-request';
const summaryPath = '/api/ac/v1/account/summary';
const sharedDataPath = '/api/ac/v1/account/shared-data';
const showError = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockReturnValue();

async function openDueDate(userName = 'jane_roe') {
  await sandbox.signIn(userName);
  await Promise.all([controllerOf(AccountSummaryCache).get(), controllerOf(SharedDataRepository).get()]);
  return new PaymentDueDateController((await getEligibleCycles()).getOrElse(() => []));
}
/** As a person would choose one. */
const otherDay = ({ cycles, form }: PaymentDueDateController) =>
  cycles.find(({ cycleDueDay }) => String(cycleDueDay) !== form.values.dueDay)!;

beforeEach(() => {
  showError.mockClear();
});

it.each(['jane_roe', 'sam_code'])('sends nothing for %s without another day and the tick', async userName => {
  const dueDate = await openDueDate(userName);
  const currentDay = controllerOf(AccountSummaryCache).value?.payment.currentDueDay;
  expect(dueDate.form.values.dueDay).toBe(userName === 'jane_roe' ? String(currentDay) : '');

  await dueDate.submit();
  expect(Object.keys(dueDate.form.errors)).toEqual(['dueDay', 'isAgreed']);
  dueDate.form.change({ isAgreed: true });
  await dueDate.submit();
  expect(Object.keys(dueDate.form.errors)).toEqual(['dueDay']);
  expect(await sandbox.received(path)).toEqual([]);
});

it('moves the day, once', async () => {
  const dueDate = await openDueDate();
  const { cycleNo, cycleDueDay } = otherDay(dueDate);
  dueDate.form.change({ dueDay: String(cycleDueDay), isAgreed: true });

  expect(await Promise.all([dueDate.submit(), dueDate.submit()])).toEqual([true, false]);

  expect(await sandbox.received(path)).toMatchObject([{ method: 'PUT', body: { newCycleNo: cycleNo } }]);
  expect(controllerOf(AccountSummaryCache).value?.payment.pendingDueDay).toBe(cycleDueDay);
  // The account's settings may follow later.
  await sandbox.answer({
    path: sharedDataPath,
    body: { accountSettings: { hasDueDateChangedWithinLast12Months: false } },
  });
  await controllerOf(SharedDataRepository).load();
  expect(controllerOf(AccountDetailsNotifier).isDueDayFixed).toBe(true);
  const [{ content }] = controllerOf(AlertBannerManager).alerts;
  expect(content).toMatch(/^It will be due the \d+(st|nd|rd|th) of the month\.$/);
});

it.each([
  { status: 504, isPending: true, moved: true, errors: [], isAgreed: true },
  { status: 500, isPending: false, moved: false, errors: [expect.stringContaining("It's not you!")], isAgreed: true },
  { status: 0, isPending: false, moved: false, errors: [expect.stringContaining('don’t know yet')], isAgreed: false },
])(
  'after a $status the day is moved if the account says so: $isPending',
  async ({ status, isPending, ...expected }) => {
    const dueDate = await openDueDate();
    const { cycleDueDay } = otherDay(dueDate);
    dueDate.form.change({ dueDay: String(cycleDueDay), isAgreed: true });
    const payment = { pendingDueDay: isPending ? cycleDueDay : 0 };
    await sandbox.answer({ path, status }, { path: summaryPath, body: { payment } });

    expect(await dueDate.submit()).toBe(expected.moved);

    expect(showError.mock.calls.map(([message]) => message)).toEqual(expected.errors);
    expect(dueDate.form.values.isAgreed).toBe(expected.isAgreed);
  },
);
