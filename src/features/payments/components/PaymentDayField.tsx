import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { FieldLabel } from '@/components/fields/FieldLabel';
import { FieldPill } from '@/components/fields/FieldPill';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { formatLongDate, formatShortDate } from '@/core/util/dates/formatDate';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';
import { sourceAndDateTexts as texts } from '../texts/sourceAndDateTexts';

/** The day of a payment; a tap lets people choose another. */
export const PaymentDayField = observer(function PaymentDayField(props: { day: CalendarDate; onPress(): void }) {
  const { day, onPress } = props;
  const { accent } = useDesignTheme().colors;
  return (
    <View>
      <FieldLabel isFloating onPress={onPress}>
        {texts.sourceDatePayonText}
      </FieldLabel>
      <TapArea
        aria-label={`${texts.selectDateText} ${formatLongDate(day)} Double Tap to Activate`}
        testID="paymentStatementBalanceShowFullCalendar"
        hitSlop={touchSlop(44, 40)}
        onPress={onPress}
      >
        <FieldPill height={40} ground={colors.transparent} outline={accent} isFilled={false}>
          <AppText token="bodyText1" weight={700} color={accent} style={styles.day}>
            {formatShortDate(day)}
          </AppText>
          <View testID="paymentStatementBalanceShowFullCalendarIconButton" style={styles.icon}>
            <DesignIcon icon="calendar" size={20} color={accent} />
          </View>
        </FieldPill>
      </TapArea>
    </View>
  );
});

const styles = StyleSheet.create({ day: { flex: 1, paddingLeft: 10 }, icon: { paddingRight: 12 } });
