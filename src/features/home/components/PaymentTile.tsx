/*
 * Brings together the balance, the payment button, the minimum due, planned payments and automatic
 * payment in one tile, with the credit offer drawer beneath it. The account summary feeds the
 * parts as props, while due texts, enrolment and doubt are read by the parts from their own
 * sources. The heading stands outside the fetched part and is there from the start. What a press
 * does lies mostly in the payments feature; only the way into automatic payment has steps of its
 * own here.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { HomeTile } from '@/components/frames/HomeTile';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf, useController } from '@/core/scopes/useController';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { formatDateMmDdYyyy, formatLongDate } from '@/core/util/dates/formatDate';
import { formatCurrency, withAmount } from '@/core/util/formatting/money';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { CreditOfferDrawer } from '@/features/credit-offers/components/CreditOfferDrawer';
import { autoPayLink } from '@/features/payments/controllers/autoPayLink';
import { computeDueText } from '@/features/payments/controllers/computeDueText';
import { nextAutoPayDay } from '@/features/payments/controllers/paymentDays';
import { startAutoPayFlow } from '@/features/payments/controllers/startAutoPayFlow';
import { startPayment } from '@/features/payments/controllers/startPayment';
import { AutoPayRepository } from '@/features/payments/data/autoPay';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { paymentTileTexts as texts } from '../texts/homeTexts';
import { AccountBalances } from './AccountBalances';
import { PaymentMenuButton } from './PaymentMenuButton';
import { PlannedPayments } from './PlannedPayments';
import { StatusText } from './StatusText';

/** What is owed, what is due and when, and the ways to pay it. */
export const PaymentTile = observer(function PaymentTile() {
  const account = useController(AccountSummaryCache);
  // Comes from another source than the summary and may arrive later. The check below asks for
  // exactly false, so that automatic payment stays out while the settings are still unknown, and
  // not only for accounts that are too new.
  const settings = useController(SharedDataRepository).value?.accountSettings;
  return (
    <View>
      {/* What comes below need not make room when the figures arrive. */}
      <HomeTile style={[styles.tile, { minHeight: DesignSizeScaling.scaledHeight(310) }]}>
        <View style={styles.header}>
          <AppText role="heading" token="bodyText2" weight={600} style={styles.title}>
            {texts.currentBalance}
          </AppText>
          {account.value ? <PaymentMenuButton /> : null}
        </View>
        <FetchedPart of={account}>
          {summary => (
            <>
              <AccountBalances summary={summary} />
              <View style={styles.line} />
              <PayButton balance={summary.payment.outstandingBalance ?? 0} />
              <MinimumPayment amount={summary.payment.minimumDueAmount} />
              <PlannedPayments />
              {settings?.accountTooNew === false ? <AutoPay nextDueDate={summary.autopay.nextDueDate} /> : null}
            </>
          )}
        </FetchedPart>
      </HomeTile>
      <CreditOfferDrawer />
    </View>
  );
});

const PayButton = observer(function PayButton({ balance }: { balance: number }) {
  // One key picks both the visible text and, with "Accessibility" added, the spoken one, so the
  // texts need both forms of each key. A balance of 0, a credit below 0 and an unknown balance,
  // which the caller turns into 0, all read as goToPayments. The press does the same in either
  // case.
  const way = balance > 0 ? 'pay' : 'goToPayments';
  return (
    <PrimaryButton testID="billPayHomePageButton" aria-label={texts[`${way}Accessibility`]} onPress={startPayment}>
      {texts[way]}
    </PrimaryButton>
  );
});

const MinimumPayment = observer(function MinimumPayment({ amount }: { amount: number | null }) {
  // Takes no arguments, so the day and the past-due state do not come from the amount passed in
  // here. Either can be there without the other.
  const { dueText, spokenDueText, paymentPastDue } = computeDueText();
  // What has to be paid is told even when the bank has sent no day for it.
  if (!dueText && !amount) return null;
  // A null amount leaves just the due text. An amount of 0 is written without decimals and appears
  // only beside a due text, since the check above has already returned otherwise. 2500 cents keep
  // their zero decimals, and a negative amount is raised to 0.
  return (
    <View style={styles.due}>
      {amount === null ? null : (
        <AppText testID="minimumPaymentText" token="bodyText1" weight={600} letterSpacing={0}>
          {withAmount(texts.minimumPayment, formatCurrency(Math.max(amount, 0), { keepZeroDecimals: amount !== 0 }))}
        </AppText>
      )}
      {dueText ? (
        <AppText
          aria-label={spokenDueText}
          token="bodyText2"
          color={paymentPastDue ? colors.errorTextRed : undefined}
          weight={paymentPastDue ? 600 : undefined}
        >
          {dueText}
        </AppText>
      ) : null}
    </View>
  );
});

const AutoPay = observer(function AutoPay({ nextDueDate }: { nextDueDate: CalendarDate | null }) {
  // While this is set, the status line is left out, as neither "enrolled" nor "not enrolled" could
  // be relied on. The button remains.
  const { isInDoubt } = useController(AutoPayRepository);
  const { label, spokenLabel } = autoPayLink();
  return (
    <>
      {isInDoubt ? null : <AutoPayStatus nextDueDate={nextDueDate} />}
      <SecondaryButton testID="autoPayButton" aria-label={spokenLabel} onPress={openAutoPay}>
        {label}
      </SecondaryButton>
    </>
  );
});

const AutoPayStatus = observer(function AutoPayStatus({ nextDueDate }: { nextDueDate: CalendarDate | null }) {
  // Takes the formatter as an argument so that the screen gets the short date and the screen
  // reader the long one for the same day. If the formatter gives back an empty text, a dash stands
  // in its place.
  const nextDay = (format: typeof formatLongDate) => texts.nextAutoPay + (format(nextAutoPayDay(nextDueDate)) || '-');
  return useController(AccountSummaryCache).isAutoPayEnrolled ? (
    <StatusText icon="automaticPayment" testID="nextAutopayDate" aria-label={nextDay(formatLongDate)}>
      {nextDay(formatDateMmDdYyyy)}
    </StatusText>
  ) : (
    <StatusText icon="automaticPayment" testID="autopayStatus">
      {texts.autopay + texts.notEnrolled}
    </StatusText>
  );
});

/**
 * Has three steps in a fixed order: the terms, the flow, the banner. If the terms are not accepted
 * it ends at the first, and both the flow and the banner are left alone.
 */
async function openAutoPay() {
  // Asked here already: whoever declines the terms has not gone on from the banner.
  if (!(await controllerOf(BottomBarController).ensurePaymentTermsAccepted())) return;
  // Not awaited, so the banner goes when the flow starts and not when it ends.
  void startAutoPayFlow('Secure Home');
  controllerOf(AlertBannerManager).removeFirstDismissible();
}

const styles = StyleSheet.create({
  // Above the offer that looks out from under it.
  tile: { zIndex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  line: { height: 1.5, backgroundColor: colors.lineGrey },
  due: { alignItems: 'center' },
});
