import type { ViewStyle } from 'react-native';

/** What a page has to add to its content, so that it can scroll on while a keyboard lies over it: phones do that. */
export const useKeyboardRoom = (): ViewStyle | undefined => undefined;
