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
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import type { PaymentDatePickerController } from '../controllers/PaymentDatePickerController';
import { datePickerTexts as texts } from '../datePickerTexts';

interface PaymentMonthProps {
  /** Those of one month that are on offer. */
  days: readonly CalendarDate[];
  dueDay: CalendarDate | null;
  picker: PaymentDatePickerController;
  onPick(day: CalendarDate): void;
}

/** A month of the calendar, from its first day on offer. */
export const PaymentMonth = observer(function PaymentMonth({ days, dueDay, picker, onPick }: PaymentMonthProps) {
  const { chosen, canChoose } = picker;
  return (
    <View>
      <AppText role="heading" token="headline10" style={styles.title}>
        {formatDate(days[0], 'MMMM yyyy').toUpperCase()}
      </AppText>
      <MonthDays
        days={days}
        renderDay={day => (
          <PaymentCalendarDay
            day={day}
            dueDay={dueDay}
            isSelected={day === chosen}
            canChoose={canChoose(day)}
            onPress={() => onPick(day)}
          />
        )}
      />
    </View>
  );
});

interface PaymentCalendarDayProps {
  day: CalendarDate;
  dueDay: CalendarDate | null;
  isSelected: boolean;
  canChoose: boolean;
  onPress(): void;
}

const PaymentCalendarDay = observer(function PaymentCalendarDay(props: PaymentCalendarDayProps) {
  const { day, dueDay, isSelected, canChoose, onPress } = props;
  const { primary, text } = useDesignTheme().colors;
  const { value: summary } = useController(AccountSummaryCache);
  const isLate = dueDay !== null && day > dueDay;
  const hasMinimumDue = (summary?.payment.minimumDueAmount ?? 0) > 0;
  const state = stateOf({ isSelected, isDue: day === dueDay, isLate: isLate && hasMinimumDue });
  const color = isSelected ? colors.white : primary;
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
      <AppText token="bodyText1" letterSpacing={0} weight={canChoose ? 700 : 400} color={canChoose ? color : text}>
        {formatDate(day, 'dd')}
      </AppText>
      {state in marks ? (
        <AppText
          testID="dueDateText"
          size={9}
          letterSpacing={0}
          color={isSelected ? colors.white : text}
          style={styles.word}
        >
          {marks[state as keyof typeof marks]}
        </AppText>
      ) : null}
    </TapArea>
  );
});

const marks = { dueDay: 'Due', lateDay: 'Late' };

function stateOf({ isSelected, isDue, isLate }: Record<'isSelected' | 'isDue' | 'isLate', boolean>): DayState {
  if (isSelected) return isLate ? 'lateDay' : 'selectedDay';
  return isDue ? 'dueDay' : 'none';
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', marginBottom: 4 },
  day: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  mark: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  word: { marginTop: -5 },
});
