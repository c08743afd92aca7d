import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { BankAccountRepository } from '../data/bankAccounts';
import { BankAccountFormController } from './BankAccountFormController';

const sandbox = startSandbox();
const path = '/api/ac/v1/bank-accounts';
const showError = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockReturnValue();
const typed = { name: 'Savings', routing: '011000138', accountNumber: '000456789', confirmAccountNumber: '000456789' };

const bannerTitles = () => controllerOf(AlertBannerManager).alerts.map(({ alertTitle }) => alertTitle);

beforeEach(async () => {
  showError.mockClear();
  await sandbox.signIn('ana_diaz');
});

it.each([
  ['payments', null, 'Savings', 'You added Savings ••••6789'],
  ['directDeposit', 'DD', '', 'You added ••••6789'],
] as const)('adds an account once for two taps, for %s', async (purpose, accountType, name, notice) => {
  const account = new BankAccountFormController(purpose);
  account.form.change({ ...typed, name });

  expect(await Promise.all([account.submit(), account.submit()])).toEqual([true, false]);

  const sent = (await sandbox.received(path)).filter(({ method }) => method === 'POST');
  expect(sent.map(({ body }) => body)).toEqual([{ ...typed, name, accountType, eventData: expect.anything() }]);
  expect(bannerTitles()).toEqual([notice]);
});

it('changes an account, whose number has to be typed again', async () => {
  const [rent] = (await controllerOf(BankAccountRepository).get()).getOrElse(() => []);
  const account = new BankAccountFormController('payments', rent);
  expect(account.form.values).toEqual({
    name: 'Rent',
    routing: '011000138',
    accountNumber: '',
    confirmAccountNumber: '',
  });

  account.form.change({ ...typed, name: 'Flat' });
  await account.submit();

  expect(await sandbox.received(`${path}/7102`)).toMatchObject([{ method: 'PUT', body: { name: 'Flat' } }]);
  expect(bannerTitles()).toEqual(['Excellent!']);
});

const mismatch = 'Known Account Number and Confirm Account Number do not match.';

it.each([
  ['payments', { name: '' }, {}],
  ['autopay', { name: ' ' }, { name: 'Please enter information and try again.' }],
  ['payments', { routing: '01100013' }, { routing: "Please enter your bank's nine-digit routing number." }],
  ['payments', { accountNumber: '' }, { accountNumber: expect.stringContaining('not a valid checking account') }],
  [
    'payments',
    { confirmAccountNumber: '' },
    { confirmAccountNumber: expect.stringContaining('have not confirmed your checking account number') },
  ],
  ['payments', { confirmAccountNumber: '000456798' }, { accountNumber: '', confirmAccountNumber: mismatch }],
] as const)('for %s it says what is wrong with %j', async (purpose, change, errors) => {
  const account = new BankAccountFormController(purpose);
  account.form.change({ ...typed, ...change });

  expect(await account.submit()).toBe(Object.keys(errors).length === 0);
  expect(account.form.errors).toEqual(errors);
});

it('tells what the bank has against the numbers, and keeps them', async () => {
  const account = new BankAccountFormController('payments');
  account.form.change({ ...typed, routing: '000000000' });

  expect(await account.submit()).toBe(false);

  expect(showError.mock.calls).toEqual([[expect.any(String), 'Alert']]);
  expect(account.form.values.accountNumber).toBe(typed.accountNumber);
  expect(bannerTitles()).toEqual([]);
});
