import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';

/** Moves to 1 while something is on and back to 0 when it is not, quickly at first. */
export function useToggleAnimation(isOn: boolean, durationMs: number): Animated.Value {
  const [progress] = useState(() => new Animated.Value(isOn ? 1 : 0));
  useEffect(() => {
    const toValue = isOn ? 1 : 0;
    const easing = Easing.out(Easing.exp);
    const animation = Animated.timing(progress, { toValue, duration: durationMs, easing, useNativeDriver });
    animation.start();
    return () => animation.stop();
  }, [progress, isOn, durationMs]);
  return progress;
}
