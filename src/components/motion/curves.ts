import { Easing } from 'react-native';

/** Begins slowly. */
export const easeIn = Easing.bezier(0.42, 0, 1, 1);
/** Ends slowly. */
export const easeOut = Easing.bezier(0, 0, 0.58, 1);
