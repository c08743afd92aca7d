import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance, Keyboard, type View } from 'react-native';
import { lastTapped } from '@/design-system/touch/useTap';

/**
 * Closes the keyboard of the page that an overlay covers. Screen readers go to the overlay by themselves, and back to
 * what was tapped for it when all are gone.
 */
export function useOverlayFocus(topKey: string | undefined) {
  const opener = useRef<HostInstance | null>(null);
  useEffect(() => {
    if (topKey) {
      opener.current ??= lastTapped();
      Keyboard.dismiss();
    } else {
      if (opener.current) AccessibilityInfo.sendAccessibilityEvent(opener.current, 'focus');
      opener.current = null;
    }
  }, [topKey]);
  return useRef<View>(null);
}
