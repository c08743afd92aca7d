import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { FormField } from '@/components/fields/FormField';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import { ExpandableSelector } from '@/components/selectors/selectorFamily';
import { commonTexts } from '@/content/tables/commonTexts';
import type { SharedData } from '@/core/models/SharedData';
import { acceptTyped } from '@/core/util/input/acceptTyped';
import { AppText } from '@/design-system/text/AppText';
import { ProfileForm } from '../components/ProfileForm';
import { ProfilePage } from '../components/ProfilePage';
import { EditNameController } from '../controllers/EditNameController';
import { offeredSuffixes } from '../controllers/offeredOptions';
import { formatAddress, spokenAddress } from '../data/address';
import { nameChangeReasons, editNameTexts as texts } from '../texts/editNameTexts';

export const EditNamePage = observer(function EditNamePage() {
  useTrackedPage('Edit Name', { loggedIn: true });
  return <ProfilePage title={texts.title}>{account => <NameForm account={account} />}</ProfilePage>;
});

const NameForm = observer(function NameForm({ account }: { account: SharedData }) {
  const [name] = useState(() => new EditNameController(account));
  const { form } = name;
  const { values, errors, change } = form;
  const optional = commonTexts.optionalFieldAccessibilityText;
  return (
    <ProfileForm
      form={form}
      texts={texts}
      testIDs={['editNameUpdateUserNameCTA', 'editNameUpdateNameCancelTextButton']}
      onSubmit={() => name.submit()}
    >
      <View>
        <AppText token="bodyText2">{texts.disclaimer}</AppText>
        <OptionalReplayMask mask>
          <AppText token="bodyText2" weight={700} aria-label={spokenAddress(account.address)}>
            {formatAddress(account.address)}
          </AppText>
        </OptionalReplayMask>
      </View>
      <FormField
        form={form}
        name="firstName"
        label={texts.firstName}
        aria-label={texts.firstNameAccessibility}
        testID="editNameFirstNameField"
        autoCapitalize="words"
        formatters={nameFormatters}
      />
      <FormField
        form={form}
        name="middleInitial"
        label={texts.middleInitial}
        aria-label={`${optional} ${texts.middleInitialAccessibility}`}
        autoCapitalize="words"
        formatters={initialFormatters}
      />
      <FormField
        form={form}
        name="lastName"
        label={texts.lastName}
        aria-label={texts.lastNameAccessibility}
        testID="editNameLastNameField"
        autoCapitalize="words"
        formatters={nameFormatters}
      />
      <ExpandableSelector
        label={texts.suffix}
        aria-label={`${optional} ${texts.selectSuffixAccessibility}`}
        hint={texts.selectSuffix}
        items={offeredSuffixes(account.suffix)}
        value={values.suffix || undefined}
        onChange={suffix => change({ suffix })}
      />
      <ExpandableSelector
        label={texts.reason}
        aria-label={texts.reasonAccessibility}
        hint={texts.selectReason}
        items={Object.values(nameChangeReasons).map(reason => ({ value: reason, label: reason }))}
        value={values.reason}
        errorText={errors.reason}
        testID="editNameChangeReasonDropdown"
        onChange={reason => change({ reason })}
      />
    </ProfileForm>
  );
});

const nameFormatters = [acceptTyped(/[a-z]/i, 15)];
const initialFormatters = [acceptTyped(/[a-z]/i, 1)];
