import { observer } from 'mobx-react-lite';
import { formatDateMmDdYyyy, formatLongDate } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { HomeRoutes } from '@/navigation/destinations/HomeRoutes';
import { isReturned, type PastPayment } from '../data/pastPayments';
import { nameOfPastPayment } from '../paymentDetailsTexts';
import { PaymentActivityRow } from './PaymentActivityRow';

export const PastPaymentItem = observer(function PastPaymentItem(props: { payment: PastPayment; index: number }) {
  const { payment, index } = props;
  const { paymentDate, amount } = payment;
  const name = nameOfPastPayment(payment);
  const shownAmount = formatCurrency(Math.abs(amount));
  return (
    <PaymentActivityRow
      testID={`paymentActivityPastPaymentItem${index}`}
      title={formatDateMmDdYyyy(paymentDate)}
      note={name}
      amount={shownAmount}
      isFaulty={isReturned(payment)}
      spoken={[formatLongDate(paymentDate), name, shownAmount]}
      onPress={() => HomeRoutes.pushPastPaymentDetails({ payment })}
    />
  );
});
