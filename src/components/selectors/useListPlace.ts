import { type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenSize } from '@/design-system/scaling/screenSize';
import { useKeyboardTop } from '../fields/useKeyboardTop';
import { placeList } from './placeList';

/** Where on the screen a header is, and on which side of it how much room there is for its list. */
export function useListPlace(header: RefObject<View | null>, maxHeight: number, rowCount: number) {
  const insets = useSafeAreaInsets();
  const keyboardTop = useKeyboardTop();
  const [place, setPlace] = useState({ left: 0, top: 0, width: 0, height: 0 });
  // An open keyboard closes now, and the page may move with it.
  useEffect(() => {
    header.current?.measureInWindow((left, top, width, height) =>
      setPlace({ left: left - screenSize.left, top, width, height }),
    );
  }, [header, keyboardTop]);

  const bottom = place.top + place.height;
  const room = { above: place.top - insets.top, below: screenSize.height - insets.bottom - bottom };
  return { ...place, bottom, ...placeList(room, maxHeight, rowCount) };
}
