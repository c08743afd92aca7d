import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { EditIncomeController } from '@/features/profile/controllers/EditIncomeController';
import { router } from '@/navigation/Router';
import { startSandbox } from '../../../../sandbox/startSandbox';
import * as approval from '../components/showCreditLimitApproval';
import { CreditLimitIncreaseController } from './CreditLimitIncreaseController';

const sandbox = startSandbox();
const path = '/api/ac/v1/account/credit-limit/increase-request';
const summary = '/api/ac/v1/account/summary';
const showError = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockReturnValue();
const showApproval = jest.spyOn(approval, 'showCreditLimitApproval').mockResolvedValue('close');
const closePage = jest.spyOn(router, 'pop').mockReturnValue(true);
const replacePage = jest.spyOn(router, 'replace').mockResolvedValue(undefined);
const openPage = jest.spyOn(router, 'go').mockResolvedValue();

beforeEach(async () => {
  jest.clearAllMocks();
  await sandbox.signIn('jane_roe');
  await controllerOf(AccountSummaryCache).load();
});

async function submit() {
  const increase = new CreditLimitIncreaseController();
  increase.form.change({ income: '$85,000' });
  await increase.submit();
}

/** What people see then. */
const shown = () => ({
  approved: showApproval.mock.calls.length,
  pending: replacePage.mock.calls.length,
  left: closePage.mock.calls.length,
  told: showError.mock.calls.map(([message]) => message),
});
const nothing = { approved: 0, pending: 0, left: 0, told: [] };
const failed = { ...nothing, told: [expect.stringContaining('Please try again')] };
const unknown = { ...nothing, left: 1, told: [expect.stringContaining('We don’t know yet')] };
const pendingSummary = { path: summary, body: { credit: { creditLimit: 5000, cliRequested: true } } };

it.each([
  { what: 'approval', answers: [], expected: { ...nothing, approved: 1 } },
  { what: 'review', answers: [{ path, body: { cliRequestStatus: 'D' } }], expected: { ...nothing, pending: 1 } },
  { what: 'another status', answers: [{ path, body: { cliRequestStatus: 'X' } }], expected: failed },
  {
    what: 'another status of a recorded request',
    answers: [{ path, body: { cliRequestStatus: 'X', cliRequested: true } }],
    expected: { ...nothing, pending: 1 },
  },
  { what: 'refusal', answers: [{ path, status: 400 }, pendingSummary], expected: failed },
  { what: 'fault of the bank', answers: [{ path, status: 500 }], expected: failed },
  {
    what: 'fault of the bank that has raised the limit',
    answers: [
      { path, status: 500 },
      { path: summary, body: { credit: { creditLimit: 6000 } } },
    ],
    expected: unknown,
  },
  { what: 'broken connection', answers: [{ path, status: 0 }], expected: unknown },
  {
    what: 'broken connection after which the request is there',
    answers: [{ path, status: 0 }, pendingSummary],
    expected: { ...nothing, pending: 1 },
  },
])('shows what has come of the request: $what', async ({ answers, expected }) => {
  for (const answer of answers) await sandbox.answer({ ...answer, times: 1 });
  await submit();

  expect(shown()).toEqual(expected);
});

it('sends the income in dollars, once for however many taps, also while the next page opens', async () => {
  const increase = new CreditLimitIncreaseController();
  increase.form.change({ income: '$85,000' });
  let lastTap: unknown;
  openPage.mockImplementationOnce(async () => void (lastTap = increase.submit()));
  await Promise.all([increase.submit(), increase.submit()]);
  await lastTap;

  expect(await sandbox.received(path)).toMatchObject([{ body: { income: 85000, eventData: expect.anything() } }]);
  expect(showApproval).toHaveBeenCalledWith(expect.objectContaining({ creditLimit: 600000 }));
});

it.each([CreditLimitIncreaseController, EditIncomeController])('takes no income below zero: %p', async Controller => {
  const page = new Controller();
  page.form.change({ income: '-$85,000' });
  await page.submit();

  expect(page.form.errors.income).toMatch('Please enter your');
});
