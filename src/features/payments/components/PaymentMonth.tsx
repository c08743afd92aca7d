import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MonthDays } from '@/components/calendar/MonthDays';
import { fillText } from '@/content/placeholders/fillValues';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { useController } from '@/core/scopes/useController';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { formatDate, formatLongDate } from '@/core/util/dates/formatDate';
import { CalendarDayMarker, type DayState } from '@/design-system/controls/CalendarDayMarker';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import type { PaymentDatePickerController } from '../controllers/PaymentDatePickerController';
import { datePickerTexts as texts } from '../texts/datePickerTexts';

interface PaymentMonthProps {
  /** Those of one month that are on offer. */
  days: readonly CalendarDate[];
  picker: PaymentDatePickerController;
  onPick(day: CalendarDate): void;
}

/** A month of the calendar, from its first day on offer. */
export const PaymentMonth = observer(function PaymentMonth({ days, picker, onPick }: PaymentMonthProps) {
  return (
    <View>
      <AppText role="heading" token="headline10" style={styles.title}>
        {formatDate(days[0], 'MMMM yyyy').toUpperCase()}
      </AppText>
      <MonthDays
        days={days}
        renderDay={day => <PaymentCalendarDay day={day} picker={picker} onPress={() => onPick(day)} />}
      />
    </View>
  );
});

interface PaymentCalendarDayProps {
  day: CalendarDate;
  picker: PaymentDatePickerController;
  onPress(): void;
}

const PaymentCalendarDay = observer(function PaymentCalendarDay({ day, picker, onPress }: PaymentCalendarDayProps) {
  const { primary, onFill, text } = useDesignTheme().colors;
  const { value: summary } = useController(AccountSummaryCache);
  const isSelected = day === picker.chosen;
  const isLate = picker.isLate(day);
  const costsFees = isLate && (summary?.payment.minimumDueAmount ?? 0) > 0;
  const unselected = picker.isDue(day) ? 'dueDay' : 'none';
  const selected = costsFees ? 'lateDay' : 'selectedDay';
  const state: DayState = isSelected ? selected : unselected;
  const mark = marks[state];
  const canChoose = picker.canChoose(day);
  const color = isSelected ? onFill : text;
  const label = fillText(isLate ? texts.lateDateAccessibilityText : texts.selectDateAccessibilityText, {
    date: formatLongDate(day),
  });
  return (
    <TapArea
      role="radio"
      aria-checked={isSelected}
      aria-label={isSelected ? `${label} Selected` : label}
      testID="datePickerCalendar"
      disabled={!canChoose}
      aria-hidden={!canChoose}
      style={styles.day}
      onPress={onPress}
    >
      <View style={styles.mark}>
        <CalendarDayMarker state={state} size={40} />
      </View>
      <AppText
        token="bodyText1"
        letterSpacing={0}
        weight={canChoose ? 700 : 400}
        color={canChoose && !isSelected ? primary : color}
      >
        {formatDate(day, 'dd')}
      </AppText>
      {mark ? (
        <AppText testID="dueDateText" size={9} letterSpacing={0} color={color} style={styles.word}>
          {mark}
        </AppText>
      ) : null}
    </TapArea>
  );
});

/** What stands below the number of a day. */
const marks: Record<DayState, string> = { none: '', selectedDay: '', dueDay: 'Due', lateDay: 'Late' };

const styles = StyleSheet.create({
  title: { textAlign: 'center', marginBottom: 4 },
  day: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  mark: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  word: { marginTop: -5 },
});
