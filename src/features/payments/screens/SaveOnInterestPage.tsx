import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { Form } from '@/components/fields/Form';
import { FormError } from '@/components/fields/FormError';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { AppText } from '@/design-system/text/AppText';
import { type PaymentFlowRouteArgs, PaymentRoutes } from '@/navigation/destinations/PaymentRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { ExplanationLink } from '../components/ExplanationLink';
import { PaymentTimingCard } from '../components/PaymentAlertCard';
import { PaymentDateOptions } from '../components/PaymentDateOptions';
import { PaymentPage } from '../components/PaymentPage';
import { showPaymentInfoSheet } from '../components/showPaymentInfoSheet';
import { computeDueText } from '../controllers/computeDueText';
import { SaveOnInterestController } from '../controllers/SaveOnInterestController';
import { saveOnInterestTexts as texts } from '../texts/saveOnInterestTexts';

/** Lets the bank calculate a payment that stops interest, for the day on which it is made. */
export const SaveOnInterestPage = observer(function SaveOnInterestPage({ extra }: PageProps<PaymentFlowRouteArgs>) {
  const [calculation] = useState(() => new SaveOnInterestController(extra.flow));
  const { errors, refusals } = calculation.form;

  const explain = () => {
    AdobeAnalyticsServices.adobeTrackAction('Save On Interest', 'Save on Interest Flow Save on Interest Tooltip Link', {
      loggedIn: true,
    });
    void showPaymentInfoSheet(texts.saveOnInterestDialogHeader, texts.saveOnInterestDialogDesc);
  };
  const calculate = async () => {
    const flow = await calculation.calculate();
    if (flow) void PaymentRoutes.pushPaymentSource({ flow });
  };
  return (
    <Form refusals={refusals}>
      <PaymentPage onBack={() => router.pop()}>
        <View style={styles.title}>
          <AppText role="heading" token="headline6">
            {texts.billPaySaveOnInterestText}
          </AppText>
          <ExplanationLink
            icon={texts.saveOnInterestInfoIcon}
            aria-label={texts.saveOnInterestInfoIconAccessibility}
            onPress={explain}
          />
        </View>
        <AppText role="heading" aria-level={2} token="headline8">
          {texts.paymentOptionSelectPaymentText}
        </AppText>
        <PaymentDateOptions calculation={calculation} />
        {errors.kind === undefined ? null : <FormError style={styles.centred}>{errors.kind}</FormError>}
        <TwoButtonColumn>
          <PrimaryButton aria-label={texts.paymentOptionCalculateNowAccessibility} onPress={calculate}>
            {texts.paymentOptionCalculateNow}
          </PrimaryButton>
          <SecondaryButton aria-label={texts.paymentOptionCancelAccessibility} onPress={() => router.pop()}>
            {texts.paymentOptionCancel}
          </SecondaryButton>
        </TwoButtonColumn>
        {computeDueText().paymentPastDue ? null : <PaymentTimingCard />}
      </PaymentPage>
    </Form>
  );
});

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  centred: { textAlign: 'center' },
});
