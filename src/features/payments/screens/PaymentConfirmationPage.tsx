import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { FallingConfetti } from '@/components/media/FallingConfetti';
import { fillText } from '@/content/placeholders/fillValues';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { formatDate } from '@/core/util/dates/formatDate';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { AppText } from '@/design-system/text/AppText';
import { TextLink } from '@/design-system/text/TextLink';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import type { PaymentStepThreeArgs } from '@/navigation/destinations/PaymentInfoRoutes';
import type { PageProps } from '@/navigation/Route';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { useSystemBack } from '@/navigation/useSystemBack';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { ConfirmationDetails } from '../components/ConfirmationDetails';
import { ConfirmationIntro } from '../components/ConfirmationIntro';
import { PaymentPage } from '../components/PaymentPage';
import { showConfirmationTerms } from '../components/showConfirmationTerms';
import { canOfferAutoPay, enrollAutoPay, finishPayment, refreshAccount } from '../controllers/afterPayment';
import type { PaymentConfirmationDetails } from '../data/oneTimePayment';
import { confirmationTexts as texts } from '../texts/confirmationTexts';

/** Says that a payment was scheduled. No way leads back to its form. */
export const PaymentConfirmationPage = observer(function PaymentConfirmationPage(
  props: PageProps<PaymentStepThreeArgs>,
) {
  const { payment: details } = props.extra;
  useTrackedPage('One-Time Payment - Step Three', { loggedIn: true });
  useSurveyScreen('Payment Confirmation Page');
  useSystemBack(finishPayment);
  useEffect(() => {
    void HapticFeedbackHelper.play('pulse');
    // The bank's figures need a moment to know of the payment.
    const timer = setTimeout(refreshAccount, 2000);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.page}>
      <PaymentPage band={texts.billpayPaymentOptionBackground}>
        <ConfirmationIntro title={texts.billpayHeaderExcellentText}>
          {texts.billpayConfirmationIntroText}
        </ConfirmationIntro>
        <ConfirmationDetails of={details} />
        <ConfirmationTermsLink details={details} />
        <ConfirmationButtons details={details} />
      </PaymentPage>
      <FallingConfetti source={texts.billpayConfirmationJustConfettiGif} framesPerSecond={15} />
    </View>
  );
});

const ConfirmationTermsLink = observer(function ConfirmationTermsLink(props: { details: PaymentConfirmationDetails }) {
  const { accent } = useDesignTheme().colors;
  const today = formatDate(EasternTime.today(), 'MMM dd, yyyy');
  return (
    <View style={styles.terms}>
      <AppText role="heading" token="headline10">
        {texts.billpayConfirmationTyskText}
      </AppText>
      <AppText testID="billPaymentConfirmationWidget" token="bodyText1">
        {`${fillText(texts.billpayConfirmationSubheadBodyText, { paymentdate: today })} `}
        <TextLink
          aria-label={texts.billpayConfirmationLearnMoreText1Accessibility}
          style={{ color: accent, fontWeight: 700 }}
          onPress={() => showConfirmationTerms(props.details)}
        >
          {texts.billpayConfirmationLearnMoreText1}
        </TextLink>
      </AppText>
    </View>
  );
});

const ConfirmationButtons = observer(function ConfirmationButtons(props: { details: PaymentConfirmationDetails }) {
  const offersAutoPay = canOfferAutoPay();
  const DoneButton = offersAutoPay ? SecondaryButton : PrimaryButton;
  return (
    <TwoButtonColumn>
      {offersAutoPay ? (
        <PrimaryButton
          size="large"
          testID="BillPaymentConfirmationScreenMain"
          aria-label={texts.billpayConfirmationEnrollAutomaticPaymentCtaAccessibility}
          onPress={() => enrollAutoPay(props.details)}
        >
          {texts.billpayConfirmationEnrollAutomaticPaymentCta}
        </PrimaryButton>
      ) : null}
      <DoneButton
        size="large"
        testID="doneButton"
        aria-label={texts.billpayConfirmationDoneCta1Accessibility}
        onPress={finishPayment}
      >
        {texts.billpayConfirmationDoneCta1}
      </DoneButton>
    </TwoButtonColumn>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  terms: { gap: 6 },
});
