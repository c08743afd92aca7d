import { Platform } from 'react-native';

/** For the settings of `Animated`: phones run animations beside our code, browsers cannot. */
export const useNativeDriver = Platform.OS !== 'web';
