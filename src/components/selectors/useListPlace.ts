import { compareStructural } from 'mobx';
import { type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenSize } from '@/design-system/scaling/screenSize';

/** Where on the screen a header is, and on which side of it how much room there is for its list. */
export function useListPlace(header: RefObject<View | null>, maxHeight: number, rowCount: number) {
  const insets = useSafeAreaInsets();
  const [place, setPlace] = useState({ left: 0, top: 0, width: 0, height: 0 });
  // It may still move: with a page that is coming in, or with the keyboard, which closes now.
  useEffect(() => {
    const follow = () =>
      header.current?.measureInWindow((left, top, width, height) => {
        const next = { left: left - screenSize.left, top, width, height };
        setPlace(last => (compareStructural(last, next) ? last : next));
      });
    follow();
    const timer = setInterval(follow, 50);
    return () => clearInterval(timer);
  }, [header]);

  const bottom = place.top + place.height;
  const room = { above: place.top - insets.top, below: screenSize.height - insets.bottom - bottom };
  return { ...place, bottom, ...placeList(room, maxHeight, rowCount) };
}

export const rowHeight = 40;

/** Keeps the list clear of the edge of the screen. */
const margin = 8;

interface Room {
  above: number;
  below: number;
}

/** Lists open downwards where the highest one fits, else upwards, and are never higher than the room on their side. */
export function placeList({ above, below }: Room, maxHeight: number, rowCount: number) {
  const opensUpward = below <= maxHeight && (above >= maxHeight || above > below);
  const height = Math.min(maxHeight, (opensUpward ? above : below) - margin);
  // Half a row at the end tells that there are more.
  const halfRows = Math.floor(height / rowHeight - 0.5) + 0.5;
  return { opensUpward, listHeight: rowCount * rowHeight > height ? halfRows * rowHeight : height };
}
