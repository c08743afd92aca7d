import { observer } from 'mobx-react-lite';
import { useContext, useEffect, useState } from 'react';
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
import { phoneTypes } from '../data/phoneNumbers';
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
  const submit = async () => {
    // The mobile number stands far above the button.
    if ((await numbers.submit(fromCardAlerts)) === 'changed') pageScroll?.toTop();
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
        <FormField
          key={type}
          form={numbers.form}
          name={type}
          label={phoneLabels[type]}
          aria-label={`${type === 'MOBILE' ? '' : optional} ${phoneLabels[`${type}Accessibility`]}`.trim()}
          testID={`${type.toLowerCase()}PhoneField`}
          keyboard="number"
          formatters={phoneFormatters}
        />
      ))}
      <AppText token="bodyText2">{texts.consent}</AppText>
    </ProfileForm>
  );
});

const phoneFormatters = [phoneFormatter];
