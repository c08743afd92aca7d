import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { CardNumberField } from '@/components/card-owner/CardNumberField';
import { cardOwnerTexts } from '@/components/card-owner/cardOwnerTexts';
import { IdentificationFields, type IdentificationKind } from '@/components/card-owner/IdentificationFields';
import { useCardScanner } from '@/components/card-owner/useCardScanner';
import { ZipCodeField } from '@/components/card-owner/ZipCodeField';
import { Form } from '@/components/fields/Form';
import { BeforeSignInPage } from '@/components/frames/BeforeSignInPage';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { useTimeLimit } from '@/features/sign-in/components/useTimeLimit';
import { PoliciesLink } from '@/navigation/links/PoliciesLink';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { useWayToSignIn } from '@/navigation/useWayToSignIn';
import { FindMyAccountController } from '../controllers/FindMyAccountController';
import { findMyAccountTexts as texts } from '../texts/findMyAccountTexts';

/** The first step of signing up: whose card it is. */
export const FindMyAccountPage = observer(function FindMyAccountPage() {
  useTrackedPage('Sign up - Find Account');
  useSurveyScreen('/find-my-account');
  useTimeLimit(brandCommonTexts.timerDialogDesc);
  const [{ form, submit }] = useState(() => new FindMyAccountController());
  const leave = useWayToSignIn(form, 'leaveSignUp');
  const scan = useCardScanner(({ cardNumber }) => form.change({ cardNumber }));

  const cancel = () => {
    AdobeAnalyticsServices.adobeTrackAction('Find My Account', 'Registration Account Lookup Cancel');
    void leave();
  };
  return (
    <Form refusals={form.refusals} onSubmit={submit}>
      <BeforeSignInPage
        testID="fmaScreenKey"
        title={texts.findMyAccountSignUp}
        background={texts.fmaBackground}
        wave={texts.fmaTandBackground}
        onBack={leave}
        buttons={
          <>
            <PrimaryButton
              testID="findMyAccountContinueButton"
              aria-label={texts.fmaPageContinueTextAccessibility}
              onPress={submit}
            >
              {texts.fmaPageContinueText}
            </PrimaryButton>
            <SecondaryButton testID="fmaCancelButton" aria-label={texts.fmaPageCancelAccessibility} onPress={cancel}>
              {texts.fmaPageCancel}
            </SecondaryButton>
          </>
        }
        link={<PoliciesLink>{texts.fmaTermsConditions}</PoliciesLink>}
      >
        <AppText token="bodyText1">{texts.fmaScreenDesc}</AppText>
        <CardNumberField
          form={form}
          label={texts.fmaPageCreditcardText}
          inputTestID="creditCardAccountNumberTextField"
          onScan={scan}
        />
        <ZipCodeField form={form} label={texts.zipCodeText} inputTestID="txtZipKey" />
        <IdentificationFields
          form={form}
          kinds={identificationKinds()}
          toolTip={{ title: texts.fmaDropDownTooltipTitle, message: texts.fmaDropDownTooltipContent }}
          testIDs={{ type: 'dropdown', toolTip: 'fma_field_tool_tip_key', number: 'txtIdKey' }}
        />
      </BeforeSignInPage>
    </Form>
  );
});

const identificationKinds = (): IdentificationKind[] => [
  { value: 'ssn', label: texts.ssnDescription, numberLabel: cardOwnerTexts.fmaSsnText },
  { value: 'sin', label: texts.sinDescription, numberLabel: cardOwnerTexts.fmaSinText },
  { value: 'altId', label: texts.ainDescription, numberLabel: cardOwnerTexts.fmaAltIdText, maxLength: 19 },
];
