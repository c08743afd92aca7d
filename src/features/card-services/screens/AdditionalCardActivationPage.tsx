/*
 * Shows the page on which authorized buyers' cards are activated before sign-in. One
 * AdditionalCardActivationController, built from the arguments the page was opened with, serves
 * the form, the button and the buyer fields. Besides activating, the page offers a way on that
 * depends on whether the holder has online access, a way back to sign-in, and a link for
 * activating later.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { Form } from '@/components/fields/Form';
import { BeforeSignInPage } from '@/components/frames/BeforeSignInPage';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { useTimeLimit } from '@/features/sign-in/components/useTimeLimit';
import type { AdditionalCardActivationArgs } from '@/navigation/destinations/CardActivationRoutes';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { PoliciesLink } from '@/navigation/links/PoliciesLink';
import type { PageProps } from '@/navigation/Route';
import { useWayToSignIn } from '@/navigation/useWayToSignIn';
import { BuyerCardFields } from '../components/BuyerCardFields';
import { AdditionalCardActivationController } from '../controllers/AdditionalCardActivationController';
import { beforeSignIn } from '../controllers/activationPlaces';
import {
  activationTexts,
  publicActivationPageTexts as pageTexts,
  publicActivationTexts as texts,
} from '../texts/activationTexts';

/** For the cards of authorized buyers, without signing in. */
export const AdditionalCardActivationPage = observer(function AdditionalCardActivationPage(
  props: PageProps<AdditionalCardActivationArgs>,
) {
  useTrackedPage('Auth Buyer Card Activation');
  // Called for its effect alone: the sign-in feature's time limit applies here as well, as it does
  // on CardActivationPage.
  useTimeLimit();
  // The initializer runs on the first render alone, so what has been entered survives later
  // renders. A changed props.extra would not reach this controller.
  const [activation] = useState(() => new AdditionalCardActivationController(beforeSignIn, props.extra));
  // The back arrow and the cancel button share this function, so both leave in the same manner.
  const leave = useWayToSignIn(activation, 'leaveForgotPassword');
  const { hasOnlineAccess } = props.extra;
  // Decides where the second button leads and, with online access, what it says. Without online
  // access the button shows the page's own sign-up text instead and gets a separate spoken label;
  // with access aria-label stays undefined, so the visible label is what is read out.
  const wayOn = beforeSignIn.wayOn(hasOnlineAccess);
  // Submitting the form and pressing the button run the same activation.submit. It is passed
  // without its object, so it has to stay callable that way.
  return (
    <Form refusals={activation.form.refusals} onSubmit={activation.submit}>
      <BeforeSignInPage
        testID="acaScreenKey"
        title={texts.title}
        background={pageTexts.buyersBackground}
        wave={pageTexts.buyersWave}
        onBack={leave}
        buttons={
          <>
            <PrimaryButton testID="acaButtonActiveNowKey" aria-label="Activate card now" onPress={activation.submit}>
              {texts.activateNow}
            </PrimaryButton>
            <SecondaryButton
              testID="acaSignUpButtonKey"
              aria-label={hasOnlineAccess ? undefined : activationTexts.signUp}
              onPress={wayOn.go}
            >
              {hasOnlineAccess ? wayOn.label : pageTexts.buyersSignUp}
            </SecondaryButton>
            <SecondaryButton
              testID="acaButtonCancelKey"
              aria-label={activationTexts.cancelBuyersAccessibility}
              onPress={leave}
            >
              {activationTexts.cancelBuyers}
            </SecondaryButton>
          </>
        }
        link={
          <PoliciesLink testID="additionalCardActivationTermsAndConditionsButton">
            {pageTexts.buyersPolicies}
          </PoliciesLink>
        }
      >
        <BuyerCardFields
          activation={activation}
          rowTestID="key"
          laterLabel={activationTexts.activateLater}
          onLater={SignInRoutes.goSignIn}
        />
      </BeforeSignInPage>
    </Form>
  );
});
