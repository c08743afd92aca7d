import { parseJson } from './json';
import {
  calendarDate,
  cents,
  flag,
  integer,
  listOf,
  nested,
  optionalCents,
  optionalNested,
  record,
  text,
} from './record';

const Card = record('Card', { endingIn: text('accountEndingIn'), locked: flag('isLocked') });
const Account = record('Account', {
  id: text(),
  balance: cents('currentBalance'),
  dueDate: calendarDate(),
  cycles: integer(),
  main: nested(Card, 'mainCard'),
  spare: optionalNested(Card),
  cards: listOf(Card),
  deviceData: text(),
});
const Balance = record('Balance', { amount: optionalCents() });

it('reads what the bank sends and writes it back under the same keys', () => {
  const json = {
    id: '9007199254740993001',
    currentBalance: 19.99,
    dueDate: '2024-05-01',
    cycles: 3,
    mainCard: { accountEndingIn: '4821', isLocked: true },
    spare: null,
    cards: [{ accountEndingIn: '1177', isLocked: false }],
    deviceData: 'abc',
  };
  const account = Account.decode(json);

  expect(account).toMatchObject({ balance: 1999, dueDate: '2024-05-01', main: { endingIn: '4821', locked: true } });
  expect(Account.encode(account)).toEqual(json);
});

it.each([undefined, null, 5, 'text', [1], { mainCard: 7, cards: 'x', dueDate: '2023-02-29', currentBalance: {} }])(
  'gives defaults for %j',
  json => {
    expect(Account.decode(json)).toEqual(Account.empty);
  },
);

it('takes only JSON true for true and keeps every digit of an id', () => {
  const account = parseJson(
    '{"id": 9007199254740993001, "mainCard": {"isLocked": "true"}, "note": "1234567890123456789"}',
  );

  expect(Account.decode(account)).toMatchObject({ id: '9007199254740993001', main: { locked: false } });
  expect(account).toMatchObject({ note: '1234567890123456789' });
});

it('sees at once that an answer is cut off inside a long text', () => {
  const answer = `{"id": 9007199254740993001, "html": "${'<a href=\\"/x\\">'.repeat(20_000)}`;
  const startMs = performance.now();

  expect(() => parseJson(answer)).toThrow('Not JSON');
  expect(performance.now() - startMs).toBeLessThan(200);
});

it.each([
  [1.005, 101],
  ['1234.5', 123450],
  [-1.1e-13, 0],
  ['1,234.50', null],
  [1e300, null],
  [undefined, null],
])('reads the amount %j as %j cents', (amount, expected) => {
  expect(Balance.decode({ amount }).amount).toBe(expected);
});
