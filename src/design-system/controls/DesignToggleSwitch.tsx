/*
 * Draws a switch whose thumb slides between two ends, with an icon that changes along with it. The
 * position follows `isOn` alone, so a tap moves nothing until the caller has passed the other
 * value.
 */
import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet } from 'react-native';
import { DesignIcon } from '../icons/DesignIcon';
import { useAnimatedNumber } from '../motion/useAnimatedNumber';
import { colors } from '../theme/colors';
import { useDesignTheme } from '../theme/useDesignTheme';
import { TapArea } from '../touch/TapArea';
import { touchSlop } from '../touch/touchSlop';

interface DesignToggleSwitchProps {
  isOn: boolean;
  onPress(): void;
  'aria-label': string;
  disabled?: boolean;
  testID?: string;
}

/**
 * The height is the thumb plus the gap above and below: 34 + 2 * 2 = 38. Change them together, or
 * the thumb no longer sits evenly.
 */
const track = { width: 70, height: 38 };
const thumbSize = 34;
const gap = 2;
/**
 * How far the thumb slides: 70 - 34 - 2 * 2 = 32. It then ends at 2 + 32 + 34 = 68, which leaves
 * the same gap of 2 on the right.
 */
const way = track.width - thumbSize - 2 * gap;
/** Sets it off from dark pages. */
const outlineWidth = 1.25;

export const DesignToggleSwitch = observer(function DesignToggleSwitch(props: DesignToggleSwitchProps) {
  const { isOn, ...others } = props;
  const { primary, fill } = useDesignTheme().colors;
  const position = useAnimatedNumber(isOn ? way : 0, { duration: 200 });
  return (
    <TapArea
      {...others}
      role="switch"
      aria-checked={isOn}
      hitSlop={touchSlop(track.width, track.height)}
      style={[styles.track, { backgroundColor: isOn ? fill : colors.trackGrey }]}
    >
      <Animated.View style={[styles.thumb, { transform: [{ translateX: position }] }]}>
        <DesignIcon icon={isOn ? 'success1' : 'closeInCircle'} size={26} color={primary} />
      </Animated.View>
    </TapArea>
  );
});

/**
 * The border lies inside the width of the track, so the padding is only what it leaves of the gap:
 * 2 - 1.25 = 0.75.
 */
const styles = StyleSheet.create({
  track: {
    ...track,
    borderRadius: track.height / 2,
    borderWidth: outlineWidth,
    borderColor: colors.white,
    justifyContent: 'center',
    paddingHorizontal: gap - outlineWidth,
  },
  thumb: {
    width: thumbSize,
    height: thumbSize,
    borderRadius: thumbSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    boxShadow: '0 0 5px 1.5px rgba(0, 0, 0, 0.12)',
  },
});
