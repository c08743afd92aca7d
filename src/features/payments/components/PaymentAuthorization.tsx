import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ConsentCheckRow } from '@/components/consent/ConsentCheckRow';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { storeAndCardName } from '@/components/frames/HeaderRow';
import { clientVariables } from '@/content/clientVariables';
import { fillHtml, fillText } from '@/content/placeholders/fillValues';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { formatDate } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { AppText } from '@/design-system/text/AppText';
import { TextLink } from '@/design-system/text/TextLink';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import type { PaymentSourceChangeNotifier } from '../controllers/PaymentSourceChangeNotifier';
import { sourceAndDateTexts as texts } from '../texts/sourceAndDateTexts';

/** What the cardholder allows the bank, its terms, and the tick without which nothing is paid. */
export const PaymentAuthorization = observer(function PaymentAuthorization(props: {
  payment: PaymentSourceChangeNotifier;
}) {
  const { payment } = props;
  const { form, account } = payment;
  const { accent } = useDesignTheme().colors;
  const bankName = clientVariables().bankName ?? '';
  return (
    <View>
      <AppText testID="paymentStatementBalanceRichText" token="bodyText2">
        {fillText(texts.billpayIamauthorizingText, { bankName })}
        {account ? (
          <TextLink
            aria-label={texts.billpayTermsAndConditionCtaAccessibility}
            style={{ color: accent, fontWeight: 700 }}
            onPress={() => showTerms(payment)}
          >
            {texts.billpayTermsAndConditionCta.trim()}
          </TextLink>
        ) : (
          texts.billpayTermsAndConditionCta.trim()
        )}
      </AppText>
      <ConsentCheckRow
        testID="paymentAuthorizeCheckBox"
        errorTestID="checkBoxErrorMessageKey"
        isChecked={form.values.authorized}
        onChange={authorized => form.change({ authorized })}
        label={texts.billpayIAuthorizeText}
        errorText={form.errors.authorized}
      />
    </View>
  );
});

/** They name what stands on the page now. */
function showTerms({ account, form }: PaymentSourceChangeNotifier) {
  const pattern = 'MMM dd, yyyy';
  void showAlertCard({
    type: 'bottomSheet',
    title: texts.billpayTskDialogHeaderText,
    message: fillHtml(texts.billpayPayTyskHtmlDesc, {
      currentDate: formatDate(EasternTime.today(), pattern),
      paymentDate: formatDate(form.values.day, pattern),
      endingIn: account?.endingIn ?? '',
      amount: formatCurrency(form.values.amount).replace('$', ''),
      cardName: storeAndCardName(),
      bankName: clientVariables().bankName ?? '',
    }),
    buttons: [{ answer: 'close', label: texts.tskBillpayPrimaryCloseCta }],
    closeAnswer: 'close',
  });
}
