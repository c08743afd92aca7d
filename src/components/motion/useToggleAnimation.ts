import { type Animated, Easing } from 'react-native';
import { useAnimatedNumber } from '@/design-system/motion/useAnimatedNumber';

/** Moves to 1 while something is on and back to 0 when it is not, quickly at first. */
export const useToggleAnimation = (isOn: boolean, duration: number): Animated.Value =>
  useAnimatedNumber(isOn ? 1 : 0, { duration, easing: Easing.out(Easing.exp) });
