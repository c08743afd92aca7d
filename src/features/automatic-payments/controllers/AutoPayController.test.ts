import { waitFor } from '@testing-library/react-native';
import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { isInBlackoutPeriod } from '@/features/payments/controllers/isInBlackoutPeriod';
import { AutoPayDetails, AutoPayRepository, payingAccount } from '@/features/payments/data/autoPay';
import { BankAccountRepository } from '@/features/payments/data/bankAccounts';
import { startSandbox } from '../../../../sandbox/startSandbox';
import type { AutoPayChoice } from '../data/AutoPayChoice';
import { AutoPayController } from './AutoPayController';
import { AutoPayPreferences } from './AutoPayPreferences';
import { amountLabel } from './amountLabel';

const sandbox = startSandbox();
const path = '/api/ac/v1/payments/recurring';
const showError = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockReturnValue();
const toldErrors = () => showError.mock.calls.map(([message]) => message);

let stopFollowing = () => {};

/** The page for account and agreement, opened by somebody and ready to be sent. */
async function openAutoPay(userName: string, choice: Partial<AutoPayChoice> = {}) {
  session.end();
  showError.mockClear();
  await sandbox.signIn(userName);
  const needed = [AccountSummaryCache, SharedDataRepository, BankAccountRepository];
  await Promise.all(needed.map(repository => controllerOf<{ get(): Promise<unknown> }>(repository).get()));
  const bankAccountId = controllerOf(BankAccountRepository).value?.[0].id;
  const autoPay = new AutoPayController({ type: 'minimumPayment', otherAmount: 0, bankAccountId, ...choice });
  stopFollowing = autoPay.followChoice();
  autoPay.form.change({ isAgreed: true });
  return autoPay;
}
afterEach(() => {
  stopFollowing();
  jest.useRealTimers();
});

it.each([
  ['ana_diaz', 'enroll', 'minimumPayment', { paymentType: 'MIN', paymentAmount: 127 }],
  // With the current balance, as the bank wants it.
  ['ana_diaz', 'enroll', 'statementBalance', { paymentType: 'BAL', paymentAmount: 2315.8 }],
  ['jane_roe', 'edit', 'otherAmount', { paymentType: 'FIX', paymentAmount: 12.5 }],
  // An amount from before counts no more.
  ['jane_roe', 'edit', 'minimumPayment', { paymentType: 'MIN', paymentAmount: 35 }],
] as const)('%s sends once to "%s" what was chosen: %s', async (userName, way, type, sent) => {
  const autoPay = await openAutoPay(userName, { type, otherAmount: 1250 });

  const [done] = await Promise.all([autoPay.submit(), autoPay.submit()]);
  await autoPay.submit();

  const { account } = autoPay;
  const body = { ...sent, accountId: account?.id, accountEndingIn: account?.endingIn, accountName: null, status: null };
  const day = { nextDueDate: done?.firstDay, dueDay: done?.dueDay };
  expect((await sandbox.received(`${path}/${way}`)).map(request => request.body)).toEqual([{ ...body, ...day }]);
  expect(done?.firstDay).toBe(controllerOf(AccountSummaryCache).value?.autopay.nextDueDate);
  expect(controllerOf(AccountSummaryCache).isAutoPayEnrolled).toBe(true);
});

it.each([200, 504])('sends once, also when it asks for a second tap till the first has got its %d', async status => {
  const autoPay = await openAutoPay('ana_diaz');
  if (status !== 200) await sandbox.answer({ path: `${path}/enroll`, status });
  controllerOf(SharedDataRepository).updateSettings({ isAutoPayEnrollActionAllowed: false });
  const account = { path: '/api/ac/v1/account/shared-data', times: 1 };
  await sandbox.answer({ ...account, delayMs: 1 }, { ...account, delayMs: 1000 });

  await Promise.all([autoPay.submit(), autoPay.submit()]);

  expect([...(await sandbox.received(`${path}/enroll`)), ...(await sandbox.received(`${path}/edit`))]).toHaveLength(1);
});

const wanted = { status: 'ENROLLED', paymentType: 'MIN', accountEndingIn: '9036', accountName: 'Rent' };
const unknown = 'We don’t know yet whether your autopay was changed. Please check it before you try again.';

it.each([
  { answer: 500, record: { body: wanted }, isDone: true, errors: [], isAgreed: true },
  { answer: 0, record: { body: { ...wanted, accountEndingIn: '2741' } }, isDone: false, errors: [unknown] },
  { answer: 504, record: { body: { status: '' } }, isDone: false, errors: [unknown] },
  { answer: 500, record: { status: 500 }, isDone: false, errors: [unknown] },
  { answer: 500, record: { body: { status: '' } }, isDone: false, errors: [expect.any(String)] },
  { answer: 400, record: { body: wanted }, isDone: false, errors: [expect.any(String)] },
])('after a $answer and the record $record it is set up: $isDone', async ({ answer, record, ...expected }) => {
  const autoPay = await openAutoPay('ana_diaz');
  await sandbox.answer({ path: `${path}/enroll`, status: answer }, { path, ...record });

  const done = await autoPay.submit();

  expect(done !== undefined).toBe(expected.isDone);
  expect(toldErrors()).toEqual(expected.errors);
  expect(autoPay.form.values.isAgreed).toBe(expected.isAgreed ?? false);
});

it('begins on the day that was agreed to, whatever becomes of the balance, until the bank refuses it', async () => {
  const autoPay = await openAutoPay('ana_diaz');
  const start = (await autoPay.start.get()).value;
  await sandbox.answer({ path: `${path}/pre-enroll`, body: { nextDueDate: '2099-03-01', dueDay: 1 } });

  const account = controllerOf(AccountSummaryCache);
  const { value } = account;
  if (value) account.show({ ...value, payment: { ...value.payment, minimumDueAmount: 100 } });
  expect((await autoPay.start.get()).value).toEqual(start);

  await sandbox.answer({ path: `${path}/enroll`, status: 400, times: 1 });
  await autoPay.submit();
  expect((await autoPay.start.get()).value).toMatchObject({ nextDueDate: '2099-03-01' });
  expect(autoPay.form.values.isAgreed).toBe(false);
});

it('stays on the day of the autopay that is changed while the bank names no other', async () => {
  const { form } = await openAutoPay('jane_roe');
  stopFollowing();
  const nextDueDate = controllerOf(AccountSummaryCache).value?.autopay.nextDueDate;
  await sandbox.answer(
    { path: `${path}/pre-enroll`, body: { nextDueDate } },
    { path, method: 'GET', body: { status: 'ENROLLED', nextDueDate, dueDay: 9 } },
  );
  await controllerOf(AutoPayRepository).get();
  const autoPay = new AutoPayController(form.values);
  stopFollowing = autoPay.followChoice();
  autoPay.form.change({ isAgreed: true });

  expect(autoPay.dueDay).toBe(9);
  expect(await autoPay.submit()).toMatchObject({ dueDay: 9 });
});

it('can be changed between a payment and the next bill, which alone names the day of the next one', async () => {
  // Those of jane_roe are due twelve days after the sandbox's start.
  const now = Date.now() + 13 * 24 * 60 * 60_000;
  jest.useFakeTimers({ now, doNotFake: ['setTimeout', 'setInterval', 'setImmediate', 'nextTick', 'queueMicrotask'] });
  const autoPay = await openAutoPay('jane_roe');
  expect(isInBlackoutPeriod()).toBe(true);

  const done = await autoPay.submit();

  expect(done?.firstDay && done.firstDay > EasternTime.today()).toBe(true);
  expect(isInBlackoutPeriod()).toBe(true);
  await controllerOf(AutoPayRepository).get();
  expect(isInBlackoutPeriod()).toBe(true);
});

it('shows the first day as soon as the bank accounts are known', async () => {
  const { form } = await openAutoPay('ana_diaz');
  stopFollowing();
  controllerOf(BankAccountRepository).drop();
  const autoPay = new AutoPayController(form.values);
  stopFollowing = autoPay.followChoice();

  await controllerOf(BankAccountRepository).get();

  await waitFor(() => expect(autoPay.start.value?.nextDueDate).toBeDefined());
});

it.each(['pre-enroll', 'enroll'])('takes no other account for one that the bank knows no more at "%s"', async way => {
  const autoPay = await openAutoPay('ana_diaz');
  await sandbox.answer(
    { path: `${path}/${way}`, status: 400, body: { meta: { code: '07181' } } },
    { path: '/api/ac/v1/bank-accounts', body: [{ id: '7101', name: 'Checking', endingIn: '2741' }] },
  );
  autoPay.start.drop();

  await autoPay.submit();

  expect(controllerOf(BankAccountRepository).value).toHaveLength(1);
  expect(autoPay.account).toBeUndefined();
});

it('lets the amount stay that is set up when less is owed by now, and takes no other above that', async () => {
  await openAutoPay('jane_roe');
  await controllerOf(AutoPayRepository).get();
  const preferences = new AutoPayPreferences({ type: 'otherAmount', otherAmount: 100_00, bankAccountId: '7001' });
  const errors = { tooLow: 'too low', tooHigh: 'too high' };

  expect(preferences.accept(50_00, errors)).toMatchObject({ otherAmount: 100_00 });
  preferences.form.change({ otherAmount: '$99.00' });
  expect(preferences.accept(50_00, errors)).toBeUndefined();
  expect(preferences.form.errors).toEqual({ otherAmount: 'too high' });
});

it.each([
  ['its last digits', { accountEndingIn: '2', accountName: 'Before' }, '20'],
  ['its name where two have them', { accountEndingIn: '1', accountName: 'B' }, '11'],
  ['nothing when it is gone', { accountEndingIn: '3', accountName: 'A' }, undefined],
])('finds the account that pays by %s', (_what, details, id) => {
  const account = (accountId: string, name: string) => ({
    id: accountId,
    name,
    endingIn: accountId[0],
    routing: '',
    lastUpdated: '',
  });
  controllerOf(BankAccountRepository).show([account('10', 'A'), account('11', 'B'), account('20', 'C')]);
  expect(payingAccount({ ...AutoPayDetails.empty, ...details })?.id).toBe(id);
});

it.each([
  ['jane_roe', { status: '' }, false, expect.any(String)],
  ['ana_diaz', { status: 'ENROLLED', nextDueDate: '2099-03-01' }, true, '2099-03-01'],
])('%s finds autopay on the home as its record %j has it', async (userName, body, isEnrolled, nextDueDate) => {
  await openAutoPay(userName);
  await sandbox.answer({ path, body });

  await controllerOf(AutoPayRepository).get();

  const summary = controllerOf(AccountSummaryCache);
  expect([summary.isAutoPayEnrolled, summary.value?.autopay.nextDueDate]).toEqual([isEnrolled, nextDueDate]);
});

it.each([
  [[], 'done', false],
  [[{ method: 'DELETE', status: 0 }], 'unknown', true],
  [
    [
      { method: 'DELETE', status: 0 },
      { method: 'GET', body: { message: 'Please try again later.' } },
    ],
    'unknown',
    true,
  ],
])('says that autopay is cancelled only when it is: %j', async (answers, outcome, isEnrolled) => {
  await openAutoPay('jane_roe');
  const autoPay = controllerOf(AutoPayRepository);
  const details = (await autoPay.get()).getOrElse(() => AutoPayDetails.empty);
  await sandbox.answer(...answers.map(answer => ({ path, ...answer })));

  expect((await autoPay.cancel(details)).value).toBe(outcome);

  expect(controllerOf(AccountSummaryCache).isAutoPayEnrolled).toBe(isEnrolled);
  expect(await sandbox.received(path)).toContainEqual(
    expect.objectContaining({ method: 'DELETE', body: { accountId: '640001' } }),
  );
});

it('lets people who have cancelled autopay set it up again at once, also when the bank takes its time', async () => {
  const autoPay = await openAutoPay('jane_roe');
  // It has said until now that another one is not allowed.
  await controllerOf(SharedDataRepository).get();
  await sandbox.answer({ path: '/api/ac/v1/account/shared-data', delayMs: 100 });

  const details = await controllerOf(AutoPayRepository).get();
  await controllerOf(AutoPayRepository).cancel(details.getOrElse(() => AutoPayDetails.empty));

  expect(await autoPay.submit()).toBeDefined();
  // If this one ends elsewhere, nobody has cancelled it.
  expect(controllerOf(AutoPayRepository).wasCancelled).toBe(false);
});

it('sends nothing to cancel an autopay that the bank has not named, and does not call it cancelled', async () => {
  await openAutoPay('jane_roe');

  const answer = await controllerOf(AutoPayRepository).cancel({ ...AutoPayDetails.empty, status: 'ENROLLED' });

  expect(answer.isRight()).toBe(false);
  // It asks which one it is, for the next try.
  await waitFor(async () => expect(await sandbox.received(path)).toMatchObject([{ method: 'GET' }]));
});

it.each([
  ['FIX', '$25.00'],
  ['MIN', 'Minimum payment'],
  // It may be anything else than what is paid each month.
  ['NEW', ''],
])('tells what autopay of the type %s pays: "%s"', (code, label) => {
  const { paymentType, paymentAmount } = AutoPayDetails.decode({ paymentType: code, paymentAmount: 25 });
  expect(amountLabel(paymentType, paymentAmount)).toBe(label);
});
