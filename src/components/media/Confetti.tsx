/*
 * Lets 45 coloured pieces fall down the page, all driven by the one value from `useOneRound`. Each
 * piece reads its own stretch of that value through interpolation, so they start at different
 * moments without timers of their own.
 */
import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet, View } from 'react-native';
import { screenSize } from '@/design-system/scaling/screenSize';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { useOneRound } from './useOneRound';

/** Spreads evenly without looking regular; `seed` tells one property from another. */
const scatter = (index: number, seed: number) => (index * seed) % 1;

/**
 * Fixed for as long as the app runs. Piece 2, for example, gets left 0.236, starts 0.204, drift
 * -43.2, turns 2.92, size 12.06 and color 2.
 */
const pieces = Array.from({ length: 45 }, (_, index) => ({
  left: scatter(index, 0.618),
  starts: scatter(index, 0.755) * 0.4,
  drift: (scatter(index, 0.57) - 0.5) * 120,
  turns: 1 + 3 * scatter(index, 0.82),
  size: 8 + 7 * scatter(index, 0.29),
  color: index % 5,
}));

/** Falls over the whole page once. */
export const Confetti = observer(function Confetti({ onFinished }: { onFinished(): void }) {
  const time = useOneRound(2600, onFinished);
  const { primary } = useDesignTheme().colors;
  const tints = [primary, colors.amber, colors.accentTeal, colors.errorRed, colors.textNavy];
  const { height } = screenSize;
  return (
    <View style={styles.page}>
      {pieces.map(({ left, starts, drift, turns, size, color }, index) => {
        // Piece 2 falls from about 530 to 2090 ms of the 2600. As `starts` is below 0.4, each fall
        // ends before the round does.
        const fall = (outputRange: number[] | string[]) =>
          time.interpolate({ inputRange: [starts, starts + 0.6], outputRange, extrapolate: 'clamp' });
        // Moving first and rotating last keeps the path straight, whatever way the piece is
        // turned.
        const transform = [
          { translateY: fall([-20, height + 20]) },
          { translateX: fall([0, drift]) },
          { rotate: fall(['0deg', `${360 * turns}deg`]) },
          // Seen from the side now and then, as paper is.
          { rotateX: fall(['0deg', `${720 * turns}deg`]) },
        ];
        return (
          <Animated.View
            key={index}
            style={{
              position: 'absolute',
              left: `${100 * left}%`,
              width: size,
              height: size * 0.6,
              backgroundColor: tints[color],
              transform,
            }}
          />
        );
      })}
    </View>
  );
});

/**
 * Clips the pieces that wait above the page, have fallen below it or drift past its sides.
 */
const styles = StyleSheet.create({ page: { ...StyleSheet.absoluteFill, overflow: 'hidden' } });
