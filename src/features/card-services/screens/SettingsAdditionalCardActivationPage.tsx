import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { Form } from '@/components/fields/Form';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import type { AdditionalCardActivationArgs } from '@/navigation/destinations/CardActivationRoutes';
import { DashboardShellRoutes } from '@/navigation/destinations/DashboardShellRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { BuyerCardFields } from '../components/BuyerCardFields';
import { SettingsActivationFrame } from '../components/SettingsActivationFrame';
import { AdditionalCardActivationController } from '../controllers/AdditionalCardActivationController';
import { inSettings } from '../controllers/activationPlaces';
import { activationTexts, settingsActivationTexts as texts } from '../texts/activationTexts';

/** For the cards of authorized buyers. */
export const SettingsAdditionalCardActivationPage = observer(function SettingsAdditionalCardActivationPage(
  props: PageProps<AdditionalCardActivationArgs>,
) {
  useTrackedPage('Auth Buyer Card Activation', { loggedIn: true });
  const [activation] = useState(() => new AdditionalCardActivationController(inSettings, props.extra));
  const leave = () => router.pop();
  return (
    <Form refusals={activation.form.refusals} onSubmit={activation.submit}>
      <SettingsActivationFrame
        testID="acaASScreenKey"
        onBack={leave}
        buttons={
          <>
            <PrimaryButton
              testID="additionalCardActivationActivateNowButton"
              aria-label={activationTexts.activateNow}
              onPress={activation.submit}
            >
              {texts.activateNow}
            </PrimaryButton>
            <SecondaryButton
              testID="additionalCardActivationCancelButton"
              aria-label={activationTexts.cancelAccessibility}
              onPress={leave}
            >
              {activationTexts.cancel}
            </SecondaryButton>
          </>
        }
      >
        <BuyerCardFields activation={activation} rowTestID="asCardkey" onLater={DashboardShellRoutes.goSettings} />
      </SettingsActivationFrame>
    </Form>
  );
});
