import type { HostInstance } from 'react-native';

/** The page scrolls there itself: the browser's own scrolling would get in its way. */
export const moveFocusTo = (view: HostInstance) => (view as unknown as HTMLElement).focus({ preventScroll: true });
