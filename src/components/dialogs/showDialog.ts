import type { ReactElement } from 'react';
import { type AnimationOptions, insertAnimated } from '../overlays/insertAnimated';
import type { OverlayOptions } from '../overlays/OverlayRegistry';

export interface DialogOptions<Answer> extends AnimationOptions, Pick<OverlayOptions, 'lasts' | 'name' | 'staysOnTop'> {
  /** What the system's back answers; without it back does nothing. */
  backAnswer?: Answer;
  /**
   * Settles the promise with the tap instead of when the dialog has gone. The page below is in use again at once, too,
   * except with `covering`: then a second tap meets nothing.
   */
  answersAtOnce?: boolean | 'covering';
}

/**
 * Lets a dialog or sheet come in, and go with the first answer; further taps do nothing. The promise has that answer,
 * undefined when the dialog went together with its page.
 */
export function showDialog<Answer>(
  draw: (answer: (value: Answer) => void) => ReactElement,
  { backAnswer, answersAtOnce = false, ...options }: DialogOptions<Answer> = {},
): Promise<Answer | undefined> {
  return new Promise(resolve => {
    let isAnswered = false;
    const answer = (value: Answer) => {
      if (isAnswered) return;
      isAnswered = true;
      if (answersAtOnce) {
        resolve(value);
        if (answersAtOnce !== 'covering') overlay.letGo();
      }
      overlay.leave(() => resolve(value));
    };
    const overlay = insertAnimated(draw(answer), {
      ...options,
      onBack: backAnswer === undefined ? undefined : () => answer(backAnswer),
      onRemoved: () => resolve(undefined),
    });
  });
}
