import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AmountRow } from '@/components/lists/AmountRow';
import { formatDateMmDdYyyy, formatLongDate } from '@/core/util/dates/formatDate';
import { spokenDigits } from '@/core/util/formatting/speech';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { PaymentInfoRoutes } from '@/navigation/destinations/PaymentInfoRoutes';
import { nextAutoPayDay } from '../controllers/paymentDays';
import type { ScheduledPayment } from '../data/scheduledPayments';
import { amountText, paymentDetailsTexts as texts } from '../texts/paymentDetailsTexts';

export const ScheduledPaymentItem = observer(function ScheduledPaymentItem(props: {
  payment: ScheduledPayment;
  index: number;
}) {
  const { payment, index } = props;
  const { tranDate, tranStatus, accountEndingIn, isAutoPay } = payment;
  const day = isAutoPay ? nextAutoPayDay(tranDate) : tranDate;
  const status = isAutoPay ? texts.scheduledPaymentAutopayHeader : tranStatus === 'Processing' ? tranStatus : '';
  return (
    <AmountRow
      testID={`scheduledItem${index}`}
      title={formatDateMmDdYyyy(day) || '-'}
      note={`••••${accountEndingIn}`}
      amount={amountText(payment)}
      status={status ? <Status isAutoPay={isAutoPay}>{status}</Status> : null}
      spoken={[formatLongDate(day), `Account ending in ${spokenDigits(accountEndingIn)}`, amountText(payment), status]}
      onPress={() => PaymentInfoRoutes.pushPaymentActivityDetails({ scheduledPayment: payment })}
    />
  );
});

const Status = observer(function Status({ isAutoPay, children }: { isAutoPay: boolean; children: string }) {
  const { primary } = useDesignTheme().colors;
  return (
    <View style={styles.status}>
      {isAutoPay ? <DesignIcon icon="automaticPayment" size={18} color={primary} /> : null}
      <AppText token="bodyText2">{children}</AppText>
    </View>
  );
});

const styles = StyleSheet.create({ status: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
