import { Animated } from 'react-native';
import { isMotionReduced } from '@/platform/isMotionReduced';
import { useNativeDriver } from '@/platform/useNativeDriver';

export type Glide = Omit<Animated.TimingAnimationConfig, 'useNativeDriver'> & { useNativeDriver?: boolean };

/** `Animated.timing` for all that only pleases: it is over at once for people who want less motion. */
export function glide(value: Animated.Value, { duration, ...others }: Glide): Animated.CompositeAnimation {
  return Animated.timing(value, { useNativeDriver, ...others, duration: isMotionReduced() ? 0 : duration });
}
