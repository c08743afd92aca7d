import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { DetailRow } from '@/components/lists/DetailRow';
import { LinkList, type LinkListEntry } from '@/components/lists/LinkList';
import { withLineBreaks } from '@/content/pageTexts';
import { fillText } from '@/content/placeholders/fillValues';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { AccountSummaryModel, type PaymentSummary } from '@/core/models/AccountSummaryModel';
import { controllerOf, useController } from '@/core/scopes/useController';
import { ordinalDay } from '@/core/util/dates/dateTexts';
import { formatCurrency } from '@/core/util/formatting/money';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { PaymentInfoRoutes } from '@/navigation/destinations/PaymentInfoRoutes';
import { autoPayLink } from '../controllers/autoPayLink';
import { openPaymentDueDate } from '../controllers/openPaymentDueDate';
import { startAutoPayFlow } from '../controllers/startAutoPayFlow';
import { dueDayTexts } from '../texts/paymentDueDateTexts';
import { paymentInfoTexts as texts } from '../texts/paymentInfoTexts';

/** How much credit is left, and the ways to what else can be arranged about payments. */
export const PaymentInfoCard = observer(function PaymentInfoCard() {
  const { credit, payment } = useController(AccountSummaryCache).value ?? AccountSummaryModel.empty;
  const { isCycleTransferEnabled, isDueDayFixed } = useController(AccountDetailsNotifier);
  const settings = useController(SharedDataRepository).value?.accountSettings;
  const links: LinkListEntry[] = [
    {
      label: texts.billpayPaymentInfoPaymentActivityText,
      spokenLabel: texts.billpayPaymentInfoPaymentActivityTextAccessibility,
      testID: 'paymentActivityButton',
      open: showPaymentActivity,
    },
    {
      isOffered: isCycleTransferEnabled && !isDueDayFixed,
      label: withDueDay(dueDayTexts.paymentInfoDueDateTitle, payment.currentDueDay),
      spokenLabel: withDueDay(dueDayTexts.paymentInfoDueDateHeader, payment.currentDueDay),
      testID: 'paymentInfoContent1',
      open: openPaymentDueDate,
    },
    {
      ...autoPayLink(),
      isOffered: settings?.accountTooNew === false,
      testID: 'paymentInfoContent2',
      open: () => startAutoPayFlow('Payment Info'),
    },
  ];
  return (
    <WhiteCard>
      {credit.availableCredit === null ? null : (
        <DetailRow label={texts.billpayPaymentInfoAvailableCreditText}>
          {formatCurrency(credit.availableCredit)}
        </DetailRow>
      )}
      {isCycleTransferEnabled && isDueDayFixed ? <FixedDueDay payment={payment} /> : null}
      <View style={styles.links}>
        <LinkList entries={links} />
      </View>
    </WhiteCard>
  );
});

const withDueDay = (text: string, day: number) => fillText(text, { dueDate: ordinalDay(day) });

function showPaymentActivity() {
  controllerOf(AlertBannerManager).removeFirstDismissible();
  return PaymentInfoRoutes.pushPaymentActivity();
}

/** After a change: the day on which payments are due, and why it cannot be changed again. */
const FixedDueDay = observer(function FixedDueDay({ payment }: { payment: PaymentSummary }) {
  const { currentDueDay, pendingDueDay } = payment;
  return (
    <View testID="paymentInfoContent1" style={styles.dueDay}>
      <AppText token="bodyText1" letterSpacing={0}>
        {withDueDay(dueDayTexts.paymentInfoDueDateTitle, currentDueDay)}
      </AppText>
      <AppText token="bodyText2">
        {pendingDueDay
          ? withDueDay(withLineBreaks(dueDayTexts.dueDateChangeInfo), pendingDueDay)
          : dueDayTexts.dueDateChangeConfirmedInfo}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  dueDay: { gap: 4 },
  links: { marginBottom: -8, paddingTop: 4, borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.lineGrey },
});
