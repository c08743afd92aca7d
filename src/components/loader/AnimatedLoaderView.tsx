/*
 * Draws a ring with a brighter arc on it and turns the whole once a second for as long as it is
 * mounted. One animated value runs from 0 to 1 in a loop, and its interpolation to degrees drives
 * the rotation of the view around the drawing.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { commonTexts } from '@/content/tables/commonTexts';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { Circle, Svg } from '@/platform/svg';
import { useNativeDriver } from '@/platform/useNativeDriver';

const size = 50;
const strokeWidth = 5;
/**
 * The stroke lies half on each side of the circle's line: 22.5 + 2.5 reaches exactly 25, half of
 * `size`, so the edge is not cut off.
 */
const radius = (size - strokeWidth) / 2;

/** The turning ring that says: please wait. */
export const AnimatedLoaderView = observer(function AnimatedLoaderView() {
  const { accent } = useDesignTheme().colors;
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: 1000, easing: Easing.linear, useNativeDriver }),
    );
    // The loop has no end of its own, so the cleanup has to stop it.
    turning.start();
    return () => turning.stop();
  }, [turn]);
  // 0deg and 360deg look the same, so the jump back at each new round is not seen.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  // Shared by the faint full ring and the arc. The arc's dash is 1.7 × 22.5 = 38.25 long, about 97
  // degrees; its gap of 225 exceeds the circumference of about 141, so no second dash appears.
  const ring = {
    cx: size / 2,
    cy: size / 2,
    r: radius,
    fill: 'none',
    stroke: accent,
    strokeWidth,
  };
  return (
    <Animated.View
      testID="animatedLoader"
      role="progressbar"
      aria-label={commonTexts.commonLoaderAccessibility}
      accessible
      style={{ width: size, height: size, transform: [{ rotate }] }}
    >
      <Svg width={size} height={size}>
        <Circle {...ring} opacity={0.3} />
        <Circle {...ring} strokeLinecap="round" strokeDasharray={`${radius * 1.7} ${radius * 10}`} />
      </Svg>
    </Animated.View>
  );
});
