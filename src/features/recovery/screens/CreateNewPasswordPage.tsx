import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { Form } from '@/components/fields/Form';
import { HiddenUsername } from '@/components/fields/HiddenUsername';
import { NewPasswordField } from '@/components/fields/NewPasswordField';
import { BeforeSignInPage } from '@/components/frames/BeforeSignInPage';
import { newPasswordItems } from '@/content/validation/considerations';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { useTimeLimit } from '@/features/sign-in/components/useTimeLimit';
import { requestIdTexts } from '@/features/sign-in/texts/idCodeTexts';
import type { NewPasswordArgs } from '@/navigation/destinations/RecoveryRoutes';
import type { PageProps } from '@/navigation/Route';
import { useWayToSignIn } from '@/navigation/useWayToSignIn';
import { CreateNewPasswordController } from '../controllers/CreateNewPasswordController';
import { createNewPasswordTexts as texts } from '../texts/newPasswordTexts';
import { registrationTexts } from '../texts/registrationTexts';

/** Leaving it means to prove anew who one is. */
const alwaysAsks = { hasChanges: true };

export const CreateNewPasswordPage = observer(function CreateNewPasswordPage({ extra }: PageProps<NewPasswordArgs>) {
  const username = extra.username.toLowerCase();
  useTrackedPage('Create Password');
  useTimeLimit();
  const [{ form, save }] = useState(() => new CreateNewPasswordController(username));
  const leave = useWayToSignIn(alwaysAsks, 'leaveForgotPassword');
  const { password } = form.values;
  return (
    <Form refusals={form.refusals} onSubmit={save}>
      <BeforeSignInPage
        testID="createNewPasswordGesture"
        title={texts.createNewPasswordTitle}
        background={texts.createNewPasswordPageBackgroud}
        wave={texts.createNewPasswordWaveBackground}
        onBack={leave}
        buttons={
          <>
            <PrimaryButton
              testID="onSaveCreateNewPasswordScreen"
              aria-label={texts.saveNewPasswordAccessibility}
              onPress={save}
            >
              {texts.saveNewPassword}
            </PrimaryButton>
            <SecondaryButton
              testID="cancelCreatePasswordButton"
              aria-label={requestIdTexts.requestIdCancelCtaAccessibility}
              onPress={leave}
            >
              {texts.createNewPasswordPageCancel}
            </SecondaryButton>
          </>
        }
      >
        <AppText token="bodyText1">{texts.createNewPasswordPageDescription}</AppText>
        <View>
          <HiddenUsername userName={username} />
          <NewPasswordField
            label={texts.createNewPasswordPagePassword}
            aria-label={texts.createNewPasswordPagePasswordAccessibility}
            inputTestID="password_onChange_key"
            rules={newPasswordItems(password, username)}
            bubble={{
              title: registrationTexts.uicCreateNewPasswordTitle,
              firstTitle: registrationTexts.uicPasswordTitleCopy,
              openLabel: registrationTexts.toolTipPassword,
              closeLabel: registrationTexts.toolTipPasswordClose,
              openTestID: 'password_onToolTipTap_key',
            }}
            value={password}
            errorText={form.errors.password}
            onChangeText={text => form.change({ password: text })}
            onSubmit={() => form.checkField('password')}
          />
        </View>
        <AppText token="bodyText2">{texts.passwordCreationNote}</AppText>
      </BeforeSignInPage>
    </Form>
  );
});
