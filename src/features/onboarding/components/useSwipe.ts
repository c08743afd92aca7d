import { useState } from 'react';
import { PanResponder } from 'react-native';

const shortestSwipe = 50;

/** Handlers for a view on which people swipe to the next or back to the former page. */
export function useSwipe(next: () => void, back: () => void) {
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > Math.abs(dy),
      onPanResponderRelease: (_event, { dx }) => {
        if (dx < -shortestSwipe) next();
        if (dx > shortestSwipe) back();
      },
    }),
  );
  return responder.panHandlers;
}
