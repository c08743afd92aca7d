import { waitFor } from '@testing-library/react-native';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import * as alertCards from '@/components/dialogs/showAlertCard';
import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { contentBoxOf, contentStore } from '@/content/contentStore';
import type { OptionItem } from '@/content/pageTexts';
import { SubCapabilityId } from '@/content/SubCapabilityId';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { router } from '@/navigation/Router';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { isEmailAddress } from '../data/emailAddress';
import { phoneFormatter } from '../data/phoneMask';
import { editNameTexts } from '../texts/editNameTexts';
import { EditAddressController } from './EditAddressController';
import { EditEmailController } from './EditEmailController';
import { EditNameController } from './EditNameController';
import { EditPhoneNumbersController } from './EditPhoneNumbersController';
import { EmailConfirmationController } from './EmailConfirmationController';
import { offeredSuffixes } from './offeredOptions';
import { PhoneConfirmationController } from './PhoneConfirmationController';

const sandbox = startSandbox();
const path = '/api/ac/v1/profile';
const accountPath = '/api/ac/v1/account/shared-data';
const showError = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockReturnValue();
const showNotice = jest.spyOn(dialogs, 'showAppErrorDialog').mockReturnValue();
let account: SharedData;

/** The bank's next answers about the account have these changes. */
const changeElsewhere = (changes: Partial<SharedData>, times?: number) =>
  sandbox.answer({ path: accountPath, body: { ...account, ...changes }, times });
const unconfirmed = () => ({ accountSettings: { ...account.accountSettings, isMobilePhoneConfirmed: false } });

const sentTo = async (address: string) => (await sandbox.received(`${path}/${address}`)).map(({ body }) => body);

beforeEach(async () => {
  jest.clearAllMocks();
  await sandbox.signIn('jane_roe');
  await startWithEmptyPages(
    '/settings/profile',
    '/settings/profile/edit-name/success',
    '/settings/profile/edit-email/confirmation',
    '/settings/profile/edit-phone-number/confirmation',
  );
  account = (await controllerOf(SharedDataRepository).get()).getOrElse(() => SharedData.empty);
});

it('sends a change once for those who tap on until the next page is there', async () => {
  const name = new EditNameController(account);
  name.form.change({ firstName: 'Janet', reason: 'Misspelling' });
  const email = new EditEmailController();
  email.form.change({ email: 'janet@mail.example', emailAgain: 'janet@mail.example' });
  const phones = new EditPhoneNumbersController(account);
  phones.form.change({ MOBILE: '207-555-0199' });

  void name.submit();
  await waitFor(() => expect(router.location).toBe('/settings/profile/edit-name/success'));
  void name.submit();
  for (const edit of [email, phones, email, phones]) await edit.submit(false);

  for (const address of ['contact/name', 'contact/emailwithconfirmation', 'phonewithconfirmation'])
    expect(await sentTo(address)).toHaveLength(1);
});

it('leaves of a name what was not changed as the bank has it', async () => {
  const name = new EditNameController({ ...account, lastName: "O'Brien", suffix: 'III' });
  name.form.change({ firstName: ' Janet ', reason: 'Misspelling' });

  void name.submit();

  const sent = { firstName: 'Janet', middleInitial: 'M', lastName: "O'Brien", suffix: 'III' };
  await waitFor(async () =>
    expect(await sentTo('contact/name')).toEqual([
      { name: sent, reasonForChange: 'Misspelling', eventData: expect.anything() },
    ]),
  );
});

const nameDoubt = [[editNameTexts.outcomeUnknown, 'Alert']];

it.each([
  [
    'has it',
    { body: { firstName: 'JANET', middleInitial: 'M', lastName: 'ROE' } },
    '/settings/profile/edit-name/success',
    [],
  ],
  ['may have it', { body: { firstName: 'JANE' } }, '/settings/profile', nameDoubt],
  ['cannot be asked', { status: 0 }, '/settings/profile', nameDoubt],
])('after a lost answer looks whether the bank %s, and orders no second card', async (_what, answer, page, told) => {
  await sandbox.answer({ path: `${path}/contact/name`, status: 0 }, { path: accountPath, ...answer });
  const name = new EditNameController(account);
  name.form.change({ firstName: 'Janet', reason: 'Misspelling' });
  void name.submit();

  await waitFor(() => expect([router.location, showError.mock.calls]).toEqual([page, told]));
  expect(await sentTo('contact/name')).toHaveLength(1);
  // Only the name is in doubt.
  expect(controllerOf(SharedDataRepository).value).toBeDefined();
});

it('leaves an address where it is, also in a state that is not listed', async () => {
  const stored = { addressLine1: '5 M ST', addressLine2: 'null', city: 'WASHINGTON', state: 'DC', zip: '20001-1234' };
  const address = new EditAddressController({ ...stored, country: 'US' });
  expect(address.states.at(-1)).toEqual({ value: 'DC', label: 'DC' });

  address.form.change({ addressLine1: '7 M St' });
  await address.submit();

  const sent = {
    addressLine1: '7 M St',
    addressLine2: '',
    city: 'Washington',
    state: 'DC',
    zip: '20001',
    country: 'US',
  };
  expect(await sentTo('contact/address')).toEqual([{ ...sent, eventData: expect.anything() }]);
});

it.each([
  ['IN', '560001'],
  ['GB', 'SW1A 1AA'],
  ['AE', ''],
])('leaves the postal code of %s as the bank has it: %j', async (country, zip) => {
  const address = new EditAddressController({ ...account.address, country, zip });
  address.form.change({ addressLine1: '7 Church St' });
  await address.submit();
  expect(await sentTo('contact/address')).toMatchObject([{ addressLine1: '7 Church St', country, zip }]);
});

it('takes a new address without an answer as saved when the bank has it, and keeps it typed when not', async () => {
  const edit = new EditAddressController(account.address);
  edit.form.change({ addressLine1: '7 McKay St', city: 'South Portland', zip: '04106' });
  const lost = { path: `${path}/contact/address`, status: 0, times: 1 };
  await sandbox.answer(lost);
  await edit.submit();
  expect(showError).toHaveBeenCalledTimes(1);
  expect(edit.form.values.city).toBe('South Portland');

  const address = { ...account.address, addressLine1: '7 MCKAY ST', city: 'SOUTH PORTLAND', zip: '04106' };
  await sandbox.answer(lost, { path: accountPath, body: { ...account, address } });
  await edit.submit();
  expect(showError).toHaveBeenCalledTimes(1);
  expect(controllerOf(AlertBannerManager).alerts).toMatchObject([{ content: 'We saved your address changes' }]);
});

const showOptions = (page: SubCapabilityId, id: string, list: object[]) => {
  contentBoxOf(page).set(SubCapabilityId[page], { data: { screenByPath: { item: { dropdown: [{ id, list }] } } } });
  contentStore.reloadPage(page);
};

it('sends no words of the editors as a country, state or suffix', () => {
  const hint = 'Pick one';
  showOptions('editYourProfileAddressPage', 'united-states-dropdown-list', [
    { name: hint },
    { name: 'Iowa', value: 'IA' },
  ]);
  showOptions('editYourProfileNamePage', 'profile-name-select-suffix-dropdown-list', [
    { name: hint, value: hint },
    { name: 'Jr.' },
  ]);

  const values = (options: readonly OptionItem[]) => options.map(({ value }) => value);
  const edit = new EditAddressController(account.address);
  expect(values(edit.states)).toEqual(['', 'IA', 'ME']);
  const showCountries = (...list: object[]) => showOptions('editYourProfileAddressPage', 'country-dropdown-list', list);
  showCountries({ name: hint }, { name: 'USA', value: 'US' });
  expect(values(edit.countries)).toEqual(['US']);
  showCountries({ name: 'USA' }, { name: 'Canada' });
  expect(values(edit.countries)).toEqual(['US', 'CA']);
  expect(values(offeredSuffixes('III'))).toEqual(['', 'Jr.', 'III']);
});

it.each([
  { values: ['', 'I', 'II', 'JUNIOR', 'SENIOR'], sent: ['', 'I', 'II', 'Jr.', 'Sr.'] },
  { values: ['', 'JR', 'SR', 'II', 'III'], sent: ['', 'Jr.', 'Sr.', 'II', 'III'] },
])('sends a suffix as the bank knows it, however the editors name and spell it: $values', ({ values, sent }) => {
  const list = values.map(value => ({ name: `Suffix ${value}`, value }));
  showOptions('editYourProfileNamePage', 'profile-name-select-suffix-dropdown-list', list);

  expect(offeredSuffixes('Jr.').map(({ value }) => value)).toEqual(sent);
});

it('begins anew for an address in another country, which has rules of its own', async () => {
  const address = new EditAddressController(account.address);
  address.changeCountry('CA');
  expect(address.form.values).toMatchObject({ addressLine1: '', city: '', state: '', zip: '', country: 'CA' });

  await address.submit();
  expect(address.form.errors).toMatchObject({
    state: 'Please select your Province',
    zip: 'Please enter your postal code',
  });

  address.form.change({ addressLine1: '1 King St', city: 'Ottawa', state: 'ON', zip: 'K1A 0B' });
  await address.submit();
  expect(address.form.errors).toEqual({ zip: 'Please enter valid postal code' });

  address.form.change({ zip: 'K1A 0B1' });
  await address.submit();
  expect(await sentTo('contact/address')).toMatchObject([{ country: 'CA', zip: 'K1a0b1' }]);
});

const tooShort = 'Please enter your 10-digit phone number.';
const invalid = 'Please enter a valid phone number.';
const repeated = 'The same phone number cannot be used more than once.';

it.each([
  [{ MOBILE: '' }, { MOBILE: 'Mobile phone number is required.' }],
  [{ WORK: '312-55' }, { WORK: tooShort }],
  [{ MOBILE: '555-123-4567' }, { MOBILE: invalid }],
  [{ HOME: '012-345-6789' }, { HOME: invalid }],
  [{ HOME: '777-777-7777' }, { HOME: invalid }],
  [{ OTHER: '207-555-0142' }, { MOBILE: repeated, OTHER: repeated }],
  [{ HOME: '+49 30 123456' }, { HOME: invalid }],
  [{ WORK: '312 555 0188 ext. 42' }, { WORK: invalid }],
])('refuses the phone numbers %j', async (change, errors) => {
  const numbers = new EditPhoneNumbersController(account);
  numbers.form.change({ MOBILE: '207-555-0142', ...change });

  await numbers.submit(false);

  expect(numbers.form.errors).toEqual(errors);
});

const foreign = '+49 1511 2345678';

it('brings no old number back that was changed elsewhere, and shows the new one before anything is sent', async () => {
  const numbers = new EditPhoneNumbersController(account);
  numbers.form.change({ WORK: '312-555-0188' });
  await sandbox.answer({ path: accountPath, status: 0, times: 1 });
  await numbers.look();
  await changeElsewhere({ phones: [{ type: 'MOBILE', number: '2075550199' }] });

  // The page scrolls there.
  expect(await numbers.submit(false)).toBe('MOBILE');
  expect(numbers.form.values).toMatchObject({ MOBILE: '207-555-0199', WORK: '312-555-0188' });
  expect(await sentTo('phonewithconfirmation')).toEqual([]);

  await numbers.submit(false);
  const number = (phone3: string) => expect.objectContaining({ phone3 });
  const phoneList = expect.arrayContaining([number('0199'), number('0188')]);
  expect(await sentTo('phonewithconfirmation')).toMatchObject([{ phoneList }]);
});

it('asks again for a refused number that nobody has typed: the bank may have another one', async () => {
  const numbers = new EditPhoneNumbersController({ ...account, phones: [{ type: 'MOBILE', number: foreign }] });
  await sandbox.answer({ path: accountPath, status: 0, times: 1 });
  await numbers.look();

  await numbers.submit(false);

  await waitFor(() => expect(numbers.form.values.MOBILE).toBe('207-555-1234'));
  expect(numbers.form.errors).toEqual({});
});

it('sends the old mobile number when it is typed again after the bank has taken another one unnoticed', async () => {
  const numbers = new EditPhoneNumbersController(account);
  const { MOBILE } = numbers.form.values;
  numbers.form.change({ MOBILE: '207-555-0199' });
  await sandbox.answer({ path: `${path}/phonewithconfirmation`, status: 504, times: 1 });
  await numbers.submit(false);
  await changeElsewhere({ phones: [{ type: 'MOBILE', number: '2075550199' }] });
  await controllerOf(SharedDataRepository).load();

  numbers.form.change({ MOBILE });
  await numbers.submit(false);

  expect(await sentTo('phonewithconfirmation')).toHaveLength(2);
  expect(numbers.form.values.MOBILE).toBe(MOBILE);
});

it.each([
  ['the first key', { text: `${foreign}3`, caret: 17 }, '3'],
  ['a number in its place', { text: '1 312 555 0188', caret: 14 }, '312-555-0188'],
  ['a deletion', { text: foreign.slice(4), caret: 0 }, ''],
  ['another such number in its place', { text: '+49 30 12345678', caret: 15 }, ''],
])('leaves nothing of the phone number of another country after %s', (_edit, after, text) =>
  expect(phoneFormatter({ text: foreign, caret: 16 }, after).text).toBe(text),
);

it('takes a pasted phone number whole when it begins like the one in its place', () => {
  const [before, after] = ['312 555 0188 ext. 42', '312-555-0199'].map(text => ({ text, caret: text.length }));
  expect(phoneFormatter(before, after).text).toBe('312-555-0199');
});

it('loses no digit of a phone number, and says which of them the bank refuses', async () => {
  const phones = [
    { type: 'Mobile', number: '13125550123' },
    { type: 'WORK', number: '(312) 555-0188' },
  ];
  await changeElsewhere({ phones, ...unconfirmed() });
  const numbers = new EditPhoneNumbersController({ ...account, phones });
  const invalidParams = [{ name: 'WORK', message: 'Phone Number Is Not Valid: Call {{clientCsPhone}}' }];
  await sandbox.answer({ path: `${path}/phonewithconfirmation`, status: 400, body: { meta: { invalidParams } } });

  await numbers.submit(false);

  const none = { phone1: '', phone2: '', phone3: '' };
  const phoneList = [
    { type: 'MOBILE', phone1: '312', phone2: '555', phone3: '0123' },
    { type: 'HOME', ...none },
    { type: 'WORK', phone1: '312', phone2: '555', phone3: '0188' },
    { type: 'OTHER', ...none },
  ];
  expect(await sentTo('phonewithconfirmation')).toEqual([{ phoneList, eventData: expect.anything() }]);
  expect(showError.mock.calls).toEqual([['Work phone number is not valid: call {{clientCsPhone}}.', 'Alert']]);
});

it('sends unchanged phone numbers only for the code, while the mobile one is not confirmed', async () => {
  await new EditPhoneNumbersController(account).submit(false);
  expect(controllerOf(AlertBannerManager).alerts).toMatchObject([{ content: 'No changes were made.' }]);
  expect(await sentTo('phonewithconfirmation')).toEqual([]);

  await changeElsewhere(unconfirmed(), 1);
  await new EditPhoneNumbersController(account).submit(false);
  expect(await sentTo('phonewithconfirmation')).toHaveLength(1);

  const confirmation = new PhoneConfirmationController();
  confirmation.form.change({ code: '123456' });
  await confirmation.confirm(false);
  await new EditPhoneNumbersController(account).submit(false);
  expect(await sentTo('phonewithconfirmation')).toHaveLength(1);
});

it('promises no code for an unchanged number when no answer came', async () => {
  await changeElsewhere(unconfirmed());
  await sandbox.answer({ path: `${path}/phonewithconfirmation`, status: 0 });
  await new EditPhoneNumbersController(account).submit(false);
  expect(showError).toHaveBeenCalledTimes(1);
});

it('sends the old e-mail address when the bank has taken another one unnoticed', async () => {
  await sandbox.answer({ path: accountPath, body: { ...account, email: 'janet@mail.example' } });
  const edit = new EditEmailController();
  edit.form.change({ email: account.email, emailAgain: account.email });

  await edit.submit(false);

  expect(await sentTo('contact/emailwithconfirmation')).toMatchObject([{ email: account.email }]);
});

it('asks before a typed address gets lost that could not be sent after the bank was asked', async () => {
  await sandbox.answer(
    { path: accountPath, body: { ...account, email: 'janet@mail.example' } },
    { path: `${path}/contact/emailwithconfirmation`, status: 500 },
  );
  const edit = new EditEmailController();
  edit.form.change({ email: account.email, emailAgain: account.email });
  await edit.submit(false);
  expect(showError).toHaveBeenCalledTimes(1);
  expect(edit.form.hasChanges).toBe(true);
});

it('sends the old e-mail address while the bank may still take another one', async () => {
  await sandbox.answer({ path: `${path}/contact/emailwithconfirmation`, status: 0, times: 1 });
  const edit = new EditEmailController();
  for (const email of ['janet@mail.example', account.email]) {
    edit.form.change({ email, emailAgain: email });
    await edit.submit(false);
  }

  expect(await sentTo('contact/emailwithconfirmation')).toMatchObject([
    { email: 'janet@mail.example' },
    { email: account.email },
  ]);
});

it('leads on with a new e-mail address that the bank has taken unnoticed', async () => {
  await sandbox.answer({ path: `${path}/contact/emailwithconfirmation`, status: 504, times: 1 });
  const edit = new EditEmailController();
  edit.form.change({ email: 'janet@mail.example', emailAgain: 'janet@mail.example' });
  await edit.submit(false);

  await sandbox.answer({ path: accountPath, body: { ...account, email: 'janet@mail.example' } });
  await controllerOf(SharedDataRepository).load();
  await edit.submit(false);

  await waitFor(() => expect(router.location).toBe('/settings/profile/edit-email/confirmation'));
});

it('calls a code wrong only when the bank does', async () => {
  const confirmation = new PhoneConfirmationController();
  confirmation.form.change({ code: '111111' });
  await confirmation.confirm(false);
  expect(confirmation.form.errors.code).toContain('You entered an invalid code.');
  expect(showError).not.toHaveBeenCalled();

  confirmation.form.change({ code: '123456' });
  await sandbox.answer({ path: `${path}/confirm-phone`, status: 500 });
  await confirmation.confirm(false);
  expect(confirmation.form.errors).toEqual({});
  expect(showError).toHaveBeenCalledTimes(1);
});

it.each([
  ['', '', { email: 'Please enter a valid email address.', emailAgain: 'Please re-enter your email address.' }],
  ['jane@mail', 'jane@mail', { email: 'Please enter a valid email address.' }],
  ['jane@mail.example', 'Jane@mail.example', { emailAgain: 'Email address does not match.' }],
])('refuses the e-mail addresses %j and %j', async (email, emailAgain, errors) => {
  const edit = new EditEmailController();
  edit.form.change({ email, emailAgain });

  await edit.submit(false);

  expect(edit.form.errors).toEqual(errors);
});

it.each([
  ['jane.roe+card@mail.harbor-home.example', true],
  ['jane@[10.20.30.40]', true],
  ['"jane roe"@mail.example', true],
  ['jane..roe@mail.example', false],
  ['jane@mail.e', false],
  ['jane@mail.example, omar@mail.example', false],
])('%s is an e-mail address: %s', (text, isOne) => expect(isEmailAddress(text)).toBe(isOne));

it('says that a link could not be sent, or a confirmation not be checked', async () => {
  const confirmation = new EmailConfirmationController(account.email);
  await sandbox.answer({ path: `${path}/generate-email-or-phone-token`, status: 500 });
  await confirmation.sendLink();
  await sandbox.answer({ path: `${path}/confirm-email`, status: 0 });
  await confirmation.confirm(true);

  expect(showError).toHaveBeenCalledTimes(2);
  expect(router.location).toBe('/settings/profile');
});

it.each([
  ['C', true],
  ['P', false],
])(
  'takes the bank at its word that an address is confirmed or not, also in an error: %s',
  async (word, isConfirmed) => {
    const askAgain = jest.spyOn(alertCards, 'showAlertCard').mockResolvedValue('close');
    controllerOf(SharedDataRepository).updateSettings({ isEmailConfirmed: false });
    await sandbox.answer({ path: `${path}/confirm-email`, status: 400, body: { emailConfirmationStatus: word } });

    await new EmailConfirmationController(account.email).confirm(true);

    expect(controllerOf(SharedDataRepository).value?.accountSettings.isEmailConfirmed).toBe(isConfirmed);
    expect(askAgain).toHaveBeenCalledTimes(isConfirmed ? 0 : 1);
    expect(showError).not.toHaveBeenCalled();
  },
);

it('sends nothing while the account moves to another card', async () => {
  const accountSettings = { ...account.accountSettings, isProductTradeInProgress: true };
  controllerOf(SharedDataRepository).update({ accountSettings });

  await new EditAddressController(account.address).submit();

  expect(showNotice).toHaveBeenCalledWith(expect.any(String), { title: 'Your card upgrade is still in progress' });
  expect(await sentTo('contact/address')).toEqual([]);
});
