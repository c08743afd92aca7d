import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Keyboard, type View } from 'react-native';
import { lastTapped } from '@/design-system/touch/useTap';

/**
 * Closes the keyboard of the page that an overlay covers. Screen readers go to the overlay by themselves, and back to
 * what was tapped for it when all are gone, if that is still on show.
 */
export function useOverlayFocus(topKey: string | undefined) {
  const opener = useRef<typeof lastTapped.current>(undefined);
  useEffect(() => {
    if (topKey) {
      opener.current ??= lastTapped.current;
      Keyboard.dismiss();
      return;
    }
    if (!opener.current) return;
    const { view, isOnShow } = opener.current;
    if (view && isOnShow.get()) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
    // What was tapped in the overlays is gone with them, and the next one may come without a tap.
    lastTapped.current = opener.current;
    opener.current = undefined;
  }, [topKey]);
  return useRef<View>(null);
}
