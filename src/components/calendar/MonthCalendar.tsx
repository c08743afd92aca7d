import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addDays, type CalendarDate, weekdayOf } from '@/core/util/dates/CalendarDate';
import { formatDate } from '@/core/util/dates/formatDate';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';

interface MonthCalendarProps {
  /** A day of the month that is shown at first. */
  opensAt: CalendarDate;
  /** Nobody can turn to a month without any of these days. */
  firstDay: CalendarDate;
  lastDay: CalendarDate;
  /** Draws a day in its place, which is a seventh of the calendar wide. */
  renderDay(day: CalendarDate): ReactNode;
}

/** The days of a month in their weeks, and the ways to the other months. */
export const MonthCalendar = observer(function MonthCalendar(props: MonthCalendarProps) {
  const { opensAt, firstDay, lastDay, renderDay } = props;
  const [month, setMonth] = useState(() => firstOfMonth(opensAt));
  const weeks = weeksOf(month);
  const previous = firstOfMonth(addDays(month, -1));
  const next = firstOfMonth(addDays(month, 31));
  return (
    <View>
      <View style={styles.header}>
        <MonthArrow way="previous" onPress={firstDay < month ? () => setMonth(previous) : undefined} />
        <AppText role="heading" aria-live="polite" token="headline10">
          {formatDate(month, 'MMMM yyyy')}
        </AppText>
        <MonthArrow way="next" onPress={next <= lastDay ? () => setMonth(next) : undefined} />
      </View>
      <View style={styles.week}>
        {weeks[0].map(day => (
          <AppText
            key={day}
            aria-label={formatDate(day, 'EEEE')}
            token="bodyText2"
            letterSpacing={0}
            style={styles.weekday}
          >
            {formatDate(day, 'EEE')}
          </AppText>
        ))}
      </View>
      {weeks.map(week => (
        <View key={week[0]} style={styles.week}>
          {week.map(day => (
            <View key={day} style={styles.day}>
              {firstOfMonth(day) === month ? renderDay(day) : null}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
});

const arrows = {
  previous: { icon: 'left', testID: 'calendarViewKey1', 'aria-label': 'select for previous month' },
  next: { icon: 'right', testID: 'calendarViewKey2', 'aria-label': 'select for next month' },
} as const;

const MonthArrow = observer(function MonthArrow(props: { way: keyof typeof arrows; onPress?: () => void }) {
  const { way, onPress } = props;
  const { primary } = useDesignTheme().colors;
  return (
    <View style={styles.arrow}>
      {onPress ? <ActionIconButton {...arrows[way]} size={22} color={primary} onPress={onPress} /> : null}
    </View>
  );
});

const firstOfMonth = (day: CalendarDate) => `${day.slice(0, 7)}-01` as CalendarDate;

/** From Sunday to Saturday; the first and the last week may begin or end in another month. */
function weeksOf(month: CalendarDate): CalendarDate[][] {
  const sunday = addDays(month, -weekdayOf(month));
  return [0, 7, 14, 21, 28, 35]
    .map(start => [0, 1, 2, 3, 4, 5, 6].map(day => addDays(sunday, start + day)))
    .filter(week => week.some(day => firstOfMonth(day) === month));
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44 },
  arrow: { width: 44, alignItems: 'center' },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, textAlign: 'center', paddingBottom: 6 },
  day: { flex: 1 },
});
