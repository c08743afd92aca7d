/*
 * Draws the sea behind the slides in layers and lets one animated value move them all. That value
 * runs evenly from 0 to 1; the slowing down lies in the damped curves for the object's rise and
 * the waves' swing, which interpolate samples into tables. The animation's name only picks the
 * object, never the movement.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { entryOf } from '@/core/records/json';
import { glide } from '@/design-system/motion/glide';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { colors } from '@/design-system/theme/colors';
import { Ellipse, Path, Svg } from '@/platform/svg';
import { sceneObjects } from './sceneObjects';

/** How far the waves swing to either side. */
const swing = 40;

// The way of a movement that comes to rest, in small steps: native animations know no other curves.
const steps = Array.from({ length: 61 }, (_, step) => step / 60);
/**
 * Samples a curve at 61 points; the animation runs straight between them.
 */
const interpolate = (time: Animated.Value, position: (time: number) => number) =>
  time.interpolate({ inputRange: steps, outputRange: steps.map(position) });

/** A wave as wide as the design, repeated beyond its edges; all below it is water. */
const wave = (top: number, height: number) =>
  `M-375 ${top}${`c62 ${-height} 125 ${-height} 187.5 0s125 ${height} 187.5 0`.repeat(3)}V812H-375z`;

interface OnboardingSceneProps {
  /** The name of the built-in animation. */
  animation: string;
  /** Shows the end at once. */
  isAtEnd: boolean;
}

/** Something rises from a calm sea, and the waves come to rest. */
export const OnboardingScene = observer(function OnboardingScene({ animation, isAtEnd }: OnboardingSceneProps) {
  // Made once, so a later change of isAtEnd has no effect on a scene already drawn.
  const [time] = useState(() => new Animated.Value(isAtEnd ? 1 : 0));
  useEffect(() => {
    // At the end already, this runs from 1 to 1 and nothing moves.
    const run = glide(time, { toValue: 1, duration: 3500, easing: Easing.linear });
    run.start();
    return () => run.stop();
  }, [time]);

  // A name without a drawing gets the first one in sceneObjects.
  const SceneObject = entryOf(sceneObjects, animation) ?? Object.values(sceneObjects)[0];
  const size = Math.min(DesignSizeScaling.scaledWidth(400), DesignSizeScaling.scaledHeight(400));
  // Starts one full size below its resting place, overshoots and settles. With a size of 400: 400
  // at 0, about -27 at 0.3, and practically 0 at 1.
  const rise = interpolate(time, t => size * Math.exp(-9 * t) * Math.cos(10 * t));
  // The order is the depth: the last waves cover the object's lower part, so it seems to stand in
  // the water.
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="0 0 375 812" preserveAspectRatio="none">
        <Ellipse cx={187.5} cy={560} rx={310} ry={310} fill={colors.textNavy} />
      </Svg>
      <Waves time={time} swing={swing} paths={[{ d: wave(540, 32), fill: colors.brandTeal }]} />
      <Animated.View
        style={[
          styles.object,
          { width: size, height: size, marginLeft: -size / 2, top: DesignSizeScaling.scaledHeight(436) - size / 2 },
          { transform: [{ translateY: rise }] },
        ]}
      >
        <Svg width={size} height={size} viewBox="-200 -200 400 400">
          <SceneObject />
        </Svg>
      </Animated.View>
      <Waves
        time={time}
        swing={-swing}
        paths={[
          { d: wave(598, -30), fill: colors.accentTeal },
          { d: wave(668, 26), fill: colors.white },
        ]}
      />
    </View>
  );
});

interface WavesProps {
  time: Animated.Value;
  swing: number;
  paths: { d: string; fill: string }[];
}

const Waves = observer(function Waves({ time, swing: first, paths }: WavesProps) {
  // Taken from the constant, as the prop may be negative. The layer and its viewBox grow by the
  // same 40 on either side, so the swing bares no edge.
  const margin = DesignSizeScaling.scaledWidth(swing);
  // Begins and ends at 0. With 40 it is about 24 to the right at one sixth of the time; with -40
  // it mirrors that.
  const translateX = interpolate(time, t =>
    DesignSizeScaling.scaledWidth(first * Math.exp(-3 * t) * Math.sin(3 * Math.PI * t)),
  );
  return (
    <Animated.View style={[styles.waves, { left: -margin, right: -margin, transform: [{ translateX }] }]}>
      <Svg width="100%" height="100%" viewBox={`${-swing} 0 ${375 + 2 * swing} 812`} preserveAspectRatio="none">
        {paths.map(path => (
          <Path key={path.d} {...path} />
        ))}
      </Svg>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  waves: { position: 'absolute', top: 0, bottom: 0 },
  object: { position: 'absolute', left: '50%' },
});
