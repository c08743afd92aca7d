import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { useFetched } from '@/components/loader/useFetched';
import { RadioRow } from '@/components/selectors/RadioRow';
import { fillText } from '@/content/placeholders/fillValues';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf, useController } from '@/core/scopes/useController';
import { formatWeekdayDate } from '@/core/util/dates/formatDate';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { isAfterCutOff } from '../controllers/paymentDays';
import type { SaveOnInterestController } from '../controllers/SaveOnInterestController';
import type { SpecialPaymentDate } from '../data/oneTimePayment';
import { SchedulePaymentRepository } from '../data/scheduledPayments';
import { saveOnInterestTexts as texts } from '../texts/saveOnInterestTexts';
import { showPaymentDatePicker } from './showPaymentDatePicker';

const kinds: readonly SpecialPaymentDate[] = ['today', 'dueDate', 'anotherDate'];

interface PaymentDateOptionsProps {
  calculation: SaveOnInterestController;
}

/** On which day to pay: soon, when it is due, or on a day of the calendar. */
export const PaymentDateOptions = observer(function PaymentDateOptions({ calculation }: PaymentDateOptionsProps) {
  const { form } = calculation;
  const { accent } = useDesignTheme().colors;
  const payments = useFetched(useController(SchedulePaymentRepository)) ?? [];
  const days = calculation.days();

  const openCalendar = async () => {
    const anotherDate = await showPaymentDatePicker({
      selected: days.anotherDate ?? days.today,
      dueDay: controllerOf(AccountSummaryCache).value?.payment.paymentDueDate ?? null,
      scheduledDays: payments.flatMap(({ tranDate }) => tranDate ?? []),
      endsOnDueDay: true,
    });
    if (anotherDate) form.change({ kind: 'anotherDate', anotherDate });
  };
  return (
    <WhiteCard style={styles.card}>
      <NamedGroup
        role="radiogroup"
        aria-label={fillText(texts.paymentOptionSelectPaymentGroupAccessibility, { value: kinds.length })}
      >
        {kinds.map((kind, index) => {
          const day = days[kind];
          const place = { selectedItem: index + 1, listLength: kinds.length };
          const spokenPlace = fillText(texts.paymentOptionSelectPaymentListAccessibility, place);
          return (
            <RadioRow
              key={kind}
              testID={rowTestIDs[kind]}
              radioTestID={kind === 'anotherDate' ? 'paymentOptionWithCalendar' : 'paymentOptionRadioButton'}
              isSelected={kind === form.values.kind}
              disabled={kind === 'dueDate' && !day}
              hasError={form.errors.kind !== undefined}
              aria-label={`${labelOf(kind)}, ${formatWeekdayDate(day)} ${spokenPlace}`}
              onSelect={() => (day ? form.change({ kind }) : openCalendar())}
              style={styles.row}
            >
              <View style={styles.words}>
                <AppText token="bodyText1" weight={700}>
                  {labelOf(kind)}
                </AppText>
                {day ? <AppText token="bodyText1">{formatWeekdayDate(day)}</AppText> : null}
              </View>
              {kind === 'anotherDate' ? (
                <ActionIconButton
                  icon="calendar"
                  size={23}
                  color={accent}
                  aria-label={texts.saveOnInterestDatePickerAccessibility}
                  onPress={openCalendar}
                />
              ) : null}
            </RadioRow>
          );
        })}
      </NamedGroup>
    </WhiteCard>
  );
});

const rowTestIDs = { today: 'saveOnInterestTodayButton', dueDate: 'saveOnInterestDueButton', anotherDate: undefined };

function labelOf(kind: SpecialPaymentDate): string {
  if (kind === 'dueDate') return texts.paymentOptionDueDateText;
  if (kind === 'anotherDate') return texts.paymentOptionSelectAnotherDateText;
  return isAfterCutOff() ? texts.paymentOptionTomorrowText : texts.paymentOptionTodayText;
}

const styles = StyleSheet.create({
  card: { paddingVertical: 10, paddingHorizontal: 16 },
  row: { paddingVertical: 6 },
  words: { flex: 1 },
});
