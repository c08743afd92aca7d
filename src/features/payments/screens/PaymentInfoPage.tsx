import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf, useController } from '@/core/scopes/useController';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { PaymentInfoCard } from '../components/PaymentInfoCard';
import { PaymentPage } from '../components/PaymentPage';
import { PaymentSources } from '../components/PaymentSources';
import { BankAccountRepository } from '../data/bankAccounts';
import { SchedulePaymentRepository } from '../data/scheduledPayments';
import { paymentInfoTexts as texts } from '../texts/paymentInfoTexts';

/** What there is to know about payments besides the next one, and the accounts from which they come. */
export const PaymentInfoPage = observer(function PaymentInfoPage() {
  useTrackedPage('Payment Info', { loggedIn: true });
  useSurveyScreen('Payment Info');
  useEffect(() => void PerformanceMonitor.timeAction('Payment Info', loadSources), []);
  return (
    <PaymentPage
      testID="paymentInfoScreen"
      title={texts.billpayPaymentInfoTitleText}
      onBack={leave}
      needs={useController(AccountSummaryCache)}
    >
      <PaymentInfoCard />
      <PaymentSources />
    </PaymentPage>
  );
});

const loadSources = () =>
  Promise.all([controllerOf(BankAccountRepository).get(), controllerOf(SchedulePaymentRepository).get()]);

function leave() {
  controllerOf(AlertBannerManager).removeFirstDismissible();
  router.pop();
}
