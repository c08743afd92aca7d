import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Takes the keyboard and screen readers to the overlay on top, and back to where they were when all are gone. */
export function useOverlayFocus(topKey: string | undefined) {
  const overlay = useRef<View>(null);
  const formerFocus = useRef<HTMLElement | null>(null);
  useLayoutEffect(() => {
    if (topKey) {
      formerFocus.current ??= document.activeElement as HTMLElement | null;
      const view = overlay.current as unknown as HTMLElement | null;
      (view?.querySelector<HTMLElement>('[role=dialog]') ?? view)?.focus();
    } else {
      // The page may have moved on below them.
      formerFocus.current?.focus({ preventScroll: true });
      formerFocus.current = null;
    }
  }, [topKey]);
  return overlay;
}
