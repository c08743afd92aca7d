import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { BankAccountRepository, type BankAccountRequest } from './bankAccounts';

const sandbox = startSandbox();
const path = '/api/ac/v1/bank-accounts';

const typed: BankAccountRequest = {
  name: 'Savings',
  routing: '011000138',
  accountNumber: '000456789',
  confirmAccountNumber: '000456789',
  accountType: null,
};
const saved = { id: '7103', name: 'Savings', endingIn: '6789', routing: '011000138', lastUpdated: '2031-01-01' };
const checking = { id: '7101', name: 'Checking', endingIn: '2741', routing: '011000138', lastUpdated: '2026-01-01' };

/** Those of ana_diaz. */
async function openAccounts() {
  await sandbox.signIn('ana_diaz');
  const accounts = controllerOf(BankAccountRepository);
  await accounts.get();
  return accounts;
}
const namesIn = ({ value }: BankAccountRepository) => value?.map(({ name }) => name);

it('shows the accounts as they are after each change, without asking again', async () => {
  const accounts = await openAccounts();
  await accounts.addBankAccount(typed);
  expect(namesIn(accounts)).toEqual(['Savings', 'Rent', 'Checking']);

  const [added, rent] = accounts.value ?? [];
  await accounts.updateBankAccount(rent, { ...typed, name: 'Flat' });
  await accounts.deleteBankAccount(added);
  expect(namesIn(accounts)).toEqual(['Flat', 'Checking']);
  expect((await sandbox.received(path)).map(({ method }) => method)).toEqual(['GET', 'POST']);
});

it('asks again when the bank does not say what is there after a change', async () => {
  const accounts = await openAccounts();
  await sandbox.answer({ path, method: 'POST', body: { accountSettings: {} } });

  expect((await accounts.addBankAccount(typed)).value).toBe(true);
  expect(accounts.status).toBe('new');
});

it.each(['while people wonder', 'once the list has shown it'])(
  'adds no account again that the bank has taken after an unclear try: %s',
  async when => {
    const accounts = await openAccounts();
    await sandbox.answer({ path, method: 'POST', status: 0 });
    await accounts.addBankAccount(typed);
    await sandbox.answer({ path, method: 'GET', body: [checking, saved] });
    if (when.startsWith('once')) await accounts.load();

    expect((await accounts.addBankAccount(typed)).value).toBe(true);
    expect((await sandbox.received(path)).filter(({ method }) => method === 'POST')).toHaveLength(1);
  },
);

it('sends a corrected number after an unclear try, and nothing again while nobody can look', async () => {
  const accounts = await openAccounts();
  await sandbox.answer({ path, method: 'POST', status: 0, times: 1 });
  await accounts.addBankAccount(typed);
  await sandbox.answer({ path, method: 'GET', status: 503, times: 1 });
  expect((await accounts.addBankAccount(typed)).isRight()).toBe(false);
  await accounts.addBankAccount({ ...typed, accountNumber: '900456789' });

  const sent = (await sandbox.received(path)).filter(({ method }) => method === 'POST');
  expect(sent).toMatchObject([{ body: { accountNumber: '000456789' } }, { body: { accountNumber: '900456789' } }]);
});

/** The account that ana_diaz has already, typed once more. */
const typedChecking = { ...typed, accountNumber: '000122741', confirmAccountNumber: '000122741' };

it.each([
  ['was sent for payments', typed, null],
  ['pays already', typedChecking, 'DD'],
] as const)('sends an account for direct deposit after an unclear try when it %s', async (_what, request, type) => {
  const accounts = await openAccounts();
  await sandbox.answer({ path, method: 'POST', status: 0, times: 1 });
  await accounts.addBankAccount({ ...request, accountType: type });
  await sandbox.answer({ path, method: 'GET', body: [checking, saved] });

  expect((await accounts.addBankAccount({ ...request, accountType: 'DD' })).value).toBe(true);
  const sent = (await sandbox.received(path)).filter(({ method }) => method === 'POST');
  expect(sent).toMatchObject([{ body: { accountType: type } }, { body: { accountType: 'DD' } }]);
});

it('finds an account after a second unclear try, also when no list was known at the first', async () => {
  await sandbox.signIn('ana_diaz');
  const accounts = controllerOf(BankAccountRepository);
  await sandbox.answer({ path, method: 'POST', status: 0, times: 2 });
  await accounts.addBankAccount(typed);
  await sandbox.answer({ path, method: 'GET', body: [checking, saved] });
  await sandbox.answer({ path, method: 'GET', body: [checking], times: 1 });

  expect((await accounts.addBankAccount(typed)).value).toBe(true);
  expect((await sandbox.received(path)).filter(({ method }) => method === 'POST')).toHaveLength(2);
});

it('knows that an account which never left the phone was not added', async () => {
  const accounts = await openAccounts();
  await sandbox.answer({ path: '/__sandbox/native/ImpervaServiceApi.getToken', status: 500, body: {}, times: 1 });
  expect((await accounts.addBankAccount(typed)).value).toMatchObject({ isUnsent: true });

  await sandbox.answer({ path, method: 'GET', status: 503 });
  expect((await accounts.addBankAccount(typed)).value).toBe(true);
});

const [add, change, remove] = [
  (accounts: BankAccountRepository) => accounts.addBankAccount(typed),
  (accounts: BankAccountRepository) => accounts.updateBankAccount(accounts.value![1], { ...typed, name: 'Savings' }),
  (accounts: BankAccountRepository) => accounts.deleteBankAccount(accounts.value![1]),
];
const unknown = expect.stringContaining('We don’t know yet whether your payment source was');
const refused = expect.stringContaining("It's not you!");

it.each([
  { what: 'added', act: add, status: 500, list: [checking, saved], result: true },
  { what: 'added', act: add, status: 0, list: [checking], result: unknown },
  { what: 'added', act: add, status: 500, list: [checking], result: refused },
  { what: 'added', act: add, status: 400, list: [checking, saved], result: refused },
  { what: 'added', act: add, status: 500, list: undefined, result: unknown },
  { what: 'changed', act: change, status: 504, list: [{ ...saved, id: '7101' }], result: true },
  { what: 'changed', act: change, status: 504, list: [checking], result: unknown },
  { what: 'deleted', act: remove, status: 500, list: [saved], result: true },
  { what: 'deleted', act: remove, status: 0, list: [checking], result: unknown },
])('after a $status an account was $what if the list $list says so', async ({ what, act, status, list, result }) => {
  const accounts = await openAccounts();
  const changed = what === 'added' ? path : `${path}/7101`;
  const method = { added: 'POST', changed: 'PUT', deleted: 'DELETE' }[what];
  await sandbox.answer(
    { path: changed, method, status },
    { path, method: 'GET', ...(list ? { body: list } : { status: 500 }) },
  );

  const answer = await act(accounts);

  expect(
    answer.fold<unknown>(
      ({ message }) => message,
      isDone => isDone,
    ),
  ).toEqual(result);
  expect(accounts.isInDoubt).toBe(result === unknown);
});
