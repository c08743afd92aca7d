/*
 * Draws the shape behind a day of a calendar: a filled circle, a ring, an icon or nothing visible.
 * The state decides which, and the colours come from the theme.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DesignIcon } from '../icons/DesignIcon';
import { useDesignTheme } from '../theme/useDesignTheme';

export type DayState = 'none' | 'selectedDay' | 'dueDay' | 'lateDay';

/** Lies behind the number of a calendar day; on a filled one that has the colour `onFill`. */
export const CalendarDayMarker = observer(function CalendarDayMarker(props: {
  state: DayState;
  size: number;
  showLateIcon?: boolean;
}) {
  const { state, size, showLateIcon = false } = props;
  const { primary, fill } = useDesignTheme().colors;
  // The icon replaces the filled circle, so a late day with it has no ground in the `fill` colour.
  // For other states `showLateIcon` changes nothing.
  if (state === 'lateDay' && showLateIcon) {
    return <DesignIcon icon="calenderLateDate" size={size} color={primary} />;
  }
  const isFilled = state === 'selectedDay' || state === 'lateDay';
  // A day in state `none` still gets an empty view of the full size.
  return (
    <View
      style={[
        { width: size, height: size, borderRadius: size / 2 },
        isFilled && { backgroundColor: fill },
        state === 'dueDay' && [styles.ring, { borderColor: primary }],
      ]}
    />
  );
});

const styles = StyleSheet.create({ ring: { borderWidth: 1 } });
