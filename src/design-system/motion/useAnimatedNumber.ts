import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { useNativeDriver } from '@/platform/useNativeDriver';

type Timing = Omit<Animated.TimingAnimationConfig, 'toValue' | 'useNativeDriver'> & { useNativeDriver?: boolean };

/** A number for styles, which moves to its new value when that changes. */
export function useAnimatedNumber(value: number, timing: Timing): Animated.Value {
  const [number] = useState(() => new Animated.Value(value));
  const goal = useRef(value);
  const move = useLatestCallback(() => Animated.timing(number, { useNativeDriver, ...timing, toValue: value }));
  useEffect(() => {
    // It begins where it belongs, and a page with many of them would be busy for nothing.
    if (goal.current === value) return;
    goal.current = value;
    const animation = move();
    animation.start();
    return () => animation.stop();
  }, [value, move]);
  return number;
}
