import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '@/components/overlays/OverlayRegistry';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { DesignToggleSwitch } from '@/design-system/controls/DesignToggleSwitch';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import type { TransactionsController } from '../controllers/TransactionsController';
import { noFilters } from '../controllers/transactionFilters';
import { transactionFilterTexts as texts } from '../texts/transactionFilterTexts';
import { DateRangeCalendar } from './DateRangeCalendar';

/** Days of one's own instead of a billing cycle: from a calendar, or all of this year's. */
export const CustomDateSection = observer(function CustomDateSection({ list }: { list: TransactionsController }) {
  const { period } = list.filters;
  const isYearToDate = period === 'yearToDate';
  // The bank's day, as it was when the section was opened.
  const [today] = useState(EasternTime.today);
  return (
    <View style={styles.section}>
      <View>
        <View {...(isYearToDate && outOfReach)}>
          <DateRangeCalendar
            range={typeof period === 'object' ? period : undefined}
            firstDay={twoYearsBefore(today)}
            today={today}
            onChange={range => list.change({ period: range })}
          />
        </View>
        {isYearToDate ? (
          <View style={styles.cover}>
            <ImageSourceView source={texts.yearToDateBackground} fit="cover" style={StyleSheet.absoluteFill} />
            <View accessible aria-label={texts.yearToDateSelectedAccessibility} style={styles.notice}>
              <AppText token="bodyText1" weight={600}>
                {texts.yearToDateSelected}
              </AppText>
            </View>
          </View>
        ) : null}
      </View>
      <View style={styles.yearToDate}>
        <AppText token="bodyText1" weight={600}>
          {texts.yearToDate}
        </AppText>
        <DesignToggleSwitch
          isOn={isYearToDate}
          aria-label={`${texts.yearToDate} ${isYearToDate ? 'is selected' : 'is not selected'}`}
          onPress={() => list.change({ period: isYearToDate ? noFilters.period : 'yearToDate' })}
        />
      </View>
    </View>
  );
});

/** With the day before it. */
function twoYearsBefore(today: CalendarDate): CalendarDate {
  const [year, month, day] = today.split('-').map(Number);
  return new Date(Date.UTC(year - 2, month - 1, day - 1)).toISOString().slice(0, 10) as CalendarDate;
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingBottom: 16 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    overflow: 'hidden',
  },
  notice: { paddingVertical: 20, paddingHorizontal: 24, borderRadius: 10, backgroundColor: colors.white },
  yearToDate: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
