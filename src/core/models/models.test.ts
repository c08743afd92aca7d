import { sameValue } from '../records/json';
import { AccountSettings } from './AccountSettings';
import { AccountSummaryModel } from './AccountSummaryModel';
import { ClientCapabilities } from './ClientCapabilities';
import { PaymentAccountSettings } from './PaymentAccountSettings';
import { SharedData } from './SharedData';

const models = [AccountSettings, AccountSummaryModel, ClientCapabilities, PaymentAccountSettings, SharedData];

it.each(models.map(model => [model.typeName, model] as const))('%s reads whatever the bank sends', (_name, model) => {
  const random = randomNumbers(7);
  const keys = Object.keys(model.encode(model.empty as never));

  for (let round = 0; round < 300; round += 1) {
    const json = Object.fromEntries(keys.map(key => [key, randomJson(random, keys)]));
    const decoded = model.decode(json);

    expect(() => model.encode(decoded as never)).not.toThrow();
    expect(Object.values(decoded)).not.toContain(undefined);
    expect(sameValue(model.decode(json), decoded)).toBe(true);
  }
  for (const json of [null, 'text', 5, [1]]) expect(model.decode(json)).toEqual(model.empty);
});

it('tells a balance or a date that is missing from one that is zero', () => {
  const { payment, autopay, credit } = AccountSummaryModel.decode({
    payment: { outstandingBalance: 0, lastStatementBalance: '1,234.50', minimumDueAmount: 35.1, nextCycleDate: '0' },
    autopay: { nextDueDate: '2024-06-15T00:00:00' },
    credit: null,
  });

  expect(payment).toMatchObject({ outstandingBalance: 0, lastStatementBalance: null, minimumDueAmount: 3510 });
  expect(payment).toMatchObject({ paymentDueDate: null, hasNoDueDate: false, nextCycleDate: null });
  expect(autopay.nextDueDate).toBe('2024-06-15');
  expect(credit.availableCredit).toBeNull();
});

it.each([
  ['2024-05-01', { paymentDueDate: '2024-05-01', hasNoDueDate: false }],
  [20240501, { paymentDueDate: '2024-05-01', hasNoDueDate: false }],
  ['NA', { paymentDueDate: null, hasNoDueDate: true }],
  ['1999-01-01', { paymentDueDate: null, hasNoDueDate: true }],
])('reads the due date %j', (paymentDueDate, expected) => {
  expect(AccountSummaryModel.decode({ payment: { paymentDueDate } }).payment).toMatchObject(expected);
});

it('reads who the cardholder is and when they were here last', () => {
  const shared = SharedData.decode({
    firstName: 'Jane',
    lastLoginDate: '2024-03-05T14:07:09.123456Z',
    phones: { home: { type: 'HOME', number: '5550101234' } },
    promoPlans: [{ balanceForwardAmount: 120.5, expirationDate: 'soon' }],
    accountSettings: { isAutoPayEnrolled: 'true', isPaperlessOnForAccount: true, 'card-image': 'L', logo: '12' },
  });

  expect(shared.lastLoginDate).toEqual(new Date(Date.UTC(2024, 2, 5, 14, 7, 9)));
  expect(shared.phones).toEqual([{ type: 'HOME', number: '5550101234' }]);
  expect(shared.promoPlans[0]).toMatchObject({ balanceForwardAmount: 12050, expirationDate: null });
  expect(shared.accountSettings).toMatchObject({
    isAutoPayEnrolled: false,
    isPaperlessOnForAccount: true,
    cardImage: 'L',
    logo: 12,
    displayBalanceTransferInd: -1,
  });
});

it('takes a moment without a zone for the phone’s own time', () => {
  const login = (lastLoginDate: string) => SharedData.decode({ lastLoginDate }).lastLoginDate;

  expect(login('2024-03-05 14:07:09.000')).toEqual(new Date(2024, 2, 5, 14, 7, 9));
  expect(login('2024-03-05')).toEqual(new Date(2024, 2, 5));
  expect(login('03/05/2024')).toBeNull();
});

function randomJson(random: () => number, keys: string[], depth = 0): unknown {
  const pick = <T>(items: T[]) => items[Math.floor(random() * items.length)];
  const inner = () => randomJson(random, keys, depth + 1);
  const values = [null, true, false, 0, -7.9, 1e300, '', 'true', '12', '1e400', '2024-02-30', '#1C81', '\ud800', 'NA'];
  const kinds = depth < 3 ? 4 : 2;
  if (random() * kinds < 2) return pick<unknown>(values);
  if (random() < 0.5) return [inner(), inner()];
  return { [pick(keys)]: inner(), [pick(['__proto__', 'constructor', 'toString', 'type'])]: inner() };
}

/** The same numbers in each run, so that a failure can be repeated. */
function randomNumbers(seed: number) {
  let state = seed;
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}
