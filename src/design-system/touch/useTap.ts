import { createContext, useContext, useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent, HostInstance } from 'react-native';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { OnShowContext } from '@/platform/OnShowContext';

const doubleTapMs = 500;
/** Less than from a field to the first row of its list, which quick people mean. */
const fingerWidth = 30;
/** What was there at the last tap may be a neighbour that is meant, such as the next day of a calendar. */
const neighbourWidth = 16;

/** What a finger meets: a control, at each of its steps another one. */
interface Target {
  page: { get(): boolean };
  step?: number | boolean;
  /** By the clock that touches have, too. The time of day would go on while the phone sleeps. */
  cameAtMs: number;
  /** When it turned round into this one, in its place; 0 if it has always been like this. */
  turnedAtMs: number;
}

let lastTap: { target?: Target; atMs: number; pageX: number; pageY: number } = { atMs: 0, pageX: 0, pageY: 0 };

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
 * its place is another one at each `step`, and takes no tap just after it has turned round.
 */
export function useTap(onPress?: () => void, step?: number | boolean) {
  const isOnShow = useContext(OnShowContext);
  const noticeTap = useContext(TapContext);
  const target = useRef<Target>(null!);
  useLayoutEffect(() => {
    const nowMs = performance.now();
    target.current = { page: isOnShow, step, cameAtMs: nowMs, turnedAtMs: target.current ? nowMs : 0 };
  }, [isOnShow, step]);
  // A browser's keyboard tells no place.
  return (event?: Partial<Pick<GestureResponderEvent, 'nativeEvent' | 'currentTarget' | 'timeStamp'>>) => {
    if (event?.nativeEvent && isMeantForAnother(target.current, event.nativeEvent, event.timeStamp)) return;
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

function isMeantForAnother(target: Target, tap: Tap, timeStamp = performance.now()): boolean {
  const { pageX, pageY, timestamp: atMs = timeStamp, detail = 1, pointerType } = tap;
  const isNew = target.cameAtMs > lastTap.atMs || target.page !== lastTap.target?.page;
  const isNear = Math.hypot(pageX - lastTap.pageX, pageY - lastTap.pageY) < (isNew ? fingerWidth : neighbourWidth);
  const isEarly = atMs - Math.max(lastTap.atMs, target.turnedAtMs) < doubleTapMs;
  // Browsers count the clicks of a mouse, and a keyboard's as 0. Of fingers they call each tap the first.
  const isCountRight = pointerType === 'mouse' || detail === 0;
  if (target !== lastTap.target && (isCountRight ? detail > 1 : isNear && isEarly)) return true;
  lastTap = { target, atMs, pageX, pageY };
  return false;
}
