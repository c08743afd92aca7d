import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { Form } from '@/components/fields/Form';
import { useController } from '@/core/scopes/useController';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { InlineLinkWithIcon } from '@/design-system/buttons/InlineLinkWithIcon';
import { PaymentInfoRoutes } from '@/navigation/destinations/PaymentInfoRoutes';
import type { PaymentFlowRouteArgs } from '@/navigation/destinations/PaymentRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { PaymentTimingCard } from '../components/PaymentAlertCard';
import { PaymentAmount } from '../components/PaymentAmount';
import { PaymentAuthorization } from '../components/PaymentAuthorization';
import { PaymentPage } from '../components/PaymentPage';
import { PaymentSourceCard } from '../components/PaymentSourceCard';
import { showEditAmountSheet } from '../components/showEditAmountSheet';
import { useWayToNewAccount } from '../components/useWayToNewAccount';
import { followAccounts } from '../controllers/chosenAccount';
import { PaymentSourceChangeNotifier } from '../controllers/PaymentSourceChangeNotifier';
import { BankAccountRepository } from '../data/bankAccounts';
import { editAmountTexts } from '../texts/editAmountTexts';
import { sourceAndDateTexts as texts } from '../texts/sourceAndDateTexts';

/** From which account and on which day to pay, and the cardholder's word that it may be done. */
export const PaymentSourceDatePage = observer(function PaymentSourceDatePage(props: PageProps<PaymentFlowRouteArgs>) {
  const [payment] = useState(() => new PaymentSourceChangeNotifier(props.extra.flow));
  const { amount, type } = payment.form.values;
  const addAccount = useWayToNewAccount(payment.form, PaymentInfoRoutes.pushAddPaymentSource);
  useEffect(() => followAccounts(payment.form), [payment]);
  useTrackedPage('One-Time Payment - Step Two', { loggedIn: true });
  useSurveyScreen('/payment-source');

  const editAmount = async () => {
    const chosen = await showEditAmountSheet({ amount, type });
    if (chosen) payment.form.change(chosen);
  };
  const submit = async () => {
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
            <InlineLinkWithIcon testID="paymentStatementBalanceStatementButton" onPress={editAmount}>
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

const styles = StyleSheet.create({ amount: { gap: 14 } });
