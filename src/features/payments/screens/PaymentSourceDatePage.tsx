import { observer } from 'mobx-react-lite';
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { Form } from '@/components/fields/Form';
import { useController } from '@/core/scopes/useController';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { InlineLinkWithIcon } from '@/design-system/buttons/InlineLinkWithIcon';
import { PaymentInfoRoutes } from '@/navigation/destinations/PaymentInfoRoutes';
import type { PaymentFlowRouteArgs } from '@/navigation/destinations/PaymentRoutes';
import { topPage } from '@/navigation/PageTree';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { PageContext } from '@/navigation/useSystemBack';
import { PaymentTimingCard } from '../components/PaymentAlertCard';
import { PaymentAmount } from '../components/PaymentAmount';
import { PaymentAuthorization } from '../components/PaymentAuthorization';
import { PaymentPage } from '../components/PaymentPage';
import { PaymentSourceCard } from '../components/PaymentSourceCard';
import { showEditAmountSheet } from '../components/showEditAmountSheet';
import { PaymentSourceChangeNotifier } from '../controllers/PaymentSourceChangeNotifier';
import { BankAccountRepository } from '../data/bankAccounts';
import { editAmountTexts } from '../editAmountTexts';
import { sourceAndDateTexts as texts } from '../sourceAndDateTexts';

const pageName = 'One-Time Payment - Step Two';

/** From which account and on which day to pay, and the cardholder's word that it may be done. */
export const PaymentSourceDatePage = observer(function PaymentSourceDatePage(props: PageProps<PaymentFlowRouteArgs>) {
  const [payment] = useState(() => new PaymentSourceChangeNotifier(props.extra.flow));
  const { amount, type } = payment.form.values;
  const addAccount = useWayToNewAccount(payment);
  useEffect(() => payment.followAccounts(), [payment]);
  useTrackedPage(pageName, { loggedIn: true });
  useSurveyScreen('/payment-source');

  const editAmount = async () => {
    const chosen = await showEditAmountSheet({ amount, type });
    if (chosen) payment.form.change(chosen);
  };
  const submit = async () => {
    AdobeAnalyticsServices.adobeTrackAction(pageName, 'One Time Payment Step 2 Submit', { loggedIn: true });
    const confirmation = await payment.submit();
    if (confirmation) await PaymentInfoRoutes.replaceWithOneTimePaymentStepThree({ payment: confirmation });
  };
  return (
    <Form refusals={payment.form.refusals}>
      <PaymentPage
        testID="paymentSourceDateMain"
        onBack={() => router.pop()}
        needs={useController(BankAccountRepository)}
      >
        <View style={styles.amount}>
          <PaymentAmount amount={amount} type={type} />
          {props.extra.flow.edited ? (
            <InlineLinkWithIcon onPress={editAmount}>
              {editAmountTexts.schedulePaymentEditAmountText}
            </InlineLinkWithIcon>
          ) : null}
        </View>
        <PaymentSourceCard payment={payment} onAddAccount={addAccount} />
        <PaymentAuthorization payment={payment} />
        <PrimaryButton
          size="large"
          testID="paymentStatementBalanceContinueButton"
          aria-label={texts.billpaySubmitPaymentCtaAccessibility}
          onPress={submit}
        >
          {texts.billpaySubmitPaymentCta}
        </PrimaryButton>
        <PaymentTimingCard />
      </PaymentPage>
    </Form>
  );
});

/** Opens the page that adds an account: by itself for whoever has none, and without one this page has to go, too. */
function useWayToNewAccount(payment: PaymentSourceChangeNotifier) {
  const page = useContext(PageContext);
  const isOnShow = () => topPage(router.tree) === page;
  const addAccount = useLatestCallback(async () => {
    if (!isOnShow()) return;
    await PaymentInfoRoutes.pushAddPaymentSource();
    if (payment.accounts?.length === 0 && isOnShow()) router.pop();
  });
  const hasNone = payment.accounts?.length === 0;
  useEffect(() => {
    if (hasNone) void addAccount();
  }, [hasNone, addAccount]);
  return addAccount;
}

const styles = StyleSheet.create({ amount: { gap: 14 } });
