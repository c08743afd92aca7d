import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { CardNumberField } from '@/components/card-owner/CardNumberField';
import { IdentificationFields, type IdentificationKind } from '@/components/card-owner/IdentificationFields';
import { ZipCodeField } from '@/components/card-owner/ZipCodeField';
import { Form } from '@/components/fields/Form';
import { FormField } from '@/components/fields/FormField';
import { BeforeSignInPage } from '@/components/frames/BeforeSignInPage';
import { DropdownSelector } from '@/components/selectors/selectorFamily';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { useTimeLimit } from '@/features/sign-in/components/useTimeLimit';
import type { ForgotCredentialsArgs } from '@/navigation/destinations/RecoveryRoutes';
import type { PageProps } from '@/navigation/Route';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { useWayToSignIn } from '@/navigation/useWayToSignIn';
import { ForgotCredentialsController } from '../controllers/ForgotCredentialsController';
import { findMyAccountTexts } from '../texts/findMyAccountTexts';
import { forgotTexts as texts } from '../texts/forgotTexts';

/** Asks who somebody is that has forgotten the user name or the password. */
export const ForgotCredentialsPage = observer(function ForgotCredentialsPage(
  props: PageProps<ForgotCredentialsArgs | undefined>,
) {
  const { forgotPassword = false } = props.extra ?? {};
  useTrackedPage('Find My Account');
  useSurveyScreen('edit-username');
  useTimeLimit();
  const [{ form, submit }] = useState(() => new ForgotCredentialsController(forgotPassword));
  const leave = useWayToSignIn(form, 'leaveForgotPassword');
  return (
    <Form refusals={form.refusals} onSubmit={submit}>
      <BeforeSignInPage
        testID="forgotUPScreenKey"
        title={forgotPassword ? texts.forgotPasswordPageTitle : texts.forgotUsernameOrPasswordPageTitle}
        background={texts.fupBackground}
        wave={texts.forgotPageWavesImage}
        onBack={leave}
        buttons={
          <>
            <PrimaryButton testID="forgotUsernamePasswordContinueButton" onPress={submit}>
              {texts.forgotPageContinueCta}
            </PrimaryButton>
            <SecondaryButton
              testID="forgotUsernamePasswordCancelButton"
              aria-label={findMyAccountTexts.fmaPageCancelAccessibility}
              onPress={leave}
            >
              {texts.forgotPageCancelCta}
            </SecondaryButton>
          </>
        }
      >
        <AppText token="bodyText1">{texts.forgotUsernameOrPasswordScreenDesc}</AppText>
        {forgotPassword ? (
          <DropdownSelector
            testID="forgot_pwd_key"
            aria-label={texts.forgotPageArrowDownIcon}
            items={[
              { value: 'cardNumber', label: texts.forgotPasswordCreditCardOption },
              { value: 'username', label: texts.forgotPageUsernameOption },
            ]}
            value={form.values.knows}
            onChange={knows => form.change({ knows, cardNumber: '', username: '' })}
          />
        ) : null}
        {form.values.knows === 'username' ? (
          <FormField
            form={form}
            name="username"
            label={texts.accountNameText}
            aria-label={texts.accountNameTextAccessibility}
            autoComplete="username"
            inputTestID="editWithIconForgotPwd"
          />
        ) : (
          <CardNumberField
            form={form}
            label={forgotPassword ? texts.forgotPageCreditcardText : texts.fupFieldCreditCardText}
            aria-label={texts.forgotPageCreditcardTextAccessibility}
            secret={forgotPassword ? undefined : 'untilShown'}
            inputTestID="creditCardAccountNumberTextField"
          />
        )}
        <ZipCodeField form={form} label={texts.forgotPageZipCodeText} inputTestID="txtFupZipKey" />
        <IdentificationFields
          form={form}
          kinds={identificationKinds()}
          testIDs={{ type: 'fup_dropdown', number: 'txtFupEditText' }}
        />
      </BeforeSignInPage>
    </Form>
  );
});

const identificationKinds = (): IdentificationKind[] => [
  { value: 'ssn', label: findMyAccountTexts.fupSsnDescription, numberLabel: texts.fupSsnText },
  { value: 'sin', label: texts.fupSinDescription, numberLabel: texts.fupSinText },
  { value: 'altId', label: texts.fupAinDescription, numberLabel: texts.fupAltIdText, maxLength: 19 },
];
