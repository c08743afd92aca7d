import { waitFor } from '@testing-library/react-native';
import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { EditAddressController } from './EditAddressController';
import { EditNameController } from './EditNameController';

const sandbox = startSandbox();
const path = '/api/ac/v1/profile';
const showNotice = jest.spyOn(dialogs, 'showAppErrorDialog').mockReturnValue();
let account: SharedData;

const sentTo = async (address: string) => (await sandbox.received(`${path}/${address}`)).map(({ body }) => body);

beforeEach(async () => {
  session.end();
  jest.clearAllMocks();
  await sandbox.signIn('jane_roe');
  await startWithEmptyPages('/settings/profile', '/settings/profile/edit-name/success');
  account = (await controllerOf(SharedDataRepository).get()).getOrElse(() => SharedData.empty);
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

it('sends nothing while the account moves to another card', async () => {
  const accountSettings = { ...account.accountSettings, isProductTradeInProgress: true };
  controllerOf(SharedDataRepository).update({ accountSettings });

  await new EditAddressController(account.address).submit();

  expect(showNotice).toHaveBeenCalledWith(expect.any(String), { title: 'Your card upgrade is still in progress' });
  expect(await sentTo('contact/address')).toEqual([]);
});
