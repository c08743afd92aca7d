import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { FormField } from '@/components/fields/FormField';
import type { EditContactArgs } from '@/navigation/destinations/ProfileRoutes';
import type { PageProps } from '@/navigation/Route';
import { ProfileForm } from '../components/ProfileForm';
import { ProfilePage } from '../components/ProfilePage';
import { EditEmailController } from '../controllers/EditEmailController';
import { confirmationTexts, emailButtonTexts, editEmailTexts as texts } from '../texts/editEmailTexts';

export const EditEmailPage = observer(function EditEmailPage({ extra }: PageProps<EditContactArgs | undefined>) {
  const { fromCardAlerts = false } = extra ?? {};
  const [email] = useState(() => new EditEmailController());
  const { form } = email;
  useTrackedPage('Edit Email', { loggedIn: true });
  return (
    <ProfilePage title={texts.title}>
      {() => (
        <ProfileForm
          form={form}
          texts={{
            submit: emailButtonTexts.submit,
            submitAccessibility: texts.submitAccessibility,
            cancel: confirmationTexts.cancel,
            cancelAccessibility: texts.cancelAccessibility,
          }}
          testIDs={['editEmailNextKey', 'editEmailCancel']}
          onSubmit={() => email.submit(fromCardAlerts)}
        >
          <FormField
            form={form}
            name="email"
            label={texts.email}
            aria-label={texts.emailAccessibility}
            testID="editEmailNewEmail"
            keyboard="email"
            autoComplete="email"
          />
          <FormField
            form={form}
            name="emailAgain"
            label={texts.emailAgain}
            aria-label={texts.emailAgainAccessibility}
            testID="editEmailVerifyEmail"
            keyboard="email"
          />
        </ProfileForm>
      )}
    </ProfilePage>
  );
});
