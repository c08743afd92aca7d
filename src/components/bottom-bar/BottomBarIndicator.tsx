import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { glide } from '@/design-system/motion/glide';
import { screenSize } from '@/design-system/scaling/screenSize';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { Path, Svg } from '@/platform/svg';
import { easeIn } from '../motion/curves';
import { notchedBar } from './notchedBar';

const barHeight = 75;
const circleSize = 44;
/** How far the circle looks out of the bar, with its shadow. */
const roomAbove = 10;

/** Lines of growing width make a soft shadow that follows the notch. */
const shadowWidths = [2, 5, 9, 14];

interface BottomBarIndicatorProps {
  /** One for each tab. */
  icons: readonly TesselIconKey[];
  selectedIndex: number;
  /** What stands on the bar; it makes way for the notch, whose place on the bar it gets as a share of the width. */
  children?(position: Animated.Value): ReactNode;
}

/**
 * The ground of the bottom bar. A circle with the selected tab's icon floats in a notch of its top edge; on the way to
 * another tab it dips into the bar.
 */
export const BottomBarIndicator = observer(function BottomBarIndicator(props: BottomBarIndicatorProps) {
  const { icons, selectedIndex, children } = props;
  const { width } = screenSize;
  const count = icons.length;
  const { position, fromIndex, alongTheWay } = useTravel(selectedIndex, count);
  const { primary } = useDesignTheme().colors;
  const outline = notchedBar(width, barHeight, count);
  const translateX = Animated.multiply(position, width);
  // Out of range means fully there or gone: the icons change places only while the circle is out of sight.
  const newIcon = alongTheWay(-2, 0.5, 3);
  return (
    <View style={styles.room}>
      <Animated.View
        aria-hidden
        style={[
          styles.circle,
          { left: (width / count - circleSize) / 2 },
          { transform: [{ translateX }, { translateY: alongTheWay(0, barHeight, 0) }] },
        ]}
      >
        <Animated.View style={[styles.icon, { opacity: Animated.subtract(1, newIcon) }]}>
          <DesignIcon icon={icons[fromIndex]} size={24} color={primary} />
        </Animated.View>
        <Animated.View style={[styles.icon, { opacity: newIcon }]}>
          <DesignIcon icon={icons[selectedIndex]} size={24} color={primary} />
        </Animated.View>
      </Animated.View>
      <Animated.View aria-hidden style={[styles.bar, { left: -width, transform: [{ translateX }] }]}>
        <Svg
          width={3 * width}
          height={roomAbove + barHeight}
          viewBox={`0 ${-roomAbove} ${3 * width} ${roomAbove + barHeight}`}
        >
          {shadowWidths.map(strokeWidth => (
            <Path
              key={strokeWidth}
              d={outline}
              fill="none"
              stroke={colors.textNavy}
              strokeWidth={strokeWidth}
              opacity={0.025}
            />
          ))}
          <Path d={outline} fill={colors.white} />
        </Svg>
      </Animated.View>
      {children?.(position)}
    </View>
  );
});

/** Moves from tab to tab; the position is a share of the bar's width. */
function useTravel(selectedIndex: number, count: number) {
  const target = selectedIndex / count;
  const [position] = useState(() => new Animated.Value(target));
  const [way, setWay] = useState({ from: target, to: target });
  useEffect(() => {
    // Another tap can come half way.
    position.stopAnimation(from => {
      setWay({ from, to: target });
      glide(position, { toValue: target, duration: 500, easing: easeIn }).start();
    });
  }, [position, target]);

  /** A value that changes with the way: at its start, half way and at its end. */
  const alongTheWay = (start: number, middle: number, end: number) => {
    const { from, to } = way;
    const isForward = from < to;
    // Nowhere to go: the ranges would be empty.
    if (from === to) return new Animated.Value(end);
    return position.interpolate({
      inputRange: [Math.min(from, to), (from + to) / 2, Math.max(from, to)],
      outputRange: isForward ? [start, middle, end] : [end, middle, start],
      extrapolate: 'clamp',
    });
  };
  return { position, fromIndex: Math.min(Math.round(way.from * count), count - 1), alongTheWay };
}

const styles = StyleSheet.create({
  room: { height: roomAbove + barHeight, overflow: 'hidden', pointerEvents: 'box-none' },
  circle: {
    position: 'absolute',
    top: 4,
    width: circleSize,
    height: circleSize,
    borderRadius: circleSize / 2,
    backgroundColor: colors.white,
    // The first one fills the notch below the circle, where halves of the page's letters would show.
    boxShadow: `0 5px 0 2px ${colors.lineGrey}, 0 1px 4px rgba(0, 0, 0, 0.2)`,
    pointerEvents: 'none',
  },
  icon: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  bar: { position: 'absolute', pointerEvents: 'none' },
});
