import { observer } from 'mobx-react-lite';
import { useContext, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { FormField } from '@/components/fields/FormField';
import { PageScrollContext } from '@/components/frames/PageScroll';
import { commonTexts } from '@/content/tables/commonTexts';
import type { SharedData } from '@/core/models/SharedData';
import { AppText } from '@/design-system/text/AppText';
import type { EditContactArgs } from '@/navigation/destinations/ProfileRoutes';
import type { PageProps } from '@/navigation/Route';
import { ProfileForm } from '../components/ProfileForm';
import { ProfilePage } from '../components/ProfilePage';
import { EditPhoneNumbersController } from '../controllers/EditPhoneNumbersController';
import { phoneFormatter } from '../data/phoneMask';
import { type PhoneNumbers, phoneTypes } from '../data/phoneNumbers';
import { phoneLabels, editPhoneTexts as texts } from '../texts/editPhoneTexts';

export const EditPhoneNumbersPage = observer(function EditPhoneNumbersPage(
  props: PageProps<EditContactArgs | undefined>,
) {
  const { fromCardAlerts = false } = props.extra ?? {};
  useTrackedPage('Edit Phone', { loggedIn: true });
  return (
    <ProfilePage title={texts.title}>
      {account => <PhoneNumbersForm account={account} fromCardAlerts={fromCardAlerts} />}
    </ProfilePage>
  );
});

const PhoneNumbersForm = observer(function PhoneNumbersForm(props: EditContactArgs & { account: SharedData }) {
  const { account, fromCardAlerts } = props;
  const [numbers] = useState(() => new EditPhoneNumbersController(account));
  useEffect(() => void numbers.look(), [numbers]);
  const pageScroll = useContext(PageScrollContext);
  const fields = useRef<Partial<Record<keyof PhoneNumbers, View | null>>>({});
  const submit = async () => {
    const changed = await numbers.submit(fromCardAlerts);
    // On small phones it may stand far above the button.
    if (changed) pageScroll?.raise(fields.current[changed] ?? null);
  };
  const optional = commonTexts.optionalFieldAccessibilityText;
  return (
    <ProfileForm
      form={numbers.form}
      texts={texts}
      testIDs={['editPhoneNumbersNextButton', 'editPhoneNumbersCancelButton']}
      onSubmit={submit}
    >
      {phoneTypes.map(type => (
        <View
          key={type}
          ref={field => {
            fields.current[type] = field;
          }}
        >
          <FormField
            form={numbers.form}
            name={type}
            label={phoneLabels[type]}
            aria-label={`${type === 'MOBILE' ? '' : optional} ${phoneLabels[`${type}Accessibility`]}`.trim()}
            testID={`${type.toLowerCase()}PhoneField`}
            keyboard="number"
            formatters={phoneFormatters}
          />
        </View>
      ))}
      <AppText token="bodyText2">{texts.consent}</AppText>
    </ProfileForm>
  );
});

const phoneFormatters = [phoneFormatter];
