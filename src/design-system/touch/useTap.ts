import { createContext, useContext, useId, useMemo } from 'react';
import type { GestureResponderEvent, HostInstance } from 'react-native';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { OnShowContext } from '@/platform/OnShowContext';
import { doubleTapMs } from './doubleTapMs';

const fingerWidth = 40;
/** What was on show at the first tap may be a neighbour that is meant, such as the next day of a calendar. */
const neighbourWidth = 16;

let lastTap = { control: '', atMs: 0, pageX: 0, pageY: 0 };

interface Tapped {
  view: HostInstance | null;
  /** Whether its page still is. */
  isOnShow: { get(): boolean };
}

/** Where screen readers go on when what a tap has opened is closed again. */
export const lastTapped: { current?: Tapped } = {};

/** Told of each tap on the controls below it, also of those by screen readers and keyboards, which bring no touch. */
export const TapContext = createContext<() => void>(() => undefined);

/**
 * Makes the handler for taps on a control: people feel each of them. When the first tap of two has brought another
 * page or dialog, the second one meets something that nobody wanted to tap, and does nothing. A control that leads on in
 * its place is another one at each `step`.
 */
export function useTap(onPress?: () => void, step?: number | boolean) {
  const control = `${useId()} ${step}`;
  const isOnShow = useContext(OnShowContext);
  const noticeTap = useContext(TapContext);
  /** The last one when this control came, or took its step. */
  const [tapBefore] = useMemo(() => [lastTap, step], [step]);
  // A browser's keyboard tells no place.
  return (event?: Partial<Pick<GestureResponderEvent, 'nativeEvent' | 'currentTarget' | 'timeStamp'>>) => {
    const isNew = tapBefore === lastTap || lastTapped.current?.isOnShow !== isOnShow;
    const width = isNew ? fingerWidth : neighbourWidth;
    if (event?.nativeEvent && isMeantForAnother(control, width, event.nativeEvent, event.timeStamp)) return;
    lastTapped.current = { view: event?.currentTarget ?? null, isOnShow };
    void HapticFeedbackHelper.play('light');
    noticeTap();
    onPress?.();
  };
}

interface Tap {
  pageX: number;
  pageY: number;
  /** Only on phones, where `timeStamp` is when the app got to it: late, if it was busy drawing the next page. */
  timestamp?: number;
  /** Only in browsers, as `pointerType`. */
  detail?: number;
  pointerType?: string;
}

function isMeantForAnother(control: string, width: number, tap: Tap, timeStamp = Date.now()): boolean {
  const { pageX, pageY, timestamp: atMs = timeStamp, detail = 1, pointerType } = tap;
  const isNear = Math.hypot(pageX - lastTap.pageX, pageY - lastTap.pageY) < width;
  // Browsers count the clicks of a mouse, and a keyboard's as 0. Of fingers they call each tap the first.
  const isCountRight = pointerType === 'mouse' || detail === 0;
  const isSecond = isCountRight ? detail > 1 : isNear && atMs - lastTap.atMs < doubleTapMs;
  if (isSecond && control !== lastTap.control) return true;
  lastTap = { control, atMs, pageX, pageY };
  return false;
}
