import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { DateField } from '@/components/fields/DateField';
import { EditBox, type EditBoxProps } from '@/components/fields/EditBox';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { ExpandableSelector } from '@/components/selectors/selectorFamily';
import { acceptTyped } from '@/core/util/input/acceptTyped';
import { AppText } from '@/design-system/text/AppText';
import { ProfileForm } from '@/features/profile/components/ProfileForm';
import { router } from '@/navigation/Router';
import { BuyersLearnMore } from '../components/BuyersLearnMore';
import { AddAuthorizedBuyerController } from '../controllers/AddAuthorizedBuyerController';
import { relationships, suffixes, addBuyerTexts as texts } from '../texts/authorizedBuyerTexts';

/** Asks for whom the bank is to make another card of the account. */
export const AddAuthorizedBuyerPage = observer(function AddAuthorizedBuyerPage() {
  const [buyer] = useState(() => new AddAuthorizedBuyerController());
  const { form, submit } = buyer;
  const { values, errors, change } = form;
  useTrackedPage('Authorized Buyers', { loggedIn: true });
  return (
    <SettingsBackgroundPage title={texts.title} onBack={() => router.pop()}>
      <AppText>{texts.description}</AppText>
      <BuyersLearnMore />
      <ProfileForm
        form={form}
        texts={{
          submit: texts.continue,
          submitAccessibility: texts.continueAccessibility,
          cancel: texts.cancel,
          cancelAccessibility: texts.cancel,
        }}
        testIDs={['authBuyerContinue', 'authBuyerCancel']}
        onSubmit={submit}
      >
        <AppText role="heading" token="subtitle2">
          {texts.personalInformation}
        </AppText>
        <NameField buyer={buyer} name="firstName" maxLength={15} inputTestID="authBuyerFirstName" />
        <NameField buyer={buyer} name="middleInitial" maxLength={1} inputTestID="authBuyerMiddleName" />
        <NameField buyer={buyer} name="lastName" maxLength={20} inputTestID="authBuyerLastName" />
        <ExpandableSelector
          label={texts.suffix}
          aria-label={texts.chooseSuffixAccessibility}
          hint={texts.chooseSuffix}
          items={optionsOf(suffixes)}
          value={values.suffix || undefined}
          onChange={suffix => change({ suffix })}
        />
        <DateField
          label={texts.dateOfBirth}
          aria-label={texts.spokenDateOfBirth}
          inputTestID="authBuyerDateOfBirth"
          value={values.dateOfBirth}
          errorText={errors.dateOfBirth}
          onChange={buyer.typeDateOfBirth}
        />
        <ExpandableSelector
          label={texts.relationship}
          aria-label={texts.chooseRelationshipAccessibility}
          hint={texts.chooseRelationship}
          items={optionsOf(relationships)}
          value={values.relationship || undefined}
          errorText={errors.relationship}
          onChange={relationship => change({ relationship })}
        />
      </ProfileForm>
    </SettingsBackgroundPage>
  );
});

interface NameFieldProps extends Pick<EditBoxProps, 'inputTestID'> {
  buyer: AddAuthorizedBuyerController;
  name: 'firstName' | 'middleInitial' | 'lastName';
  maxLength: number;
}

const NameField = observer(function NameField({ buyer, name, maxLength, inputTestID }: NameFieldProps) {
  const { values, errors } = buyer.form;
  const [formatters] = useState(() => [acceptTyped(/[a-z ]/i, maxLength)]);
  return (
    <EditBox
      label={texts[name]}
      aria-label={texts[`${name}Accessibility`]}
      inputTestID={inputTestID}
      autoCapitalize="words"
      formatters={formatters}
      value={values[name]}
      errorText={errors[name]}
      onChangeText={typed => buyer.typeName(name, typed)}
    />
  );
});

const optionsOf = (labels: Readonly<Record<string, string>>) =>
  Object.entries(labels).map(([value, label]) => ({ value, label }));
