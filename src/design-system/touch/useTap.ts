import { useContext, useId } from 'react';
import type { GestureResponderEvent, HostInstance } from 'react-native';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { OnShowContext } from '@/platform/OnShowContext';
import { doubleTapMs } from './doubleTapMs';

const fingerWidth = 40;

let lastTap = { control: '', atMs: 0, pageX: 0, pageY: 0 };

interface Tapped {
  view: HostInstance | null;
  /** Whether its page still is. */
  isOnShow: { get(): boolean };
}

/** Where screen readers go on when what a tap has opened is closed again. */
export const lastTapped: { current?: Tapped } = {};

/**
 * Makes the handler for taps on a control: people feel each of them. When the first tap of two has brought another
 * page or dialog, the second one meets something that nobody wanted to tap, and does nothing. A control that leads on in
 * its place is another one at each `step`.
 */
export function useTap(onPress?: () => void, step?: number) {
  const control = `${useId()} ${step}`;
  const isOnShow = useContext(OnShowContext);
  // A browser's keyboard tells no place.
  return (event?: Partial<Pick<GestureResponderEvent, 'nativeEvent' | 'currentTarget'>>) => {
    if (event?.nativeEvent && isMeantForAnother(control, event.nativeEvent)) return;
    lastTapped.current = { view: event?.currentTarget ?? null, isOnShow };
    void HapticFeedbackHelper.play('light');
    onPress?.();
  };
}

function isMeantForAnother(control: string, tap: { pageX: number; pageY: number; detail?: number }): boolean {
  const { pageX, pageY, detail } = tap;
  const atMs = Date.now();
  const isNear = Math.hypot(pageX - lastTap.pageX, pageY - lastTap.pageY) < fingerWidth;
  // Browsers count taps by themselves.
  const isSecond = detail === undefined ? isNear && atMs - lastTap.atMs < doubleTapMs : detail > 1;
  if (isSecond && control !== lastTap.control) return true;
  lastTap = { control, atMs, pageX, pageY };
  return false;
}
