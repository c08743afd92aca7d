import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CalendarDate, weekdayOf } from '@/core/util/dates/CalendarDate';
import { formatDate } from '@/core/util/dates/formatDate';
import { AppText } from '@/design-system/text/AppText';

interface MonthDaysProps {
  /** Some or all of one month, without a gap. */
  days: readonly CalendarDate[];
  /** Fills the place of a day. */
  renderDay(day: CalendarDate): ReactNode;
}

/** 11 January 1970 was a Sunday. */
const weekdays = Array.from({ length: 7 }, (_, index) => `1970-01-${11 + index}`);

/** The days of a month below their weekdays. */
export const MonthDays = observer(function MonthDays({ days, renderDay }: MonthDaysProps) {
  return (
    <View style={styles.grid}>
      {weekdays.map(day => (
        <View key={day} style={styles.place}>
          <AppText token="bodyText2" letterSpacing={0} aria-label={formatDate(day, 'EEEE')} style={styles.weekday}>
            {formatDate(day, 'EEE')}
          </AppText>
        </View>
      ))}
      {weekdays.slice(0, weekdayOf(days[0])).map(day => (
        <View key={`before-${day}`} style={styles.place} />
      ))}
      {days.map(day => (
        <View key={day} style={styles.place}>
          {renderDay(day)}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  place: { width: `${100 / 7}%`, height: 44, justifyContent: 'center' },
  weekday: { textAlign: 'center' },
});
