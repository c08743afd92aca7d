import { openStatement } from './accountBook';
import { addDays, easternDay } from './easternDay';
import { createSandbox } from './sandbox';

afterEach(() => jest.useRealTimers());

/** Somebody's app, which asks a bank of its own. */
async function openBank(userName: string) {
  const sandbox = createSandbox();
  const request = async (path: string, init: RequestInit) => {
    const answer = await sandbox.request(path, init);
    if (!answer.ok) throw new Error(`${path}: ${await answer.text()}`);
    return answer;
  };
  const tokens = await request('/__sandbox/tokens', { method: 'POST', body: JSON.stringify({ userName }) });
  const headers = {
    authorization: `Bearer ${(await tokens.json()).accessToken}`,
    'x-accountcenter-client': 'harborhome',
    'x-d-token': 'device',
  };
  const get = (path: string) => request(`/api/ac/v1${path}`, { headers });
  return {
    get: async (path: string) => (await get(path)).json(),
    getText: async (path: string) => (await get(path)).text(),
    send: async (path: string, body?: unknown, method = 'POST') =>
      (await request(`/api/ac/v1${path}`, { headers, method, body: JSON.stringify(body) })).json(),
  };
}

type Bank = Awaited<ReturnType<typeof openBank>>;

interface Transaction {
  amount: number;
  effPostedDate: string;
  statementDate: string;
  tranCategory: string;
}

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + Math.round(amount * 100), 0) / 100;

const amountsOf = (entries: Transaction[], isWanted: (entry: Transaction) => boolean = () => true) =>
  sum(entries.filter(isWanted).map(({ amount }) => amount));

/** Where the amounts of its first page stand beside their names. */
async function readStatement(bank: Bank, { tid, statementRunDate }: Record<string, string>) {
  const query = new URLSearchParams({ tid, statementRunDate: statementRunDate.replaceAll('-', '') });
  const [page] = (await bank.getText(`/account/statementcontent?${query}`)).split('endstream');
  const rows = page.matchAll(/\(([^()]+)\) Tj ET\n.*\((-?\$[\d,.]+)\) Tj/g);
  const amounts = Array.from(rows, ([, name, amount]) => [name, Number(amount.replace(/[$,]/g, ''))] as const);
  const {
    'Previous balance': before,
    'New balance': after,
    'Minimum payment due': minimum,
    ...changes
  } = Object.fromEntries(amounts);
  return { before, after, minimum, changes: sum(Object.values(changes)) };
}

/** Compares what pages show with each other, and gives what is owed. */
async function addUp(bank: Bank) {
  const { payment, credit } = await bank.get('/account/summary');
  const { promoPlans } = await bank.get('/account/shared-data');
  const plans = sum(promoPlans.map((plan: { balanceForwardAmount: number }) => plan.balanceForwardAmount));
  expect(plans).toBeLessThanOrEqual(Math.max(0, payment.outstandingBalance));
  const { posted = [], processingPayments = [], summary } = await bank.get('/account/transactions');
  const { statements } = await bank.get('/account/statements');
  const postedBy = (day: string) => amountsOf(posted, ({ statementDate }) => statementDate === day);
  for (const { statementDate, totalPostedAmount } of summary?.billingCycleSummaries ?? []) {
    expect(totalPostedAmount).toBe(postedBy(statementDate));
  }

  const last = { monthly: { after: 0, minimum: 0 }, yearly: { after: 0 } };
  for (const statement of statements.sort(byDay)) {
    const paper = await readStatement(bank, statement);
    const kind = statement.yearEndStatement ? 'yearly' : 'monthly';
    expect(paper).toMatchObject({ before: last[kind].after, after: sum([paper.before, paper.changes]) });
    const [day, year] = [statement.statementDate.slice(0, 10), statement.statementDate.slice(0, 4)];
    const ofYear = amountsOf(posted, ({ effPostedDate }) => effPostedDate.startsWith(year));
    expect(paper.changes).toBe(kind === 'yearly' ? ofYear : postedBy(day));
    Object.assign(last[kind], paper);
  }

  const isPayment = ({ tranCategory }: Transaction) => tranCategory === 'PYMT';
  const recentlyPaid = amountsOf(posted, entry => isPayment(entry) && entry.statementDate === openStatement);
  expect(payment).toMatchObject({
    lastStatementBalance: last.monthly.after,
    outstandingBalance: sum([last.monthly.after, postedBy(openStatement)]),
    minimumDueAmount: Math.max(0, sum([last.monthly.minimum, recentlyPaid])),
  });
  expect(sum([credit.availableCredit, payment.outstandingBalance])).toBe(credit.creditLimit);

  const history: { amount: number; paymentMethod: string }[] = await bank.get('/payments/history');
  const collected = history.filter(({ paymentMethod }) => paymentMethod === '101').map(({ amount }) => amount);
  expect(sum(collected)).toBe(sum([amountsOf(processingPayments), -amountsOf(posted, isPayment)]));
  return payment;
}

const byDay = (a: { statementDate: string }, b: { statementDate: string }) =>
  a.statementDate.localeCompare(b.statementDate);

const goTo = (day: string) => jest.setSystemTime(new Date(`${day}T17:00:00Z`));

describe.each([
  ['New Year’s Eve in New York', '2028-01-01T04:30:00Z'],
  ['1 January', '2028-01-01T05:10:00Z'],
  ['29 February', '2028-02-29T17:00:00Z'],
  ['the last day of a month', '2027-03-31T16:00:00Z'],
])('on %s, and until the second statement from then', (_name, now) => {
  it.each([
    ['jane_roe', 1248.37, 986.12, 35],
    ['omar_lee', 0, 0, 0],
    ['ana_diaz', 2315.8, 2240.15, 127],
    ['sam_code', 310.45, 310.45, 0],
    ['eva_moss', 182.4, 126, 29],
  ])('what %s is shown adds up', async (userName, outstandingBalance, lastStatementBalance, minimumDueAmount) => {
    jest.useFakeTimers({ now: new Date(now) });
    const bank = await openBank(userName);
    const figures = await addUp(bank);
    expect(figures).toMatchObject({ outstandingBalance, lastStatementBalance, minimumDueAmount });
    const nextStatement = figures.nextCycleDate;
    for (const day of [easternDay(1), nextStatement, addDays(nextStatement, 1), addDays(nextStatement, 32)]) {
      goTo(day);
      await addUp(bank);
    }
  });
});

it('counts what people pay, transfer and redeem on the day on which it reaches the account', async () => {
  jest.useFakeTimers({ now: new Date('2027-03-31T16:00:00Z') });
  const bank = await openBank('jane_roe');
  const pay = (amount: number, date: string) =>
    bank.send('/payments/scheduled', { accountId: '7002', type: 'OTHER', amount, date });
  await pay(40, easternDay(0));
  await pay(1060, easternDay(3));
  const { scheduledPaymentId } = await pay(70, easternDay(2));
  await bank.send(`/payments/scheduled/${scheduledPaymentId}`, {}, 'DELETE');
  const wish = { promoId: '88012345', amount: '100.00', accountNo: '5500000000000004' };
  const { payeesInfo } = await bank.send('/balance-transfer/validate', wish);
  await bank.send('/balance-transfer/submit', { ...wish, payeeInfo: payeesInfo[0] });
  const reward = { rewardItemNumber: 'STMTCR', quantity: '1', pointsRedeemed: '1000', rewardDollars: '10.0' };
  await bank.send('/rewards/redeem', { catalogOrderItems: [reward] });

  const balances: Record<string, number> = {};
  for (const days of [0, 1, 2, 5, 6, 7]) {
    goTo(addDays('2027-03-31', days));
    balances[easternDay(0)] = (await addUp(bank)).outstandingBalance;
  }
  expect(balances).toEqual({
    '2027-03-31': 1358.37,
    // A payment of the day before.
    '2027-04-01': 1308.37,
    // Three purchases, and what was paid at once.
    '2027-04-02': 1476.61,
    '2027-04-05': 416.61,
    '2027-04-06': 406.61,
    // The payment that was scheduled already.
    '2027-04-07': 356.61,
  });
});
