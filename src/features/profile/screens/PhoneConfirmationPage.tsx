import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { FormField } from '@/components/fields/FormField';
import { acceptOnly, limitLength } from '@/core/util/input/characterFilters';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import type { ConfirmContactArgs } from '@/navigation/destinations/ProfileRoutes';
import type { PageProps } from '@/navigation/Route';
import { ConfirmationForm } from '../components/ConfirmationForm';
import { ProfilePage } from '../components/ProfilePage';
import { PhoneConfirmationController } from '../controllers/PhoneConfirmationController';
import { alertPhoneTexts, confirmPhoneTexts as texts } from '../texts/editPhoneTexts';

/** Takes the code that the bank has sent to the mobile phone. */
export const PhoneConfirmationPage = observer(function PhoneConfirmationPage(
  props: PageProps<ConfirmContactArgs | undefined>,
) {
  const { isSent = false, fromCardAlerts = true } = props.extra ?? {};
  const [confirmation] = useState(() => new PhoneConfirmationController());
  const { form } = confirmation;
  useEffect(() => {
    if (!isSent) void confirmation.sendCode();
  }, [confirmation, isSent]);
  return (
    <ProfilePage title={props.extra?.fromCardAlerts ? alertPhoneTexts.title : texts.title}>
      {() => (
        <ConfirmationForm
          contact="Phone"
          instruction={texts.instruction}
          form={form}
          onContinue={() => confirmation.confirm(fromCardAlerts)}
          sendAgain={{
            label: texts.sendAgain,
            'aria-label': texts.sendAgainAccessibility,
            testID: 'editPhoneConfirmation',
            onPress: () => confirmation.sendCode(),
          }}
        >
          <FormField
            form={form}
            name="code"
            label={texts.code}
            aria-label={texts.codeAccessibility}
            inputTestID="uniqueIDCodeFieldKey"
            keyboard="number"
            autoComplete="one-time-code"
            formatters={codeFormatters}
          />
          <DesignHtmlText html={`<ul><li>${texts.timeLimit}</li><li>${texts.newCode}</li></ul>`} token="bodyText1" />
        </ConfirmationForm>
      )}
    </ProfilePage>
  );
});

const codeFormatters = [acceptOnly(/\d/), limitLength(8)];
