import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { FormField } from '@/components/fields/FormField';
import { ExpandableSelector } from '@/components/selectors/selectorFamily';
import { commonTexts } from '@/content/tables/commonTexts';
import type { AccountAddress } from '@/core/models/SharedData';
import { acceptTyped } from '@/core/util/input/acceptTyped';
import { maskedInputFormatter } from '@/core/util/input/maskedInputFormatter';
import { AppText } from '@/design-system/text/AppText';
import { ProfileForm } from '../components/ProfileForm';
import { ProfilePage } from '../components/ProfilePage';
import { EditAddressController } from '../controllers/EditAddressController';
import { countryOf } from '../texts/countries';
import { editAddressTexts as texts } from '../texts/editAddressTexts';

export const EditAddressPage = observer(function EditAddressPage() {
  useTrackedPage('Edit Address', { loggedIn: true });
  return <ProfilePage title={texts.title}>{account => <AddressForm stored={account.address} />}</ProfilePage>;
});

const AddressForm = observer(function AddressForm({ stored }: { stored: AccountAddress }) {
  const [address] = useState(() => new EditAddressController(stored));
  const { form } = address;
  const { values, errors, change } = form;
  const { name, texts: countryTexts, keyboard, zipMask, zipCharacters } = countryOf(values.country);
  return (
    <ProfileForm
      form={form}
      texts={texts}
      testIDs={['editAddressSaveButton', 'editAddressCancelButton']}
      onSubmit={() => address.submit()}
    >
      <AppText>{texts.description}</AppText>
      <ExpandableSelector
        label={texts.country}
        aria-label={texts.countryAccessibility}
        items={address.countries}
        value={values.country}
        testID="editAddressCountryDropdownList"
        onChange={country => address.changeCountry(country)}
      />
      <FormField
        form={form}
        name="addressLine1"
        label={texts.addressLine1}
        aria-label={texts.addressLine1Accessibility}
        testID="editAddressLine1"
        inputTestID="profileAddressLine1Input"
        autoCapitalize="words"
        formatters={lineFormatters}
      />
      <FormField
        form={form}
        name="addressLine2"
        label={texts.addressLine2}
        aria-label={`${commonTexts.optionalFieldAccessibilityText} ${texts.addressLine2Accessibility}`}
        testID="editAddressLine2"
        autoCapitalize="words"
        formatters={lineFormatters}
      />
      <FormField
        form={form}
        name="city"
        label={countryTexts.city}
        aria-label={countryTexts.cityAccessibility}
        testID="editAddressCity"
        autoCapitalize="words"
        formatters={cityFormatters}
      />
      <ExpandableSelector
        label={countryTexts.state}
        aria-label={countryTexts.stateAccessibility}
        hint={countryTexts.selectState}
        items={address.states}
        value={values.state}
        errorText={errors.state}
        testID={`editAddressState${name}`}
        onChange={state => change({ state })}
      />
      <FormField
        form={form}
        name="zip"
        label={countryTexts.zip}
        aria-label={countryTexts.zipAccessibility}
        testID="editAddressZipCode"
        keyboard={keyboard}
        formatters={[maskedInputFormatter(zipMask, zipCharacters)]}
      />
    </ProfileForm>
  );
});

const lineFormatters = [acceptTyped(/[a-z\d .#%&\-()/]/i)];
const cityFormatters = [acceptTyped(/[a-z\d ]/i)];
