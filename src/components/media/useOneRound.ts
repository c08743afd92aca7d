import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { useNativeDriver } from '@/platform/useNativeDriver';

/** Goes from 0 to 1 once, evenly. */
export function useOneRound(durationMs: number, onFinished: () => void): Animated.Value {
  const [time] = useState(() => new Animated.Value(0));
  const finish = useLatestCallback(onFinished);
  useEffect(() => {
    const round = Animated.timing(time, { toValue: 1, duration: durationMs, easing: Easing.linear, useNativeDriver });
    round.start(({ finished }) => finished && finish());
    return () => round.stop();
  }, [time, durationMs, finish]);
  return time;
}
