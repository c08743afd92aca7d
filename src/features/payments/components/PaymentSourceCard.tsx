import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { useFetched } from '@/components/loader/useFetched';
import { pageTexts, text } from '@/content/pageTexts';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { useController } from '@/core/scopes/useController';
import { formatDateTime, formatLongDate } from '@/core/util/dates/formatDate';
import { AppText } from '@/design-system/text/AppText';
import { router } from '@/navigation/Router';
import type { PaymentSourceChangeNotifier } from '../controllers/PaymentSourceChangeNotifier';
import { cutOffTime, cutOffTimeText } from '../controllers/paymentDays';
import { SchedulePaymentRepository } from '../data/scheduledPayments';
import { sourceAndDateTexts as texts } from '../texts/sourceAndDateTexts';
import { BankAccountField } from './BankAccountField';
import { PaymentDayField } from './PaymentDayField';
import { showPaymentDatePicker } from './showPaymentDatePicker';

const noDueDateTexts = pageTexts('secureHomePage', {
  secureHomeNoDueDate: text('secure-home-no-due-date', 'No payment due'),
});

interface PaymentSourceCardProps {
  payment: PaymentSourceChangeNotifier;
  onAddAccount(): void;
}

/** From which account is paid, and on which day. */
export const PaymentSourceCard = observer(function PaymentSourceCard(props: PaymentSourceCardProps) {
  const { payment, onAddAccount } = props;
  return (
    <WhiteCard>
      <BankAccountField
        form={payment.form}
        label={texts.sourceDatePayfromText}
        addLabel={texts.addNewPaymentSourceText}
        spokenAddLabel={texts.addPaymentSourceText}
        addTestID="paymentStatementBalanceAddPaymentSourceButton"
        onChoose={trackAccount}
        onAddAccount={onAddAccount}
      />
      <PaymentDay payment={payment} />
    </WhiteCard>
  );
});

const trackAccount = () =>
  AdobeAnalyticsServices.adobeTrackAction(
    'One-Time Payment - Step Two',
    'Make a Payment Pay From Account Selection Change',
    { loggedIn: true },
  );

const PaymentDay = observer(function PaymentDay({ payment }: { payment: PaymentSourceChangeNotifier }) {
  useFetched(useController(SchedulePaymentRepository));
  const { form, isCalculated, scheduledDays } = payment;
  const { day } = form.values;
  const balances = useController(AccountSummaryCache).value?.payment;
  const dueDay = balances?.paymentDueDate ?? null;

  const chooseDay = async () => {
    // Another day has another amount: both are chosen on the page before.
    if (isCalculated) return router.pop();
    const chosen = await showPaymentDatePicker({ selected: day, dueDay, scheduledDays });
    if (chosen) form.change({ day: chosen });
    return undefined;
  };
  return (
    <View>
      <PaymentDayField day={day} onPress={chooseDay} />
      {dueDay ? (
        <AppText
          testID="paymentStatementBalanceDueDateText"
          aria-label={`${texts.sourceDateDueText}${formatLongDate(dueDay)} ${cutOffTimeText()}`}
          token="bodyText2"
          style={styles.due}
        >
          {texts.sourceDateDueText + formatDateTime(dueDay, ...cutOffTime())}
        </AppText>
      ) : null}
      {balances?.hasNoDueDate ? (
        <AppText testID="paymentStatementBalanceDueDateText" token="bodyText2" style={styles.due}>
          {noDueDateTexts.secureHomeNoDueDate}
        </AppText>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  due: { marginTop: 6, paddingHorizontal: 11 },
});
