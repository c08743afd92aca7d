import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isMotionReduced } from '@/platform/isMotionReduced';

/** How the pages of every stack come in: without a header of the system's. */
export const stackOptions = (): NativeStackNavigationOptions => ({
  headerShown: false,
  animation: isMotionReduced() ? 'none' : 'default',
});
