import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { DetailRow } from '@/components/lists/DetailRow';
import { withLineBreaks } from '@/content/pageTexts';
import { fillText } from '@/content/placeholders/fillValues';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { AccountSummaryModel, type PaymentSummary } from '@/core/models/AccountSummaryModel';
import { controllerOf, useController } from '@/core/scopes/useController';
import { ordinalDay } from '@/core/util/dates/dateTexts';
import { formatCurrency } from '@/core/util/formatting/money';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { autopayLink } from '@/features/automatic-payments/autopayLink';
import { startAutopayFlow } from '@/features/automatic-payments/startAutopayFlow';
import { PaymentInfoRoutes } from '@/navigation/destinations/PaymentInfoRoutes';
import { openPaymentDueDate } from '../controllers/openPaymentDueDate';
import { dueDayTexts } from '../paymentDueDateTexts';
import { paymentInfoTexts as texts } from '../paymentInfoTexts';

/** How much credit is left, and the ways to what else can be arranged about payments. */
export const PaymentInfoCard = observer(function PaymentInfoCard() {
  const { credit, payment } = useController(AccountSummaryCache).value ?? AccountSummaryModel.empty;
  const { isCycleTransferEnabled } = useController(AccountDetailsNotifier);
  const settings = useController(SharedDataRepository).value?.accountSettings;
  return (
    <WhiteCard style={styles.card}>
      {credit.availableCredit === null ? null : (
        <View style={styles.credit}>
          <DetailRow label={texts.billpayPaymentInfoAvailableCreditText}>
            {formatCurrency(credit.availableCredit)}
          </DetailRow>
        </View>
      )}
      <LinkRow
        label={texts.billpayPaymentInfoPaymentActivityText}
        spokenLabel={texts.billpayPaymentInfoPaymentActivityTextAccessibility}
        testID="paymentActivityButton"
        onPress={openPaymentActivity}
      />
      {isCycleTransferEnabled ? (
        <DueDayRow payment={payment} isFixed={settings?.hasDueDateChangedWithinLast12Months ?? false} />
      ) : null}
      {settings?.accountTooNew === false ? (
        <LinkRow {...autopayLink()} testID="paymentInfoContent2" onPress={startAutopayFlow} />
      ) : null}
    </WhiteCard>
  );
});

function openPaymentActivity() {
  controllerOf(AlertBannerManager).removeFirstDismissible();
  void PaymentInfoRoutes.pushPaymentActivity();
}

interface DueDayRowProps {
  payment: PaymentSummary;
  /** It was changed not long ago. */
  isFixed: boolean;
}

/** On which day of the month payments are due, and the way to another one. */
const DueDayRow = observer(function DueDayRow({ payment, isFixed }: DueDayRowProps) {
  const { currentDueDay, pendingDueDay } = payment;
  const { primary } = useDesignTheme().colors;
  const dueDate = ordinalDay(currentDueDay);
  const label = fillText(dueDayTexts.paymentInfoDueDateTitle, { dueDate });
  if (!isFixed) {
    const spokenLabel = fillText(dueDayTexts.paymentInfoDueDateHeader, { dueDate });
    return (
      <LinkRow label={label} spokenLabel={spokenLabel} testID="paymentInfoContent1" onPress={openPaymentDueDate} />
    );
  }
  return (
    <View testID="paymentInfoContent1" style={[styles.ruled, styles.fixedDay]}>
      <View style={styles.labelAndIcon}>
        <AppText token="bodyText1" weight={500} letterSpacing={0} style={styles.label}>
          {label}
        </AppText>
        <DesignIcon icon={pendingDueDay ? 'clock' : 'lock'} size={20} color={primary} />
      </View>
      <AppText token="bodyText2">
        {pendingDueDay
          ? fillText(withLineBreaks(dueDayTexts.dueDateChangeInfo), { dueDate: ordinalDay(pendingDueDay) })
          : dueDayTexts.dueDateChangeConfirmedInfo}
      </AppText>
    </View>
  );
});

interface LinkRowProps {
  label: string;
  /** What a screen reader says instead. */
  spokenLabel: string;
  testID: string;
  onPress(): unknown;
}

const LinkRow = observer(function LinkRow({ label, spokenLabel, testID, onPress }: LinkRowProps) {
  const { primary } = useDesignTheme().colors;
  return (
    <TapArea
      aria-label={spokenLabel}
      testID={testID}
      style={[styles.ruled, styles.labelAndIcon]}
      onPress={() => void onPress()}
    >
      <AppText token="bodyText1" weight={500} letterSpacing={0} style={styles.label}>
        {label}
      </AppText>
      <DesignIcon icon="right" size={16} color={primary} />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  card: { gap: 0, paddingVertical: 4 },
  credit: { paddingVertical: 14 },
  ruled: { minHeight: 52, paddingVertical: 8, borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.lineGrey },
  fixedDay: { gap: 4, paddingVertical: 12 },
  labelAndIcon: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
});
