/*
 * Draws two celebrations from plain views and lines, each driven by a single value that
 * `useOneRound` takes from 0 to 1. Every piece of confetti and every rocket has its own window
 * within that time, cut out by interpolation, so nothing has a timer of its own. The windows all
 * close before 1, and `onFinished` therefore comes when everything has come to rest.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { glide } from '@/design-system/motion/glide';
import { screenSize } from '@/design-system/scaling/screenSize';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { Line, Svg } from '@/platform/svg';

/** Spreads evenly without looking regular; `seed` tells one property from another. */
const scatter = (index: number, seed: number) => (index * seed) % 1;

/**
 * Computed once, so the confetti falls the same way each time. Piece 1, for example, gets left
 * 0.618, starts 0.302, drift 8.4, turns 3.46, size 10.03 and color 1. `starts` stays below 0.4,
 * because a fall takes 0.6 of the round and has to end within it.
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
  const { fill } = useDesignTheme().colors;
  // Five entries, to match `index % 5` in `pieces`.
  const tints = [fill, colors.amber, colors.accentTeal, colors.errorRed, colors.textNavy];
  const { height } = screenSize;
  return (
    <View style={styles.page}>
      {pieces.map(({ left, starts, drift, turns, size, color }, index) => {
        // Maps the piece's own window to a range of values. With starts 0.302 it falls from about
        // 785 to 2345 ms of the 2600; clamping holds it above the page before that and below it
        // afterwards.
        const fall = (outputRange: number[] | string[]) =>
          time.interpolate({ inputRange: [starts, starts + 0.6], outputRange, extrapolate: 'clamp' });
        // The moves come before the rotations: the other way round, the piece would move along its
        // own turned axes instead of down the page.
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
 * 0, 30, 60 and so on up to 330 degrees. The number is even, so long and short rays alternate all
 * the way round.
 */
const angles = Array.from({ length: 12 }, (_, ray) => (ray * 360) / 12);

/** Three rockets burst, one after the other, and stay. */
export const Firework = observer(function Firework({ onFinished }: { onFinished(): void }) {
  const time = useOneRound(1800, onFinished);
  const { fill } = useDesignTheme().colors;
  // The last one starts at 0.45 and is full grown at 0.95, still within the round. `as const`
  // keeps the percentages as literal types, which the style's types ask for.
  const bursts = [
    { color: fill, starts: 0, place: { left: '10%', top: '22%', width: '64%', height: '64%' } },
    { color: colors.amber, starts: 0.25, place: { left: '64%', top: '2%', width: '36%', height: '36%' } },
    { color: colors.accentTeal, starts: 0.45, place: { left: '70%', top: '62%', width: '30%', height: '30%' } },
  ] as const;
  return (
    <View style={StyleSheet.absoluteFill}>
      {bursts.map(({ color, starts, place }) => {
        // Three stops: within 180 ms a burst becomes opaque and grows from 0.05 to 0.6, then takes
        // 720 ms more to reach full size. Clamping keeps it invisible before its start and in
        // place after its end.
        const burst = (outputRange: number[]) =>
          time.interpolate({ inputRange: [starts, starts + 0.1, starts + 0.5], outputRange, extrapolate: 'clamp' });
        return (
          <Animated.View
            key={color}
            style={[styles.burst, place, { opacity: burst([0, 1, 1]), transform: [{ scale: burst([0.05, 0.6, 1]) }] }]}
          >
            <Svg width="100%" height="100%" viewBox="-50 -50 100 100">
              {angles.map((angle, ray) => (
                <Line
                  key={angle}
                  transform={`rotate(${angle})`}
                  x1={0}
                  y1={-18}
                  x2={0}
                  y2={ray % 2 ? -34 : -46}
                  stroke={color}
                  strokeWidth={4}
                  strokeLinecap="round"
                />
              ))}
            </Svg>
          </Animated.View>
        );
      })}
    </View>
  );
});

/** Goes from 0 to 1 once, evenly. */
function useOneRound(durationMs: number, onFinished: () => void): Animated.Value {
  const [time] = useState(() => new Animated.Value(0));
  // The effect below depends on `finish`: with a callback that changed at each drawing, the round
  // would start over.
  const finish = useLatestCallback(onFinished);
  useEffect(() => {
    const round = glide(time, { toValue: 1, duration: durationMs, easing: Easing.linear });
    // A round that is stopped early, as at unmounting, must not count as finished.
    round.start(({ finished }) => finished && finish());
    return () => round.stop();
  }, [time, durationMs, finish]);
  return time;
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  burst: { position: 'absolute' },
});
