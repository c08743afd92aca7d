import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { fillHtml } from '@/content/placeholders/fillValues';
import { formatShortDate } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { spokenDigits } from '@/core/util/formatting/speech';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import type { PaymentConfirmationDetails } from '../data/oneTimePayment';
import { confirmationTexts as texts } from '../texts/confirmationTexts';
import { sourceAndDateTexts } from '../texts/sourceAndDateTexts';

/** What is paid, from which account and when, with the number by which the bank knows it. */
export const ConfirmationDetails = observer(function ConfirmationDetails(props: { of: PaymentConfirmationDetails }) {
  const { payment, account, confirmationCode } = props.of;
  return (
    <WhiteCard style={styles.card}>
      <Cell text={texts.billpayConfirmationPaymentDateText} values={{ paymentdate: formatShortDate(payment.date) }} />
      <Cell
        isRight
        text={texts.billpayConfirmationPaymentAmountText}
        values={{ currencyAmount: formatCurrency(payment.amount) }}
      />
      <Cell
        text={texts.billpayConfirmationDynamicDetailsText}
        values={{ account: account.name, ending: account.endingIn }}
        spoken={`${sourceAndDateTexts.sourceDatePayfromText}, ${account.name}, Card number ending with ${spokenDigits(account.endingIn)}`}
      />
      {confirmationCode ? (
        <Cell
          isRight
          text={texts.billpayConfirmationCodeDetailsText}
          values={{ confirmationcode: confirmationCode }}
          spoken={`Confirmation Number ${confirmationCode}`}
        />
      ) : null}
    </WhiteCard>
  );
});

interface CellProps {
  text: string;
  values: Record<string, string>;
  /** What a screen reader says instead. */
  spoken?: string;
  isRight?: boolean;
}

/** A label and its value, which is what people look for. */
const Cell = observer(function Cell({ text, values, spoken, isRight }: CellProps) {
  const html = fillHtml(text.replace(/\{\{\w+\}\}/g, '<strong>$&</strong>'), values);
  return (
    <View style={isRight ? styles.right : styles.left} accessible aria-label={spoken}>
      <DesignHtmlText html={html} token="bodyText1" />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 0, rowGap: 16 },
  // There the long labels keep to one line, or their values would stand lower than those beside them.
  left: { width: '46%', paddingRight: 8 },
  right: { width: '54%' },
});
