import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { Form } from '@/components/fields/Form';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { useController } from '@/core/scopes/useController';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { AppText } from '@/design-system/text/AppText';
import { PaymentPage } from '@/features/payments/components/PaymentPage';
import { checkAutoPayEligibility } from '@/features/payments/controllers/checkAutoPayEligibility';
import { PaymentRoutes } from '@/navigation/destinations/PaymentRoutes';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { announce } from '@/platform/announce';
import { AutoPayAmounts } from '../components/AutoPayAmounts';
import { showAmountExplanation } from '../components/showAmountExplanation';
import { AutoPayPreferences } from '../controllers/AutoPayPreferences';
import { autoPayTexts } from '../texts/autoPayTexts';
import { amountErrorTexts, preferencesTexts as texts } from '../texts/preferencesTexts';

const pageName = 'Autopay - Step One';

const highestAmount = 999_999_99;

/** The first step to automatic payment: how much to pay each month. */
export const AutoPayPreferencesPage = observer(function AutoPayPreferencesPage() {
  const [preferences] = useState(() => new AutoPayPreferences({ type: 'minimumPayment', otherAmount: 0 }));
  useTrackedPage(pageName, { loggedIn: true });
  useSurveyScreen('Automatic Payment Page');

  const goOn = async () => {
    if (refuseDuringCardUpgrade() || !(await checkAutoPayEligibility(pageName))) return;
    const choice = preferences.accept(highestAmount, amountErrorTexts);
    if (!choice) return;
    AdobeAnalyticsServices.adobeTrackAction(pageName, 'Autopay Step 1 Submit', { loggedIn: true });
    await PaymentRoutes.replaceWithAutoPaySource({ choice });
  };
  return (
    <Form refusals={preferences.form.refusals} onSubmit={goOn}>
      <PaymentPage title={autoPayTexts.setUp} onBack={() => router.pop()} needs={useController(AccountSummaryCache)}>
        <WhiteCard style={styles.amounts}>
          <AppText role="heading" aria-level={2} token="headline10">
            {texts.setAnAmount}
          </AppText>
          <AutoPayAmounts preferences={preferences} texts={texts} onChoose={type => announce(texts[`${type}Alert`])} />
        </WhiteCard>
        <TwoButtonColumn>
          <PrimaryButton
            size="large"
            testID="learnContinueButton"
            aria-label={texts.continueAccessibility}
            onPress={goOn}
          >
            {texts.continue}
          </PrimaryButton>
          <SecondaryButton
            size="large"
            testID="learnMoreButton"
            aria-label={texts.learnMoreAccessibility}
            onPress={showAmountExplanation}
          >
            {texts.learnMore}
          </SecondaryButton>
        </TwoButtonColumn>
      </PaymentPage>
    </Form>
  );
});

const styles = StyleSheet.create({ amounts: { paddingHorizontal: 16 } });
