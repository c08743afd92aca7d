import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { type Glide, glide } from './glide';

/** A number for styles, which moves to its new value when that changes. */
export function useAnimatedNumber(value: number, timing: Omit<Glide, 'toValue'>): Animated.Value {
  const [number] = useState(() => new Animated.Value(value));
  const goal = useRef(value);
  const move = useLatestCallback(() => glide(number, { ...timing, toValue: value }));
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
