import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { useFetched } from '@/components/loader/useFetched';
import { ItemDropdownSelector } from '@/components/selectors/selectorFamily';
import { pageTexts, text } from '@/content/pageTexts';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { useController } from '@/core/scopes/useController';
import { formatDateTime, formatLongDate } from '@/core/util/dates/formatDate';
import { InlineLinkWithIcon } from '@/design-system/buttons/InlineLinkWithIcon';
import { AppText } from '@/design-system/text/AppText';
import { router } from '@/navigation/Router';
import { bankAccountItem } from '../bankAccountItem';
import type { PaymentSourceChangeNotifier } from '../controllers/PaymentSourceChangeNotifier';
import { cutOffTime, cutOffTimeText } from '../controllers/paymentDays';
import { mostBankAccounts } from '../data/bankAccounts';
import { SchedulePaymentRepository } from '../data/scheduledPayments';
import { sourceAndDateTexts as texts } from '../sourceAndDateTexts';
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
  const { accounts = [], form } = payment;
  const { values, errors, change } = form;
  return (
    <WhiteCard>
      {accounts.length > 0 ? (
        <ItemDropdownSelector
          label={texts.sourceDatePayfromText}
          hint={texts.selectPaymentSourceText}
          items={accounts.map(bankAccountItem)}
          value={values.bankAccountId}
          errorText={errors.bankAccountId}
          onChange={bankAccountId => {
            change({ bankAccountId });
            AdobeAnalyticsServices.adobeTrackAction(
              'One-Time Payment - Step Two',
              'Make a Payment Pay From Account Selection Change',
              { loggedIn: true },
            );
          }}
        />
      ) : null}
      {accounts.length < mostBankAccounts ? (
        <View style={styles.start}>
          <InlineLinkWithIcon
            testID="paymentStatementBalanceAddPaymentSourceButton"
            aria-label={texts.addPaymentSourceText}
            onPress={onAddAccount}
          >
            {texts.addNewPaymentSourceText}
          </InlineLinkWithIcon>
        </View>
      ) : (
        <AppText token="bodyText2">{texts.addNewPaymentSourceMaxAccountReachedText}</AppText>
      )}
      <PaymentDay payment={payment} />
    </WhiteCard>
  );
});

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
  start: { flexDirection: 'row' },
  due: { marginTop: 6, paddingHorizontal: 11 },
});
