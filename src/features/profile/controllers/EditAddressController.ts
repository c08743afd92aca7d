import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { FormState } from '@/components/fields/FormState';
import { AccountAddress, type SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { capitalize } from '@/core/util/formatting/contacts';
import { applyMask } from '@/core/util/input/maskedInputFormatter';
import { router } from '@/navigation/Router';
import { changeAddress, isSameAddress, readableAddress } from '../data/address';
import { countryCodes, countryOf } from '../texts/countries';
import { editAddressTexts as texts } from '../texts/editAddressTexts';
import { nameSavedTexts } from '../texts/editNameTexts';
import { offeredOptions } from './offeredOptions';
import { sendContactChange, showProfileChange } from './profileChanges';

/** An address without a country is one of the United States. */
const hasZipRules = (country: string) => !country || countryCodes.includes(country);

export class EditAddressController {
  readonly form: FormState<AccountAddress>;
  private readonly stored: AccountAddress;

  constructor(address: AccountAddress) {
    const { country, zip, ...others } = readableAddress(address);
    const { zipMask, zipCharacters } = countryOf(country);
    this.stored = {
      ...others,
      country: country || 'US',
      // The form takes five digits of "04101-1234", and would do so with the code of any other country.
      zip: hasZipRules(country) ? applyMask(zipMask, zip, zipCharacters) : address.zip,
    };
    this.form = new FormState(this.stored);
  }

  get countries() {
    const coded = texts.countries.filter(({ value }) => value);
    // A list of names alone has them in the app's own order.
    const named = texts.countries
      .slice(0, countryCodes.length)
      .map((name, at) => ({ ...name, value: countryCodes[at] }));
    return offeredOptions(coded.length > 0 ? coded : named, this.stored.country);
  }

  get states() {
    const { country } = this.form.values;
    return offeredOptions(countryOf(country).texts.states, country === this.stored.country ? this.stored.state : '');
  }

  /** What is typed for one country says nothing about another. */
  changeCountry(country: string) {
    if (country !== this.form.values.country) this.form.change({ ...AccountAddress.empty, country });
  }

  async submit() {
    const { addressLine1, addressLine2, city, zip, ...chosen } = this.form.values;
    const { texts: countryTexts, zipMask } = countryOf(chosen.country);
    const isZipKept = !hasZipRules(chosen.country) && zip === this.stored.zip;
    const address = {
      ...chosen,
      addressLine1: addressLine1.trim(),
      addressLine2: addressLine2.trim(),
      city: city.trim(),
      // "K1a0b1", as the bank wants it.
      zip: isZipKept ? zip : capitalize(zip.replace(' ', '')),
    };
    const zipError = zip.length === zipMask.length ? undefined : countryTexts.zipError;
    const isFine = this.form.accept({
      addressLine1: address.addressLine1 ? undefined : texts.addressError,
      city: address.city ? undefined : texts.cityError,
      state: address.state ? undefined : countryTexts.stateError,
      zip: isZipKept ? undefined : zip ? zipError : countryTexts.zipEmptyError,
    });
    if (!isFine) return;
    const isShown = (account: SharedData) => isSameAddress(account.address, address);
    if (!(await sendContactChange(this.form, 'Edit Address', () => changeAddress(address), isShown))) return;

    showProfileChange('Edit Address', { address });
    router.pop();
    controllerOf(AlertBannerManager).addAlert({ alertTitle: nameSavedTexts.success, content: texts.saved });
  }
}
