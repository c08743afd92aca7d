import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { AppText } from '@/design-system/text/AppText';
import type { ConfirmContactArgs } from '@/navigation/destinations/ProfileRoutes';
import type { PageProps } from '@/navigation/Route';
import { ConfirmationForm } from '../components/ConfirmationForm';
import { ProfilePage } from '../components/ProfilePage';
import { EmailConfirmationController } from '../controllers/EmailConfirmationController';
import { confirmEmailTexts as texts } from '../texts/editEmailTexts';

/** Waits until somebody has followed the link in an e-mail. */
export const ConfirmEmailPage = observer(function ConfirmEmailPage({
  extra,
}: PageProps<ConfirmContactArgs | undefined>) {
  return <ProfilePage title={texts.title}>{({ email }) => <EmailConfirmation {...extra} email={email} />}</ProfilePage>;
});

const EmailConfirmation = observer(function EmailConfirmation(props: Partial<ConfirmContactArgs> & { email: string }) {
  const { email, isSent = false, fromCardAlerts = true } = props;
  const [confirmation] = useState(() => new EmailConfirmationController(email));
  useEffect(() => {
    if (!isSent) void confirmation.sendLink();
  }, [confirmation, isSent]);
  return (
    <ConfirmationForm
      contact="Email"
      instruction={confirmation.instruction}
      form={confirmation.form}
      onContinue={() => confirmation.confirm(fromCardAlerts)}
      sendAgain={{
        label: texts.sendAgain,
        'aria-label': texts.sendAgainAccessibility,
        testID: 'editEmailConfirmation',
        onPress: () => confirmation.sendLinkAgain(),
      }}
    >
      <AppText token="bodyText1">{texts.comeBack}</AppText>
    </ConfirmationForm>
  );
});
