import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';
import { isMotionReduced } from '@/platform/isMotionReduced';

interface StackedPage {
  route: { key: string };
  navigation: { getState(): { routes: readonly { key: string }[] } };
}

/** How the pages of every stack come in: without a header of the system's. */
export const stackOptions = ({ route, navigation }: StackedPage): NativeStackNavigationOptions => ({
  headerShown: false,
  animation: isMotionReduced() ? 'none' : 'default',
  ...(Platform.OS === 'web' && keepSize(navigation.getState().routes.at(-1)?.key !== route.key)),
});

/** In browsers a covered page would have no size any more, and its long list would lose the place. */
const keepSize = (isCovered: boolean): NativeStackNavigationOptions => ({
  presentation: 'transparentModal',
  contentStyle: isCovered && ({ visibility: 'hidden' } as object),
});
