import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DesignIcon } from '../icons/DesignIcon';
import { useDesignTheme } from '../theme/useDesignTheme';

export type DayState = 'none' | 'selectedDay' | 'dueDay' | 'lateDay';

/** Lies behind the number of a calendar day. */
export const CalendarDayMarker = observer(function CalendarDayMarker(props: {
  state: DayState;
  size: number;
  showLateIcon?: boolean;
}) {
  const { state, size, showLateIcon = false } = props;
  const { colors } = useDesignTheme();
  if (state === 'lateDay' && showLateIcon) {
    return <DesignIcon icon="calenderLateDate" size={size} color={colors.primary} />;
  }
  const isFilled = state === 'selectedDay' || state === 'lateDay';
  return (
    <View
      style={[
        { width: size, height: size, borderRadius: size / 2 },
        isFilled && { backgroundColor: colors.primary },
        state === 'dueDay' && [styles.ring, { borderColor: colors.primary }],
      ]}
    />
  );
});

const styles = StyleSheet.create({ ring: { borderWidth: 1 } });
