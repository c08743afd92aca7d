import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { Form } from '@/components/fields/Form';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { CardActivationFields } from '../components/CardActivationFields';
import { SettingsActivationFrame } from '../components/SettingsActivationFrame';
import { inSettings } from '../controllers/activationPlaces';
import { CardActivationController } from '../controllers/CardActivationController';
import { activationTexts, settingsFieldTexts, settingsActivationTexts as texts } from '../texts/activationTexts';

/** For a card that has just come by mail. */
export const SettingsCardActivationPage = observer(function SettingsCardActivationPage() {
  useTrackedPage('Card Activation', { loggedIn: true });
  useSurveyScreen('additional-card-activation');
  const [{ form, submit }] = useState(() => new CardActivationController(inSettings));
  const leave = () => router.pop();
  return (
    <Form refusals={form.refusals} onSubmit={submit}>
      <SettingsActivationFrame
        testID="ncaASScreenKey"
        onBack={leave}
        buttons={
          <>
            <PrimaryButton testID="cardActivationContinueButton" aria-label={activationTexts.submit} onPress={submit}>
              {activationTexts.continue}
            </PrimaryButton>
            <SecondaryButton
              testID="cardActivationCancelButton"
              aria-label={activationTexts.cancelAccessibility}
              onPress={leave}
            >
              {activationTexts.cancel}
            </SecondaryButton>
          </>
        }
      >
        <AppText token="bodyText1">{texts.description}</AppText>
        <CardActivationFields form={form} texts={texts} ownTexts={settingsFieldTexts} testIDs={testIDs} />
      </SettingsActivationFrame>
    </Form>
  );
});

const testIDs = {
  number: 'credit_card_onChange_key',
  numberToolTip: 'nca_as_field_tool_tip_Key1',
  scan: 'credit_card_input_onActionButtonTap',
  date: 'expiration_onChange_key',
  dateToolTip: 'nca_as_field_tool_tip_Key2',
  zipCode: 'zipCode_onChange_key',
  idToolTip: 'nca_as_field_tool_tip_key3',
  id: 'identification_onChange_key',
};
