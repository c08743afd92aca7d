import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { type CalendarDate, weekdayOf } from '@/core/util/dates/CalendarDate';
import { formatDate } from '@/core/util/dates/formatDate';
import { CalendarDayMarker } from '@/design-system/controls/CalendarDayMarker';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { announce } from '@/platform/announce';
import type { DayRange } from '../controllers/transactionFilters';

interface DateRangeCalendarProps {
  range?: DayRange;
  /** These are the days on offer. */
  firstDay: CalendarDate;
  /** Today, which has a mark. */
  today: CalendarDate;
  onChange(range: DayRange): void;
}

/** Two taps choose the first and the last day; the next tap begins anew. */
export const DateRangeCalendar = observer(function DateRangeCalendar(props: DateRangeCalendarProps) {
  const { range, firstDay, today, onChange } = props;
  const choose = (day: CalendarDate) => {
    announce('Selected');
    const isEnd = range && !range.last && day > range.first;
    onChange(isEnd ? { ...range, last: day } : { first: day });
  };
  return (
    <MonthCalendar
      opensAt={range?.first ?? today}
      firstDay={firstDay}
      lastDay={today}
      renderDay={day => (
        <CalendarDay
          day={day}
          range={range}
          isToday={day === today}
          onPress={firstDay <= day && day <= today ? () => choose(day) : undefined}
        />
      )}
    />
  );
});

interface CalendarDayProps {
  day: CalendarDate;
  range?: DayRange;
  isToday: boolean;
  /** Without it the day cannot be chosen. */
  onPress?(): void;
}

const CalendarDay = observer(function CalendarDay({ day, range, isToday, onPress }: CalendarDayProps) {
  const { primary, fill, onFill, text } = useDesignTheme().colors;
  const isEnd = day === range?.first || day === range?.last;
  const isInRange = range?.last !== undefined && range.first <= day && day <= range.last;
  const colorOutside = onPress ? primary : colors.textGrey;
  const color = isInRange ? text : colorOutside;
  const name = formatDate(day, 'EEEE dd MMMM');
  return (
    <View style={styles.place}>
      {isInRange ? <View style={[styles.band, { backgroundColor: `${fill}40` }, bandEnds(day, range)]} /> : null}
      <TapArea
        testID="daysNoUI"
        aria-label={isEnd ? `selected ${name}` : name}
        aria-checked={isEnd}
        disabled={!onPress}
        style={styles.day}
        onPress={onPress}
      >
        <View style={styles.marker}>
          <CalendarDayMarker state={isEnd ? 'selectedDay' : 'none'} size={markerSize} />
        </View>
        <AppText token="bodyText1" letterSpacing={0} weight={onPress ? 600 : 400} color={isEnd ? onFill : color}>
          {Number(day.slice(8))}
        </AppText>
        {isToday ? <View style={[styles.today, isEnd && { backgroundColor: onFill }]} /> : null}
      </TapArea>
    </View>
  );
});

/** Round at its ends and at those of each week. */
function bandEnds(day: CalendarDate, { first, last }: DayRange) {
  const begins = day === first || weekdayOf(day) === 0;
  const ends = day === last || weekdayOf(day) === 6;
  return [begins && styles.begins, ends && styles.ends];
}

const markerSize = 36;
const round = markerSize / 2;

const styles = StyleSheet.create({
  place: { height: '100%' },
  day: { flex: 1, alignItems: 'center', justifyContent: 'center', outlineOffset: -2 },
  marker: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  today: { position: 'absolute', bottom: 7, width: 5, height: 5, borderRadius: 3, backgroundColor: colors.creditGreen },
  band: { position: 'absolute', top: 4, bottom: 4, left: 0, right: 0 },
  begins: { left: 2, borderTopLeftRadius: round, borderBottomLeftRadius: round },
  ends: { right: 2, borderTopRightRadius: round, borderBottomRightRadius: round },
});
