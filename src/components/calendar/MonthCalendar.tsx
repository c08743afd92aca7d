import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addDays, type CalendarDate, daysBetween } from '@/core/util/dates/CalendarDate';
import { formatDate } from '@/core/util/dates/formatDate';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { announce } from '@/platform/announce';
import { MonthDays } from './MonthDays';

interface MonthCalendarProps {
  /** A day of the month that is shown at first. */
  opensAt: CalendarDate;
  /** Nobody can turn to a month without any of these days. */
  firstDay: CalendarDate;
  lastDay: CalendarDate;
  renderDay(day: CalendarDate): ReactNode;
}

/** One month, and the ways to the others. */
export const MonthCalendar = observer(function MonthCalendar(props: MonthCalendarProps) {
  const { opensAt, firstDay, lastDay, renderDay } = props;
  const [month, setMonth] = useState(() => firstOfMonth(opensAt));
  const next = firstOfMonth(addDays(month, 31));
  const days = Array.from({ length: daysBetween(month, next) }, (_, index) => addDays(month, index));
  const turnTo = (day: CalendarDate) => {
    setMonth(firstOfMonth(day));
    announce(nameOf(day));
  };
  return (
    <View>
      <View style={styles.header}>
        <MonthArrow way="previous" onPress={firstDay < month ? () => turnTo(addDays(month, -1)) : undefined} />
        <AppText role="heading" token="headline10">
          {nameOf(month)}
        </AppText>
        <MonthArrow way="next" onPress={next <= lastDay ? () => turnTo(next) : undefined} />
      </View>
      <MonthDays days={days} renderDay={renderDay} />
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

const nameOf = (month: CalendarDate) => formatDate(month, 'MMMM yyyy');

const firstOfMonth = (day: CalendarDate) => `${day.slice(0, 7)}-01` as CalendarDate;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44 },
  arrow: { width: 44, alignItems: 'center' },
});
