/*
 * Shows the page on which a newly mailed card is activated before sign-in. A
 * CardActivationController set up for that place supplies the form and its submit function;
 * CardActivationFields draws the inputs, while this page adds the frame, the buttons and the
 * policies link. The same fields can serve elsewhere because texts and test IDs are handed to
 * them.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { Form } from '@/components/fields/Form';
import { BeforeSignInPage } from '@/components/frames/BeforeSignInPage';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { findMyAccountTexts } from '@/features/recovery/texts/findMyAccountTexts';
import { useTimeLimit } from '@/features/sign-in/components/useTimeLimit';
import { PoliciesLink } from '@/navigation/links/PoliciesLink';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { useWayToSignIn } from '@/navigation/useWayToSignIn';
import { CardActivationFields } from '../components/CardActivationFields';
import { beforeSignIn } from '../controllers/activationPlaces';
import { CardActivationController } from '../controllers/CardActivationController';
import {
  activationTexts,
  publicActivationPageTexts as pageTexts,
  publicActivationTexts as texts,
} from '../texts/activationTexts';

/** For a card that has just come by mail, without signing in. */
export const CardActivationPage = observer(function CardActivationPage() {
  useTrackedPage('Card Activation');
  // Names this page for the survey; the name differs from the one given to tracking above.
  useSurveyScreen('New Card Activation Page');
  useTimeLimit();
  // The controller is made once and kept by React, so the entered card data survives renders. Form
  // and submit are taken out of it, which means submit must work without being called on the
  // controller.
  const [{ form, submit }] = useState(() => new CardActivationController(beforeSignIn));
  // Gets the form itself, where the page for additional cards passes its whole controller. The
  // back arrow and the cancel button both use the result, so they leave alike.
  const leave = useWayToSignIn(form, 'leaveForgotPassword');
  // Form and button are given the same submit, so sending the form from a field and pressing the
  // button take one path. The refusals come from the same form object that the fields write to.
  return (
    <Form refusals={form.refusals} onSubmit={submit}>
      <BeforeSignInPage
        testID="NewCardActivationScreenKey"
        title={texts.title}
        background={pageTexts.background}
        wave={pageTexts.wave}
        onBack={leave}
        buttons={
          <>
            <PrimaryButton testID="activateCardContinueButton" aria-label={activationTexts.submit} onPress={submit}>
              {pageTexts.continue}
            </PrimaryButton>
            <SecondaryButton
              testID="activateCardCancelButton"
              aria-label={findMyAccountTexts.fmaPageCancelAccessibility}
              onPress={leave}
            >
              {pageTexts.cancel}
            </SecondaryButton>
          </>
        }
        link={<PoliciesLink testID="newCardAccountTermsAndConditionsButton">{pageTexts.policies}</PoliciesLink>}
      >
        <AppText token="bodyText1">{texts.description}</AppText>
        <CardActivationFields form={form} texts={texts} testIDs={testIDs} />
      </BeforeSignInPage>
    </Form>
  );
});

/**
 * Declared below the component, which is fine because it is read while rendering, after the module
 * has loaded. Kept outside so that the fields get the same object on each render.
 */
const testIDs = {
  number: 'activateCardAccountNumberInput',
  numberToolTip: 'activateCardAccountNumberInputToolTip',
  scan: 'caNumber_onActionButtonTap_key',
  date: 'activateCardExpirationDateInput',
  dateToolTip: 'activateCardExpirationDateInputToolTip',
  zipCode: 'activateCardZipCodeInput',
  idToolTip: 'gestureKey',
  id: 'activateCardSsnNumberInput',
};
