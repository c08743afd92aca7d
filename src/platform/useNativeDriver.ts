import { Platform } from 'react-native';

/** Animations run beside our code on phones. Browsers have no such driver and warn when asked for it. */
export const useNativeDriver = Platform.OS !== 'web';
