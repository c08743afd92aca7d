import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { ScheduledPayment } from '../data/scheduledPayments';
import { SaveOnInterestController } from './SaveOnInterestController';

const sandbox = startSandbox();
const path = '/api/ac/v1/payments/calculategracepayment';
const realTimers = ['setTimeout', 'setInterval', 'setImmediate', 'nextTick', 'queueMicrotask', 'performance'] as const;

const isDueOn = (paymentDueDate: string) =>
  controllerOf(AccountSummaryCache).show(AccountSummaryModel.decode({ payment: { paymentDueDate } }));

beforeEach(() => sandbox.signIn('jane_roe'));
afterEach(() => jest.useRealTimers());

it.each([
  [17, '2027-03-02', '2027-03-03', undefined],
  [17, '2027-03-03', '2027-03-03', '2027-03-03'],
  [17, 'NA', '2027-03-03', undefined],
  [20, '2027-03-02', '2027-03-02', '2027-03-02'],
])(
  'with a cut-off at %s and a payment due on %s, it can be paid on %s or %s',
  (paymentCutOffHour, due, today, dueDate) => {
    LocalStorageService.saveClientProperties({ paymentCutOffHour });
    const calculation = new SaveOnInterestController({ type: 'saveOnInterest', amount: 0 });
    calculation.form.change({ anotherDate: '2027-03-02' });
    // One minute past five in New York.
    jest.useFakeTimers({ now: new Date('2027-03-02T22:01:00Z'), doNotFake: [...realTimers] });
    isDueOn(due);

    const anotherDate = today === '2027-03-02' ? today : undefined;
    expect(calculation.days()).toEqual({ today, dueDate, anotherDate });
  },
);

it.each([
  ['saveOnInterest', 'GRACE'],
  ['payOffBalance', 'PAYOFF'],
] as const)('gives %s as it came, with the amount and day that the bank has calculated as %s', async (type, asked) => {
  const edited = { ...ScheduledPayment.empty, tranId: '610001' };
  const calculation = new SaveOnInterestController({ type, amount: 0, edited });
  expect(await calculation.calculate()).toBeUndefined();
  expect(await sandbox.received(path)).toEqual([]);

  calculation.form.change({ kind: 'anotherDate', anotherDate: '2031-05-01' });
  await sandbox.answer({ path, body: { paymentAmount: '678.37' } });
  expect(await calculation.calculate()).toEqual({
    type,
    edited,
    amount: 67837,
    special: { day: '2031-05-01', kind: 'anotherDate' },
  });
  expect(await sandbox.received(path)).toMatchObject([{ body: { paymentType: asked, date: '2031-05-01' } }]);
});

it.each([{}, { paymentAmount: 'much' }, { paymentAmount: null }])(
  'takes the answer %j for a failure, and says so until the next try',
  async body => {
    const calculation = new SaveOnInterestController({ type: 'payOffBalance', amount: 0 });
    calculation.form.change({ kind: 'today' });
    await sandbox.answer({ path, body, times: 1 });

    expect(await calculation.calculate()).toBeUndefined();
    const { alerts } = controllerOf(AlertBannerManager);
    expect(alerts.map(({ alertTitle }) => alertTitle)).toEqual(['We can’t calculate your payment at this time']);

    expect(await calculation.calculate()).toMatchObject({ type: 'payOffBalance' });
    expect(controllerOf(AlertBannerManager).alerts).toEqual([]);
  },
);
