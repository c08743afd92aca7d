import { observer } from 'mobx-react-lite';
import { type ReactNode, useDeferredValue } from 'react';

/**
 * Leaves its children for the second frame, so that the first one comes sooner. For pages with which the app starts;
 * keep the room for them.
 */
export const AfterFirstFrame = observer(function AfterFirstFrame({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
});
