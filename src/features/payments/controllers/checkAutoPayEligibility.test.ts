import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { addDays } from '@/core/util/dates/CalendarDate';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { AutoPayRoutes } from '@/navigation/destinations/AutoPayRoutes';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { checkAutoPayEligibility } from './checkAutoPayEligibility';
import { startAutoPayFlow } from './startAutoPayFlow';

const sandbox = startSandbox();
const showError = jest.spyOn(dialogs, 'showAppErrorDialog').mockReturnValue();
const showFailure = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockReturnValue();
beforeEach(() => void [showError, showFailure].map(mock => mock.mockClear()));
const inDays = (days: number) => addDays(EasternTime.today(), days);

const allowed = { isAutoPayAllowed: true, isAutoPayEnrollActionAllowed: true };
const notNow = "You can't set up autopay right now";

it.each([
  ['can', allowed, {}, undefined],
  ['was excluded', { ...allowed, getAutoPayCancelledReason: 'DRG' }, {}, notNow],
  ['is not allowed to', { ...allowed, isAutoPayEnrollActionAllowed: false }, {}, notNow],
  [
    'has it set up already',
    // The bank takes nobody new, has flagged the e-mail address, and is about to send the next bill.
    { getAutoPayCancelledReason: 'DRG', isAlertU2Status: true, u2Status: true },
    { status: 'ENROLLED', nextDueDate: inDays(-2), dueDay: 0 },
    undefined,
  ],
  ['has no due day', allowed, { dueDay: 0 }, notNow],
  ['is about to be billed', allowed, { nextDueDate: inDays(-2) }, notNow],
  [
    'has a broken e-mail address',
    { ...allowed, isAlertU2Status: true, u2Status: true },
    {},
    'Automatic payments canceled',
  ],
])('whoever %s is told: %s %s %s', async (_who, accountSettings, autopay, title) => {
  await sandbox.signIn('jane_roe');
  await sandbox.answer({ path: '/api/ac/v1/account/shared-data', body: { accountSettings } });
  controllerOf(SharedDataRepository).show(SharedData.decode({ accountSettings }));
  controllerOf(AccountSummaryCache).show(
    AccountSummaryModel.decode({
      autopay: { dueDay: 5, nextDueDate: inDays(5), ...autopay },
      payment: { nextCycleDate: inDays(10) },
    }),
  );

  expect(await checkAutoPayEligibility('Home')).toBe(title === undefined);
  expect(showError.mock.calls.map(([, options]) => options?.title)).toEqual(title ? [title] : []);
});

it.each([
  ['the bank takes it back', { body: { accountSettings: allowed } }, true, 0],
  ['nobody can say whether it still holds', { status: 500 }, false, 1],
])('refuses nobody by an older "no" when %s', async (_when, answer, isPossible, failures) => {
  await sandbox.signIn('omar_lee');
  controllerOf(AccountSummaryCache).show(AccountSummaryModel.decode({ autopay: { dueDay: 5 } }));
  controllerOf(SharedDataRepository).show(SharedData.decode({ accountSettings: { isAutoPayAllowed: true } }));
  await sandbox.answer({ path: '/api/ac/v1/account/shared-data', ...answer });

  expect(await checkAutoPayEligibility('Home')).toBe(isPossible);
  expect(showFailure).toHaveBeenCalledTimes(failures);
  expect(showError).not.toHaveBeenCalled();
});

it('says that the next bill has to come first, also when the bank cannot be asked', async () => {
  await sandbox.signIn('jane_roe');
  await sandbox.answer({ path: '/api/ac/v1/account/shared-data', status: 500 });
  const summary = { autopay: { nextDueDate: inDays(-2) }, payment: { nextCycleDate: inDays(10) } };
  controllerOf(AccountSummaryCache).show(AccountSummaryModel.decode(summary));

  expect(await checkAutoPayEligibility('Home')).toBe(false);
  expect(showError).toHaveBeenCalledTimes(1);
});

it('tells nobody that they cannot have autopay before it knows whether they do', async () => {
  const openAutoPay = jest.spyOn(AutoPayRoutes, 'pushManageAutomaticPayment').mockResolvedValue(undefined);
  await sandbox.signIn('jane_roe');
  await controllerOf(SharedDataRepository).get();
  await sandbox.answer({ path: '/api/ac/v1/account/summary', status: 503, times: 1 });

  await startAutoPayFlow('FAQ Page');
  expect(showFailure).toHaveBeenCalledTimes(1);
  await startAutoPayFlow('FAQ Page');
  expect(openAutoPay).toHaveBeenCalledTimes(1);
  expect(showError).not.toHaveBeenCalled();
});
