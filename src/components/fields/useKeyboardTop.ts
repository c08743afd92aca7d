import { useEffect, useState } from 'react';
import { screenSize } from '@/design-system/scaling/screenSize';
import { watchKeyboardTop } from '@/platform/watchKeyboardTop';

/** Down to where the screen is free: the top of the keyboard, or the end of the screen. */
export function useKeyboardTop(): number {
  const [top = screenSize.height, setTop] = useState<number>();
  useEffect(() => watchKeyboardTop(setTop), []);
  return top;
}
