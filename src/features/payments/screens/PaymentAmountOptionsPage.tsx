import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { PageNotice } from '@/components/alerts/PageNotice';
import { Form } from '@/components/fields/Form';
import { FormError } from '@/components/fields/FormError';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { fillText } from '@/content/placeholders/fillValues';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf, useController } from '@/core/scopes/useController';
import { PrimaryButton, SecondaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { PaymentRoutes } from '@/navigation/destinations/PaymentRoutes';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { AmountOptions } from '../components/AmountOptions';
import { ExplanationLink } from '../components/ExplanationLink';
import { PaymentAlertCard, PaymentTimingCard } from '../components/PaymentAlertCard';
import { PaymentPage } from '../components/PaymentPage';
import { type AmountWords, paymentAmountRows } from '../components/paymentAmountRows';
import { showPaymentInfoSheet } from '../components/showPaymentInfoSheet';
import { computeDueText } from '../controllers/computeDueText';
import { NewPayments } from '../controllers/NewPayments';
import { PaymentAmountOptionsController } from '../controllers/PaymentAmountOptionsController';
import { cutOffTimeText, isAfterCutOff } from '../controllers/paymentDays';
import { BankAccountRepository } from '../data/bankAccounts';
import { payTexts, chooseAmountTexts as texts } from '../texts/chooseAmountTexts';
import { confirmationTexts } from '../texts/confirmationTexts';

const pageName = 'One-Time Payment - Step One';

const track = (action: string, page = pageName) =>
  AdobeAnalyticsServices.adobeTrackAction(page, action, { loggedIn: true });

/** The Payments tab: how much to pay. */
export const PaymentAmountOptionsPage = observer(function PaymentAmountOptionsPage() {
  const [amounts] = useState(() => new PaymentAmountOptionsController());
  const { form } = amounts;
  const summary = useController(AccountSummaryCache);
  const { paymentCount } = useController(NewPayments);
  const { paymentPastDue } = computeDueText();
  const isLate = isAfterCutOff();
  useTrackedPage(pageName, { loggedIn: true });
  useSurveyScreen('BillPay Payment Amount Options Page');
  useEffect(() => void PerformanceMonitor.timeAction('Payment Amount Options', summary.get), [summary]);
  // The next payment must not begin with the last one's amount: it would be two taps from paying twice.
  useEffect(() => form.begin({ otherAmount: '' }), [form, paymentCount]);
  // The next page shows them.
  useEffect(() => void controllerOf(BankAccountRepository).get(), []);

  return (
    <Form refusals={form.refusals} onSubmit={amounts.continue}>
      <PaymentPage
        title={texts.billpayChooseAmountText}
        band={confirmationTexts.billpayPaymentOptionBackground}
        needs={summary}
      >
        <PaymentDefinitionsLink />
        <WhiteCard style={styles.amounts}>
          <AmountOptions
            form={form}
            rows={paymentAmountRows(amounts, amountWords())}
            fieldTestID="amountTextFormField"
          />
        </WhiteCard>
        {paymentPastDue ? (
          <PaymentAlertCard title={texts.billpayChooseAmountPastDueText}>
            {texts.billpayChooseAmountPastDueDescText}
          </PaymentAlertCard>
        ) : null}
        {summary.isAutoPayEnrolled ? <PageNotice>{payTexts.autoPaySetUpReminderText}</PageNotice> : null}
        {isLate && !paymentPastDue ? <PaymentTimingCard /> : null}
        {form.errors.type === undefined ? null : (
          <FormError testID="paymentListErrorMessageKey" style={styles.centred}>
            {form.errors.type}
          </FormError>
        )}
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
        <MoreAboutPayments />
      </PaymentPage>
    </Form>
  );
});

const amountWords = (): AmountWords => ({
  minimum: {
    label: texts.billpayMinimumPaymentOptionText,
    note: texts.minimumPaymentMoreMessage,
    testID: 'paymentAmountListMinimumAmount',
    radioTestID: 'minimumBalancePaymentOptionRadioButton',
  },
  statementBalance: {
    label: texts.billpayStatementBalanceOptionText,
    note: texts.statementBalanceMoreMessage,
    testID: 'paymentAmountListStatementBalance',
    radioTestID: 'statementBalancePaymentOptionRadioButton',
  },
  currentBalance: {
    label: texts.billpayCurrentBalanceOptionText,
    testID: 'paymentAmountOptionListCurrentBalance',
    radioTestID: 'currentBalancePaymentOptionRadioButton',
  },
  saveOnInterest: {
    label: texts.billPaySaveOnInterestText,
    radioTestID: 'paymentAmountSaveOnInterest',
  },
  other: {
    label: texts.billpayOtherAmountOptionText,
    testID: 'paymentAmountListOtherAmount',
    radioTestID: 'otherAmountPaymentOptionRadioButton',
  },
});

const PaymentDefinitionsLink = observer(function PaymentDefinitionsLink() {
  const explain = () => {
    track('Make a Payment Choose Amount Section Payment Definitions Tooltip Link');
    void showPaymentInfoSheet(texts.paymentDefinitionsDialogHeader, texts.paymentDefinitionsDialogDesc);
  };
  return (
    <ExplanationLink
      icon={texts.paymentDefinitionsInfoIcon}
      aria-label={texts.paymentDefinitionsInfoIconAccessibility}
      onPress={explain}
    >
      {texts.paymentDefinitionsText}
    </ExplanationLink>
  );
});

const MoreAboutPayments = observer(function MoreAboutPayments() {
  const { shouldShowPromoPlans } = useController(AccountDetailsNotifier);
  const openPaymentInfo = () => {
    track('Make a Payment Choose Amount Section Payment Info Link');
    void PaymentRoutes.pushPaymentInfo();
  };
  const openPromoPlans = () => {
    track('Payments Choose Amount Promotional Plan Details Link', 'Payment Amount Option List');
    controllerOf(AlertBannerManager).removeFirstDismissible();
    void PaymentRoutes.goPromoPlan();
  };
  return (
    <View style={styles.more}>
      <AppText role="heading" aria-level={2} token="headline10">
        {texts.haveAutomaticPaymentHeaderHtmlText}
      </AppText>
      <AppText token="bodyText2" style={styles.centred}>
        {texts.haveAutomaticPaymentBodyHtmlText}
      </AppText>
      <View style={styles.ways}>
        <SecondaryButton
          size="small"
          testID="paymentOptionNavButton"
          aria-label={texts.paymentInfoCtaAccessibility}
          onPress={openPaymentInfo}
        >
          {texts.paymentInfoCta}
        </SecondaryButton>
        {shouldShowPromoPlans ? (
          <TertiaryButton size="mediumSmall" onPress={openPromoPlans}>
            {texts.promotionalPlanDetails}
          </TertiaryButton>
        ) : null}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  amounts: { paddingVertical: 10, paddingHorizontal: 16 },
  centred: { textAlign: 'center' },
  more: { alignItems: 'center', gap: 4, marginTop: 8 },
  ways: { gap: 8, marginTop: 12 },
});
