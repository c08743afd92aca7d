import { useEffect, useRef } from 'react';
import { Keyboard, type View } from 'react-native';

/** Closes the keyboard of the page that an overlay covers; screen readers go to the overlay by themselves. */
export function useOverlayFocus(topKey: string | undefined) {
  useEffect(() => {
    if (topKey) Keyboard.dismiss();
  }, [topKey]);
  return useRef<View>(null);
}
