import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { EditBox } from '@/components/fields/EditBox';
import { Form } from '@/components/fields/Form';
import { FormField } from '@/components/fields/FormField';
import { NewPasswordField } from '@/components/fields/NewPasswordField';
import { NewUsernameField } from '@/components/fields/NewUsernameField';
import { BeforeSignInPage } from '@/components/frames/BeforeSignInPage';
import { showToolTip } from '@/components/tool-tips/showToolTip';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { newPasswordItems, newUsernameItems } from '@/content/validation/considerations';
import { applyMask, maskedInputFormatter, unmaskedText } from '@/core/util/input/maskedInputFormatter';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { showEecaTerms } from '@/features/enrolments/components/showEecaTerms';
import { useTimeLimit } from '@/features/sign-in/components/useTimeLimit';
import type { RegistrationArgs } from '@/navigation/destinations/FindMyAccountRoutes';
import { PoliciesLink } from '@/navigation/links/PoliciesLink';
import type { PageProps } from '@/navigation/Route';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { useWayToSignIn } from '@/navigation/useWayToSignIn';
import { PaperlessChoice } from '../components/PaperlessChoice';
import { RegistrationController } from '../controllers/RegistrationController';
import { registrationTexts as texts } from '../texts/registrationTexts';

/** Leaving it means to look for the account anew. */
const alwaysAsks = { hasChanges: true };

/** The second step of signing up: how somebody wants to get into the account that was found. */
export const RegistrationPage = observer(function RegistrationPage({ extra }: PageProps<RegistrationArgs>) {
  useTrackedPage('Sign up - Registration');
  useSurveyScreen('Online Registration Page');
  useTimeLimit(brandCommonTexts.timerDialogDesc);
  const [registration] = useState(() => new RegistrationController(extra));
  const leave = useWayToSignIn(alwaysAsks, 'leaveSignUp');
  const { form } = registration;
  const { values, errors, change, checkField } = form;
  return (
    <Form refusals={form.refusals} onSubmit={registration.submit}>
      <BeforeSignInPage
        testID="regScreenKey"
        title={texts.registrationPageTitle}
        background={texts.registrationPageBackground}
        wave={texts.registrationPageWave}
        onBack={leave}
        buttons={
          <>
            <PrimaryButton
              testID="registrationButton"
              aria-label={texts.registrationPageAgreeCtaAccessibility}
              onPress={registration.submit}
            >
              {texts.registrationPageAgreeCta}
            </PrimaryButton>
            <SecondaryButton testID="registrationCancel" onPress={leave}>
              {texts.registrationPageCancelCta}
            </SecondaryButton>
          </>
        }
        link={
          <PoliciesLink testID="registrationTermsAndConditionButton">
            {texts.registrationPagePolicyAndTermsCta}
          </PoliciesLink>
        }
      >
        <NewUsernameField
          label={texts.registrationPageUsername}
          aria-label={texts.registrationPageUsernameAccessibility}
          inputTestID="registrationUsernameInput"
          rules={newUsernameItems(values.username)}
          bubble={{
            title: texts.uicUsernameTitle,
            firstTitle: texts.uicUsernameTitleCopy,
            openLabel: texts.toolTipUsername,
            closeLabel: texts.toolTipUsernameClose,
            openTestID: 'user_onToolTipTap_key',
          }}
          value={values.username}
          errorText={errors.username}
          onChangeText={username => change({ username })}
          onSubmit={() => checkField('username')}
        />
        <NewPasswordField
          label={texts.registrationPagePassword}
          aria-label={texts.registrationPagePasswordAccessibility}
          inputTestID="registrationPasswordInput"
          rules={newPasswordItems(values.password, values.username)}
          bubble={{
            title: texts.uicPasswordTitle,
            firstTitle: texts.uicPasswordTitleCopy,
            openLabel: texts.toolTipPassword,
            closeLabel: texts.toolTipPasswordClose,
            openTestID: 'pwd_onToolTipTap_key',
          }}
          value={values.password}
          errorText={errors.password}
          onChangeText={password => change({ password })}
          onSubmit={() => checkField('password')}
        />
        <FormField
          form={form}
          name="email"
          label={texts.registrationPageEmailAddress}
          aria-label={texts.registrationPageEmailAddressAccessibility}
          keyboard="email"
          autoComplete="email"
          inputTestID="updateEmailKey"
        />
        {registration.asksForPhone ? <PhoneField form={form} /> : null}
        <PaperlessChoice wantsPaperless={registration.wantsPaperless} onChange={registration.setPaperless} />
        <EsignAgreement />
      </BeforeSignInPage>
    </Form>
  );
});

const phoneMask = '(###) ###-####';
const phoneFormatters = [maskedInputFormatter(phoneMask)];

/** Whoever gives a number agrees to be called, and reads so before typing it. */
const PhoneField = observer(function PhoneField({ form }: Pick<RegistrationController, 'form'>) {
  const [isAgreementRead, setAgreementRead] = useState(false);
  const showAgreement = async () => {
    setAgreementRead(true);
    await showToolTip({
      title: texts.fmaPhoneNumberTooltipTitle,
      message: texts.phoneNumberTooltip,
      closeLabel: texts.toolTipContactsClose,
    });
  };
  return (
    <EditBox
      label={texts.registrationPagePhonenumber}
      aria-label={texts.registrationPagePhonenumberAccessibility}
      inputTestID="userPhoneKey"
      keyboard="number"
      autoComplete="tel"
      formatters={phoneFormatters}
      value={applyMask(phoneMask, form.values.phone)}
      errorText={form.errors.phone}
      toolTip={{ 'aria-label': texts.toolTipContacts, onPress: showAgreement }}
      onFocus={() => isAgreementRead || void showAgreement()}
      onChangeText={phone => form.change({ phone: unmaskedText(phone) })}
      onSubmit={() => form.checkField('phone')}
    />
  );
});

const EsignAgreement = observer(function EsignAgreement() {
  return (
    <View testID="eecaRegistrationHyperLink" style={styles.agreement}>
      <AppText role="heading" token="bodyText1" weight={700}>
        {texts.esignTitle}
      </AppText>
      <DesignHtmlText html={texts.esignContent} token="bodyText2" onLinkTap={() => showEecaTerms('print')} />
    </View>
  );
});

const styles = StyleSheet.create({ agreement: { gap: 8 } });
