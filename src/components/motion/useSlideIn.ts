import { useLayoutEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { glide } from '@/design-system/motion/glide';
import { screenSize } from '@/design-system/scaling/screenSize';
import { easeIn } from './curves';

/** A style for what changes with a tab: it comes in from the right. */
export function useSlideIn(tab: string) {
  const [translateX] = useState(() => new Animated.Value(0));
  const shownTab = useRef(tab);
  useLayoutEffect(() => {
    if (shownTab.current === tab) return;
    shownTab.current = tab;
    translateX.setValue(screenSize.width);
    glide(translateX, { toValue: 0, duration: 300, easing: easeIn }).start();
  }, [tab, translateX]);
  return { transform: [{ translateX }] };
}
