import { autorun, computed } from 'mobx';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';

/** The former page is hidden a moment after the next one has come. */
const settlingMs = 500;

/**
 * What the keyboard and screen readers were at is gone with the former page, or with a loader above it: they go on at
 * the title of the page on show.
 */
export function usePageFocus(isOnShow: { get(): boolean }) {
  const page = useRef<View>(null);
  useEffect(() => {
    const isInReach = computed(
      () => isOnShow.get() && OverlayRegistry.entries.every(({ passesTouches }) => passesTouches),
    );
    let hasJustCome = true;
    const goOn = () => {
      hasJustCome ||= !isOnShow.get();
      if (!isInReach.get()) return;
      const view = page.current as unknown as HTMLElement | null;
      const focused = document.activeElement;
      // A banner stays above the pages when its link has led to this one.
      const isAtFormerLink = hasJustCome && focused?.role === 'link' && !view?.contains(focused);
      hasJustCome = false;
      if (focused !== document.body && !isAtFormerLink) return;
      // The first page is read from its top by itself.
      if (!navigator.userActivation?.hasBeenActive) return;
      // The home has no title: it begins with the balance. Pages of others have no heading of ours.
      const title = view?.querySelector<HTMLElement>('h1, h2') ?? view;
      if (!title) return;
      title.tabIndex = -1;
      title.style.outline = 'none';
      title.focus({ preventScroll: true });
    };
    return autorun(goOn, { delay: settlingMs });
  }, [isOnShow]);
  return page;
}
