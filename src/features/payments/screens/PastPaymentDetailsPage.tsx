import { observer } from 'mobx-react-lite';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { DetailRow } from '@/components/lists/DetailRow';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { useController } from '@/core/scopes/useController';
import { formatDateMmDdYyyy, formatLongDate } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import type { PastPaymentArgs } from '@/navigation/destinations/PaymentInfoRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { PaymentHeading } from '../components/PaymentHeading';
import { PaymentPage } from '../components/PaymentPage';
import { isReturned } from '../data/pastPayments';
import { nameOfPastPayment, paymentDetailsTexts as texts } from '../texts/paymentDetailsTexts';

/** One payment that was made, and whether it came back. */
export const PastPaymentDetailsPage = observer(function PastPaymentDetailsPage({ extra }: PageProps<PastPaymentArgs>) {
  const { payment } = extra;
  const { paymentDate } = payment;
  const { isCycleTransferEnabled } = useController(AccountDetailsNotifier);
  const amount = formatCurrency(Math.abs(payment.amount));
  return (
    <PaymentPage onBack={() => router.pop()}>
      <PaymentHeading name={nameOfPastPayment(payment)} amount={amount} isFaulty={isReturned(payment)} />
      <WhiteCard>
        {paymentDate ? (
          <DetailRow label={texts.paymentDate} spoken={formatLongDate(paymentDate)}>
            {formatDateMmDdYyyy(paymentDate)}
          </DetailRow>
        ) : null}
        <DetailRow label={texts.paymentAmount}>{amount}</DetailRow>
      </WhiteCard>
      {isReturned(payment) ? <AppText token="bodyText1">{texts.paymentReturnedInfo}</AppText> : null}
      {isCycleTransferEnabled && !isReturned(payment) ? (
        <DesignHtmlText
          testID="pastPaymentDetailsHtmlFooter"
          token="bodyText1"
          html={texts.requestDifferentDueDateInfoOfPastPayment}
        />
      ) : null}
    </PaymentPage>
  );
});
