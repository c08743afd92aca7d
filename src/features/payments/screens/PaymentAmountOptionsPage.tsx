import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { CardLockedNotice } from '@/components/alerts/CardLockedNotice';
import { Form } from '@/components/fields/Form';
import { FormError } from '@/components/fields/FormError';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { fillText } from '@/content/placeholders/fillValues';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import type { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { controllerOf, useController } from '@/core/scopes/useController';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { PrimaryButton, SecondaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { computeDueText } from '@/features/home/computeDueText';
import { PaymentRoutes } from '@/navigation/destinations/PaymentRoutes';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { amountTexts, pastDueTexts, payTexts, chooseAmountTexts as texts } from '../chooseAmountTexts';
import { AmountOptions } from '../components/AmountOptions';
import { ExplanationLink } from '../components/ExplanationLink';
import { PaymentAlertCard, PaymentTimingCard } from '../components/PaymentAlertCard';
import { PaymentPage } from '../components/PaymentPage';
import { showPaymentInfoSheet } from '../components/showPaymentInfoSheet';
import { confirmationTexts } from '../confirmationTexts';
import { PaymentAmountOptionsController } from '../controllers/PaymentAmountOptionsController';
import { cutOffTimeText } from '../controllers/paymentDays';
import { BankAccountRepository } from '../data/bankAccounts';

const pageName = 'One-Time Payment - Step One';
const track = (action: string, page = pageName) =>
  AdobeAnalyticsServices.adobeTrackAction(page, action, { loggedIn: true });

/** The Payments tab: how much to pay. */
export const PaymentAmountOptionsPage = observer(function PaymentAmountOptionsPage() {
  const [amounts] = useState(() => new PaymentAmountOptionsController());
  useTrackedPage(pageName, { loggedIn: true });
  useSurveyScreen('BillPay Payment Amount Options Page');
  // The next page shows them.
  useEffect(() => void controllerOf(BankAccountRepository).get(), []);

  const explain = () => {
    track('Make a Payment Choose Amount Section Payment Definitions Tooltip Link');
    void showPaymentInfoSheet(texts.paymentDefinitionsDialogHeader, texts.paymentDefinitionsDialogDesc);
  };
  return (
    <Form refusals={amounts.form.refusals}>
      <PaymentPage title={texts.billpayChooseAmountText} band={confirmationTexts.billpayPaymentOptionBackground}>
        <ExplanationLink
          icon={texts.paymentDefinitionsInfoIcon}
          aria-label={texts.paymentDefinitionsInfoIconAccessibility}
          onPress={explain}
        >
          {texts.paymentDefinitionsText}
        </ExplanationLink>
        <FetchedPart of={useController(AccountSummaryCache)}>
          {summary => <ChooseAmountSection amounts={amounts} summary={summary} />}
        </FetchedPart>
      </PaymentPage>
    </Form>
  );
});

interface ChooseAmountSectionProps {
  amounts: PaymentAmountOptionsController;
  summary: AccountSummaryModel;
}

const ChooseAmountSection = observer(function ChooseAmountSection({ amounts, summary }: ChooseAmountSectionProps) {
  const { paymentPastDue } = computeDueText();
  const isLate = EasternTime.isAfterFivePm();
  const { shouldShowPromoPlans } = useController(AccountDetailsNotifier);
  return (
    <View style={styles.section}>
      <AmountOptions amounts={amounts} />
      {paymentPastDue ? (
        <PaymentAlertCard title={pastDueTexts.billpayChooseAmountPastDueText}>
          {pastDueTexts.billpayChooseAmountPastDueDescText}
        </PaymentAlertCard>
      ) : null}
      {useController(AccountSummaryCache).isAutopayEnrolled ? (
        <CardLockedNotice>{payTexts.autoPaySetUpReminderText}</CardLockedNotice>
      ) : null}
      {isLate && !paymentPastDue ? <PaymentTimingCard /> : null}
      {amounts.form.errors.type ? (
        <FormError testID="paymentListErrorMessageKey" style={styles.centred}>
          {amountTexts.errorOptionNotSelected}
        </FormError>
      ) : null}
      <PrimaryButton testID="payContinueButton" aria-label={payTexts.secureHomePayCta} onPress={amounts.continue}>
        {texts.paymentAmountOptionPayCta}
      </PrimaryButton>
      {isLate || paymentPastDue ? null : (
        <DesignHtmlText
          html={fillText(texts.makePaymentInfoMessageHtmlText, { dueTime: cutOffTimeText() })}
          token="bodyText2"
          textAlign="center"
        />
      )}
      <View style={styles.more}>
        <AppText token="headline10">{texts.haveAutomaticPaymentHeaderHtmlText}</AppText>
        <AppText token="bodyText2" style={styles.centred}>
          {texts.haveAutomaticPaymentBodyHtmlText}
        </AppText>
      </View>
      <SecondaryButton
        size="small"
        testID="paymentOptionNavButton"
        aria-label={texts.paymentInfoCtaAccessibility}
        onPress={() => {
          track('Make a Payment Choose Amount Section Payment Info Link');
          void PaymentRoutes.pushPaymentInfo({ activity: { summary } });
        }}
      >
        {texts.paymentInfoCta}
      </SecondaryButton>
      {shouldShowPromoPlans ? (
        <TertiaryButton
          size="mediumSmall"
          onPress={() => {
            track('Payments Choose Amount Promotional Plan Details Link', 'Payment Amount Option List');
            controllerOf(AlertBannerManager).removeFirstDismissible();
            void PaymentRoutes.goPromoPlan();
          }}
        >
          {texts.promotionalPlanDetails}
        </TertiaryButton>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: 20 },
  centred: { textAlign: 'center' },
  more: { alignItems: 'center', gap: 4, marginTop: 12 },
});
