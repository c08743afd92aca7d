import { waitFor } from '@testing-library/react-native';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import * as alertCards from '@/components/dialogs/showAlertCard';
import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { contentStore } from '@/content/contentStore';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { Box } from '@/core/storage/Box';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { addDays } from '@/core/util/dates/CalendarDate';
import { EasternTime } from '@/core/util/dates/EasternTime';
import * as waiting from '@/core/util/wait';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { BankAccountModel, BankAccountRepository } from '../data/bankAccounts';
import type { PaymentFlowArgs } from '../data/oneTimePayment';
import * as oneTimePayment from '../data/oneTimePayment';
import { SchedulePaymentRepository } from '../data/scheduledPayments';
import { recallUnclearPayment } from '../data/unclearPayment';
import { BankAccountFormController } from './BankAccountFormController';
import { addAccountTo, followAccounts } from './chosenAccount';
import { PaymentActivityController } from './PaymentActivityController';
import { PaymentSourceChangeNotifier } from './PaymentSourceChangeNotifier';
import { firstPaymentDay } from './paymentDays';

const sandbox = startSandbox();
const path = '/api/ac/v1/payments/scheduled';
const nextWeek = addDays(EasternTime.today(), 7);
const lastWeek = addDays(EasternTime.today(), -7);
const showError = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockReturnValue();
const toldErrors = () => showError.mock.calls.map(([message]) => message);

let stopFollowing: () => void;

/** The page for account and day, opened and ready to pay 35 dollars next week. */
async function openPayment(flow: Partial<PaymentFlowArgs> = {}) {
  await controllerOf(BankAccountRepository).get();
  const payment = new PaymentSourceChangeNotifier({ type: 'minimum', amount: 3500, ...flow });
  stopFollowing = followAccounts(payment.form);
  payment.form.change({ authorized: true, ...(flow.edited ? {} : { day: nextWeek }) });
  return payment;
}

beforeEach(async () => {
  showError.mockClear();
  await sandbox.signIn('jane_roe');
});
afterEach(() => stopFollowing());

it('pays what stands on the page, once for two taps, after one check', async () => {
  const payment = await openPayment();
  expect(payment.account?.name).toBe('Holidays');
  payment.form.change({ bankAccountId: '7002' });

  const [confirmation] = await Promise.all([payment.submit(), payment.submit()]);
  await payment.submit();

  const [check] = await sandbox.received(`${path}/validate`);
  expect(check.query).toEqual({
    'bank-account-id': '7002',
    'payment-date': nextWeek,
    'payment-amount-type': 'MIN',
  });
  const sent = (await sandbox.received()).filter(({ method, path }) => method !== 'GET' && path.includes('/payments/'));
  const request = { accountId: '7002', type: 'MIN', amount: 35, date: nextWeek };
  expect(sent.map(({ body }) => body)).toEqual([{ ...request, eventData: expect.anything() }]);
  expect(confirmation).toMatchObject({
    payment: { ...request, type: 'minimum', amount: 3500 },
    account: { name: 'Everyday', endingIn: '8820' },
    confirmationCode: expect.stringMatching(/./),
  });
  expect((await controllerOf(SchedulePaymentRepository).get()).value).toHaveLength(2);
});

it('sends no payment after a log-out, however slow the phone’s storage was, and leaves no doubt about it', async () => {
  await controllerOf(SharedDataRepository).get();
  const payment = await openPayment();
  let store = () => {};
  const storing = jest.spyOn(SecureStorageService, 'saveUnclearPayment');
  storing.mockImplementationOnce(() => new Promise(resolve => (store = resolve)));
  const forgetting = jest.spyOn(SecureStorageService, 'deleteUnclearPayment');
  void payment.submit();
  await waitFor(() => expect(storing).toHaveBeenCalled());
  session.end();
  await sandbox.signIn('omar_lee');
  store();

  await waitFor(() => expect(forgetting).toHaveBeenCalled());
  expect((await sandbox.received(path)).filter(({ method }) => method === 'POST')).toEqual([]);
});

it.each<[string, (payment: PaymentSourceChangeNotifier) => unknown, string[]]>([
  ['the tick', ({ form }) => form.change({ authorized: false }), []],
  ['an amount', ({ form }) => form.change({ amount: 0 }), ['You must enter at least $1.00.']],
  [
    'a yes of the check',
    () => sandbox.answer({ path: `${path}/validate`, status: 500 }),
    [expect.stringContaining("It's not you!")],
  ],
  [
    'a check that can be read',
    () => sandbox.answer({ path: `${path}/validate`, body: { hasPaymentAlreadyExistsError: 'true' } }),
    [expect.stringContaining("It's not you!")],
  ],
  [
    'another day than that of another payment',
    async ({ form }) => {
      const [{ tranDate, accountId }] = (await controllerOf(SchedulePaymentRepository).get()).getOrElse(() => []);
      form.change({ day: tranDate ?? undefined, bankAccountId: accountId });
    },
    [expect.stringContaining('A scheduled or pending payment already exists')],
  ],
  [
    'another day, also when the editors have emptied the reason',
    () => {
      const text = [{ id: 'billpay-validation-error-text', plainText: '' }];
      const page = { data: { screenByPath: { item: { text } } } };
      Box.open('aemBrandBox_tesselcashback').set('billpay_source_and_date_screen', page);
      contentStore.loadBrandContent();
      return sandbox.answer({ path: `${path}/validate`, body: { hasPaymentAlreadyExistsError: true } });
    },
    [expect.stringContaining('A scheduled or pending payment already exists')],
  ],
])('pays nothing without %s, and keeps every choice', async (_what, prepare, errors) => {
  const payment = await openPayment();
  await prepare(payment);
  const { values } = payment.form;

  expect(await payment.submit()).toBeUndefined();

  expect((await sandbox.received(path)).filter(({ method }) => method === 'POST')).toEqual([]);
  expect(toldErrors()).toEqual(errors);
  expect(payment.form.values).toEqual(values);
});

it.each([
  ['goes on to the first possible day', {}, lastWeek, firstPaymentDay],
  ['goes on to the day after, if the phone’s clock is behind', {}, nextWeek, () => addDays(nextWeek, 1)],
  // The amount would be wrong on any other.
  ['keeps the day of a calculated amount', { special: { day: lastWeek, kind: 'today' } }, lastWeek, () => lastWeek],
] as const)('when the day is over by now, the payment %s, and is agreed to anew', async (_what, flow, refused, day) => {
  await sandbox.answer({ path: `${path}/validate`, body: { hasPaymentSourceDateAcceptedError: true } });
  const payment = await openPayment(flow);
  payment.form.change({ day: refused });

  expect(await payment.submit()).toBeUndefined();

  expect(toldErrors()).toEqual([
    'Your payment can’t be applied today because it’s after  5:00 p.m. ET. You may schedule this payment for tomorrow or select another payment date.',
  ]);
  expect(payment.form.values).toMatchObject({ day: day(), authorized: false });
});

const found = { tranId: '1', accountId: '7003', amount: 35, tranDate: `${nextWeek}T00:00:00` };
const unknown = expect.stringContaining('We don’t know yet whether your payment was scheduled.');

it.each([
  { answer: 500, list: { body: [found] }, isPaid: true, errors: [], authorized: true },
  { answer: 0, list: { body: [{ ...found, amount: 36 }] }, isPaid: false, errors: [unknown], authorized: false },
  { answer: 504, list: { body: [] }, isPaid: false, errors: [unknown], authorized: false },
  { answer: 500, list: { status: 500 }, isPaid: false, errors: [unknown], authorized: false },
  { answer: 500, list: { body: [] }, isPaid: false, errors: [expect.any(String)], authorized: true },
  { answer: 400, list: { body: [found] }, isPaid: false, errors: [expect.any(String)], authorized: true },
])('after a $answer and the list $list the payment is made: $isPaid', async ({ answer, list, ...expected }) => {
  const payment = await openPayment();
  await sandbox.answer({ path, method: 'POST', status: answer }, { path, method: 'GET', ...list });

  const confirmation = await payment.submit();

  expect(confirmation?.confirmationCode).toBe(expected.isPaid ? '' : undefined);
  expect(toldErrors()).toEqual(expected.errors);
  expect(payment.form.values.authorized).toBe(expected.authorized);
});

it('takes the new credit for a yes, too, before the list knows of the payment', async () => {
  const payment = await openPayment();
  await sandbox.answer({ path, method: 'POST', body: { availableCredit: 965, creditLimit: 2000 } });
  await sandbox.answer({ path, method: 'GET', body: [] });

  expect(await payment.submit()).toMatchObject({ confirmationCode: '' });
  expect(toldErrors()).toEqual([]);
});

it('knows that a payment which never left the phone was not made, and asks nothing before the next', async () => {
  await controllerOf(SharedDataRepository).get();
  const payment = await openPayment();
  const { validatePayment } = oneTimePayment;
  jest.spyOn(oneTimePayment, 'validatePayment').mockImplementationOnce(async (...wanted) => {
    const check = await validatePayment(...wanted);
    await sandbox.answer({ path: '/__sandbox/native/ImpervaServiceApi.getToken', status: 500, body: {}, times: 1 });
    return check;
  });

  expect(await payment.submit()).toBeUndefined();

  expect(toldErrors()).toEqual([expect.stringContaining("It's not you!")]);
  expect(await payment.submit()).toBeDefined();
  expect((await sandbox.received(path)).filter(({ method }) => method === 'POST')).toHaveLength(1);
});

it('goes on looking for a payment of which nobody knows, and asks before another', async () => {
  const payment = await openPayment();
  await sandbox.answer({ path, method: 'POST', status: 0, times: 1 });

  await payment.submit();

  expect(toldErrors()).toEqual([unknown]);
  expect(controllerOf(SchedulePaymentRepository).isInDoubt).toBe(true);
  expect(controllerOf(PaymentActivityController).isInDoubt).toBe(true);

  const ask = jest.spyOn(alertCards, 'showAlertCard').mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  payment.form.change({ authorized: true });
  expect(await payment.submit()).toBeUndefined();
  expect(await payment.submit()).toBeDefined();
  expect(ask).toHaveBeenCalledTimes(2);
  const sent = (await sandbox.received(path)).filter(({ method }) => method === 'POST');
  expect(sent).toHaveLength(2);
});

it.each([
  ['was on its way', { delayMs: 400 }, false],
  ['got no answer', { status: 0 }, true],
])('stays in doubt about a payment that %s when the same cardholder signs in again', async (_what, answer, isTold) => {
  await controllerOf(SharedDataRepository).get();
  const payment = await openPayment();
  await sandbox.answer({ path, method: 'POST', ...answer, times: 1 });
  const sending = payment.submit();
  const isSent = async () => (await sandbox.received(path)).some(({ method }) => method === 'POST');
  await waitFor(async () => expect(await isSent()).toBe(true));
  if (isTold) await sending;
  const recallFor = async (userName: string) => {
    session.end();
    await sandbox.signIn(userName);
    await controllerOf(SharedDataRepository).get();
    return recallUnclearPayment();
  };

  expect(await recallFor('ana_diaz')).toBe(0);
  expect(await recallFor('jane_roe')).toBeGreaterThan(9 * 60_000);
  const scheduled = controllerOf(SchedulePaymentRepository);
  await waitFor(() => expect(scheduled.isInDoubt).toBe(true));
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * 60_000);
  expect(await recallUnclearPayment()).toBe(0);
  now.mockRestore();
});

it.each([
  ['keeps a doubt for the next sign-in when it has given up looking', [], true],
  ['leaves no doubt behind when the payment has shown later', [found], false],
])('%s', async (_what, listed, isKept) => {
  await controllerOf(SharedDataRepository).get();
  const payment = await openPayment();
  await sandbox.answer({ path, method: 'POST', status: 0, times: 1 }, { path, method: 'GET', body: [], times: 1 });
  await sandbox.answer({ path, method: 'GET', body: listed });
  const pauses = jest.spyOn(waiting, 'wait').mockResolvedValue();
  await payment.submit();
  await waitFor(() => expect(controllerOf(SchedulePaymentRepository).isInDoubt).toBe(false));
  pauses.mockRestore();

  expect(Boolean(await recallUnclearPayment())).toBe(isKept);
  await SecureStorageService.deleteUnclearPayment();
});

it('asks the phone again, before another payment, whether one was unclear when it was too slow to say so', async () => {
  await controllerOf(SharedDataRepository).get();
  const lost = await openPayment();
  await sandbox.answer({ path, method: 'POST', status: 0, times: 1 });
  await lost.submit();
  session.end();
  const read = jest.spyOn(SecureStorageService, 'readUnclearPayment').mockResolvedValueOnce(undefined);
  await sandbox.signIn('jane_roe');
  await controllerOf(SharedDataRepository).get();
  const payment = await openPayment();
  controllerOf(SchedulePaymentRepository);
  expect(read).toHaveBeenCalledTimes(1);

  jest.spyOn(alertCards, 'showAlertCard').mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  expect(await payment.submit()).toBeUndefined();
  expect(await payment.submit()).toBeDefined();
});

it('leaves no doubt behind when the bank has answered', async () => {
  await controllerOf(SharedDataRepository).get();
  await (await openPayment()).submit();
  await waitFor(async () => expect(await recallUnclearPayment()).toBe(0));
});

it('changes a scheduled payment in its place, from the same account', async () => {
  const [edited] = (await controllerOf(SchedulePaymentRepository).get()).getOrElse(() => []);
  const payment = await openPayment({ type: 'other', amount: 5000, edited });
  payment.form.change({ type: 'statementBalance', amount: 98612 });
  // The bank has refused to take another account on the way.
  await sandbox.answer({
    path: '/api/ac/v1/bank-accounts',
    method: 'POST',
    status: 401,
    body: { meta: { code: '26002' } },
  });
  const account = new BankAccountFormController('payments');
  account.form.change({ routing: '011000138', accountNumber: '1234', confirmAccountNumber: '1234' });
  await account.submit();
  expect(controllerOf(AlertBannerManager).alerts).toHaveLength(1);

  await payment.submit();

  expect(controllerOf(AlertBannerManager).alerts).toEqual([]);
  expect(await sandbox.received(`${path}/validate`)).toMatchObject([{ query: { 'edit-payment-id': '610001' } }]);
  const body = { accountId: '7001', type: 'SBAL', amount: 986.12, date: edited.tranDate };
  expect(await sandbox.received(`${path}/610001`)).toMatchObject([{ method: 'PUT', body }]);
});

it('keeps to the chosen account, whatever the bank lists later, and takes none in the place of one that is gone', async () => {
  const payment = await openPayment();
  const repository = controllerOf(BankAccountRepository);
  const accounts = repository.value ?? [];
  const late = { ...BankAccountModel.empty, id: '7009', name: 'Late' };
  payment.form.change({ bankAccountId: '7001' });

  repository.drop();
  repository.show([late, ...accounts]);
  expect(payment.account?.name).toBe('Household');

  repository.show([late]);
  expect(payment.account).toBeUndefined();
  await payment.submit();
  expect(await sandbox.received(`${path}/validate`)).toEqual([]);
});

it.each([
  ['chooses an account that was added on the way', true, 'New'],
  ['keeps the chosen account when it is not certain that another was added', undefined, 'Household'],
])('%s', async (_what, isAdded, chosen) => {
  const payment = await openPayment();
  payment.form.change({ bankAccountId: '7001' });
  await addAccountTo(payment.form, async () => {
    const repository = controllerOf(BankAccountRepository);
    // The bank has also taken an earlier one by now, which was unclear.
    const late = { ...BankAccountModel.empty, id: '7008', name: 'Late', lastUpdated: '2099-01-01T10:00:00' };
    repository.show([
      late,
      ...(repository.value ?? []),
      { ...late, id: '7009', name: 'New', lastUpdated: '2099-01-02' },
    ]);
    return isAdded;
  });
  expect(payment.account?.name).toBe(chosen);
});

it('lets nobody tap while the bank is asked for an account that was added on the way', async () => {
  const payment = await openPayment();
  await sandbox.answer({ path: '/api/ac/v1/bank-accounts', delayMs: 300 });
  const adding = addAccountTo(payment.form, async () => {
    controllerOf(BankAccountRepository).drop();
    return true;
  });
  await waitFor(() => expect(OverlayRegistry.isBusy).toBe(true));
  await adding;
  expect(OverlayRegistry.isBusy).toBe(false);
});

describe('the first day', () => {
  const realTimers = [
    'setTimeout',
    'setInterval',
    'setImmediate',
    'nextTick',
    'queueMicrotask',
    'performance',
  ] as const;
  afterEach(() => jest.useRealTimers());

  it.each([
    // In Denver it is still the day before.
    ['2027-03-02T05:30:00Z', 17, '2027-03-02'],
    ['2027-03-02T21:59:00Z', 17, '2027-03-02'],
    ['2027-03-02T22:01:00Z', 17, '2027-03-03'],
    ['2027-03-02T22:01:00Z', 20, '2027-03-02'],
  ])('at %s, with a cut-off at %s, is %s', async (now, paymentCutOffHour, day) => {
    LocalStorageService.saveClientProperties({ paymentCutOffHour });
    jest.useFakeTimers({ now: new Date(now), doNotFake: [...realTimers] });

    expect(new PaymentSourceChangeNotifier({ type: 'minimum', amount: 3500 }).form.values.day).toBe(day);
  });

  it('is that of the calculation where the bank has calculated the amount', () => {
    const special = { day: nextWeek, kind: 'anotherDate' } as const;
    expect(new PaymentSourceChangeNotifier({ type: 'saveOnInterest', amount: 1, special }).form.values.day).toBe(
      nextWeek,
    );
  });
});
