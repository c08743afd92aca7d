import { action, makeObservable, observable } from 'mobx';
import { createContext, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { glide } from '@/design-system/motion/glide';
import { easeIn } from './curves';

/** How long something takes to come in, and from how far below, in heights of each of its blocks. */
const kinds = {
  standard: { durationMs: 1000, rise: 1 },
  quickRise: { durationMs: 700, rise: 0.5 },
  shortRise: { durationMs: 500, rise: 0.1 },
  fifthRise: { durationMs: 1000, rise: 0.2 },
  thirdRise: { durationMs: 1000, rise: 0.3 },
  halfRise: { durationMs: 1000, rise: 0.5 },
  bubble: { durationMs: 750, rise: 0.2 },
  sheet: { durationMs: 150, rise: 1 },
  fade: { durationMs: 1000, rise: 0 },
};

export type EntryKind = keyof typeof kinds;

/** The one animation with which all blocks of a page, dialog or bubble fade in and rise together. */
export class EntryAnimation {
  /** 0 before, 1 when everything is in place. */
  readonly progress = new Animated.Value(0);
  readonly rise: number;
  isLeaving = false;
  private readonly durationMs: number;

  constructor(kind: EntryKind, durationMs = kinds[kind].durationMs) {
    makeObservable(this, { isLeaving: observable, leave: action });
    this.rise = kinds[kind].rise;
    this.durationMs = durationMs;
  }

  enter() {
    // On a busy phone something can be closed before it is drawn. It would come back for good.
    if (!this.isLeaving) this.run(1, easeIn);
  }

  /** Takes everything out again, backwards; `onGone` is told when nothing is left to see. */
  leave(onGone?: () => void) {
    this.isLeaving = true;
    this.run(0, Easing.out(easeIn), onGone);
  }

  private run(toValue: number, curve: (time: number) => number, onEnd?: () => void) {
    const { durationMs: duration } = this;
    glide(this.progress, { toValue, duration, easing: curve }).start(({ finished }) => finished && onEnd?.());
  }
}

const inPlace = new EntryAnimation('standard');
inPlace.progress.setValue(1);

/** Where blocks find the animation of their page. Outside of one they are simply there. */
export const EntryContext = createContext(inPlace);

/** Starts when the view is first shown and never again, however often that is drawn. */
export function useEntryAnimation(kind: EntryKind = 'standard', durationMs?: number): EntryAnimation {
  const [animation] = useState(() => new EntryAnimation(kind, durationMs));
  useEffect(() => {
    animation.enter();
    return () => animation.progress.stopAnimation();
  }, [animation]);
  return animation;
}
