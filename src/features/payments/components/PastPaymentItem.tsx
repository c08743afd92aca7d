import { observer } from 'mobx-react-lite';
import { AmountRow } from '@/components/lists/AmountRow';
import { formatDateMmDdYyyy, formatLongDate } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { HomeRoutes } from '@/navigation/destinations/HomeRoutes';
import { isReturned, type PastPayment } from '../data/pastPayments';
import { nameOfPastPayment } from '../texts/paymentDetailsTexts';

export const PastPaymentItem = observer(function PastPaymentItem(props: { payment: PastPayment; index: number }) {
  const { payment, index } = props;
  const { paymentDate, amount } = payment;
  const name = nameOfPastPayment(payment);
  const shownAmount = formatCurrency(Math.abs(amount));
  const { error } = useDesignTheme().colors;
  const color = isReturned(payment) ? error : undefined;
  return (
    <AmountRow
      testID={`paymentActivityPastPaymentItem${index}`}
      title={formatDateMmDdYyyy(paymentDate)}
      note={name}
      amount={shownAmount}
      noteColor={color}
      amountColor={color}
      spoken={[formatLongDate(paymentDate), name, shownAmount]}
      onPress={() => HomeRoutes.pushPastPaymentDetails({ payment })}
    />
  );
});
