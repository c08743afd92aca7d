import { observer } from 'mobx-react-lite';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { EditBox } from '@/components/fields/EditBox';
import { Form } from '@/components/fields/Form';
import { fetchClientVariables } from '@/content/clientVariables';
import { useController } from '@/core/scopes/useController';
import { limitLength, smartQuoteInputFormatter } from '@/core/util/input/characterFilters';
import { PrimaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { CustomCheckBox } from '@/design-system/controls/CustomCheckBox';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { TapArea } from '@/design-system/touch/TapArea';
import { FindMyAccountRoutes } from '@/navigation/destinations/FindMyAccountRoutes';
import { RecoveryRoutes } from '@/navigation/destinations/RecoveryRoutes';
import { LoginController, submitLogin } from '../controllers/LoginController';
import { signInTexts } from '../texts/signInTexts';

const usernameFormatters = [limitLength(15)];
const passwordFormatters = [smartQuoteInputFormatter, limitLength(64)];

export const SignInForm = observer(function SignInForm() {
  const login = useController(LoginController);

  async function submit() {
    if (!login.checkFields()) return;
    Keyboard.dismiss();
    await submitLogin();
  }

  return (
    <Form refusals={login.refusals} onSubmit={submit}>
      <View style={styles.fields}>
        <EditBox
          inputTestID="loginUsernameTextField"
          label={signInTexts.loginContainerUsername}
          aria-label={signInTexts.loginContainerUsernameAccessibility}
          autoComplete="username"
          returnKeyType="next"
          formatters={usernameFormatters}
          value={login.username}
          errorText={login.usernameError}
          onFocus={login.beginUsername}
          onBlur={login.endUsername}
          onChangeText={login.setUsername}
        />
        <EditBox
          inputTestID="loginPasswordTextField"
          label={signInTexts.loginContainerPassword}
          aria-label={signInTexts.loginContainerPasswordAccessibility}
          secret="untilShown"
          action={login.canUseBiometrics ? biometricsButton() : undefined}
          autoComplete="current-password"
          returnKeyType="done"
          formatters={passwordFormatters}
          value={login.password}
          errorText={login.passwordError}
          onChangeText={login.setPassword}
        />
      </View>
      <View style={styles.choices}>
        <DesignHtmlText
          html={signInTexts.forgotUsernamePasswordHtmlText2}
          token="bodyText2"
          linkLabel={signInTexts.forgotUsernamePasswordHtmlText2Accessibility}
          onLinkTap={recoverCredentials}
        />
        <RememberUsername login={login} />
      </View>
      <PrimaryButton testID="loginSubmitButton" aria-label={signInTexts.loginCtaAccessibility} onPress={submit}>
        {signInTexts.loginCta}
      </PrimaryButton>
      <TertiaryButton
        aria-label={signInTexts.loginSignupCtaAccessibility}
        size="mediumSmall"
        onPress={setUpOnlineAccess}
      >
        {signInTexts.onlineAccessLinkText}
      </TertiaryButton>
    </Form>
  );
});

const RememberUsername = observer(function RememberUsername({ login }: { login: LoginController }) {
  const { loginRememberUsername, loginRememberUsernameAccessibility, loginNotRememberUsername } = signInTexts;
  const { rememberUsername } = login;
  const change = () => login.setRememberUsername(!rememberUsername);
  return (
    <View style={styles.remember}>
      <CustomCheckBox
        size={22}
        isChecked={rememberUsername}
        label={rememberUsername ? loginNotRememberUsername : loginRememberUsernameAccessibility}
        testID="loginRememberUsername"
        onChange={change}
      />
      <TapArea aria-hidden tabIndex={-1} onPress={change}>
        <AppText token="bodyText2">{loginRememberUsername}</AppText>
      </TapArea>
    </View>
  );
});

const biometricsButton = () => ({
  icon: 'identity' as const,
  'aria-label': signInTexts.useBiometrics,
  testID: 'loginBiometricsButton',
  onPress: async () => (await import('@/later')).signInWithBiometrics(),
});

function recoverCredentials(href: string) {
  AdobeAnalyticsServices.adobeTrackAction('Log in', 'Forgot Credential Started');
  void (href.includes('ForgotPasswordPage') ? RecoveryRoutes.goForgotPassword() : RecoveryRoutes.goForgotUsername());
}

async function setUpOnlineAccess() {
  AdobeAnalyticsServices.adobeTrackAction('Log in', 'Registration Started');
  void fetchClientVariables('global');
  await FindMyAccountRoutes.pushFindMyAccount();
}

const styles = StyleSheet.create({
  fields: { gap: 8 },
  choices: { gap: 14, paddingHorizontal: 11 },
  remember: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
