import { useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { glide } from '@/design-system/motion/glide';
import { screenSize } from '@/design-system/scaling/screenSize';
import { isViewMovedDown } from '@/platform/isViewMovedDown';

/**
 * Lets people push a sheet away by its title, which gets the handlers: past a third of its height, or with a flick.
 * Without `onClose` it stays in its place.
 */
export function useSwipeDown(onClose?: () => void) {
  const close = useLatestCallback(() => onClose?.());
  const [{ translateY, panHandlers }] = useState(() => {
    const translateY = new Animated.Value(0);
    const goBack = () => glide(translateY, { toValue: 0, duration: 200 }).start();
    let startedAtMs = 0;
    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy, numberActiveTouches }) =>
        dy > 8 && dy > Math.abs(dx) && numberActiveTouches === 1 && !isViewMovedDown(),
      // By the finger's own clock: a busy phone tells late of it.
      onPanResponderGrant: ({ nativeEvent }) => {
        startedAtMs = nativeEvent.timestamp;
      },
      onPanResponderMove: (_event, { dy }) => translateY.setValue(Math.max(0, dy)),
      onPanResponderRelease: ({ nativeEvent }, { y0, dy }) => {
        const isFlick = dy / (nativeEvent.timestamp - startedAtMs) > 0.4;
        if (isFlick || dy > (screenSize.height - y0) / 3) close();
        else goBack();
      },
      onPanResponderTerminate: goBack,
    });
    return { translateY, panHandlers };
  });
  return { translateY, panHandlers: onClose && panHandlers };
}
