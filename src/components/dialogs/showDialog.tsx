import { observer } from 'mobx-react-lite';
import { type ReactElement, type ReactNode, useEffect } from 'react';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { EntryAnimation, EntryContext, type EntryKind } from '../motion/EntryAnimation';
import { type OverlayOptions, OverlayRegistry } from '../overlays/OverlayRegistry';

interface DialogOptions<T> extends Pick<OverlayOptions, 'lasts' | 'name'> {
  entry?: EntryKind;
  durationMs?: number;
  /** What the system's back button answers; 'ignore' for what has to be waited for. */
  back?: T | 'ignore';
  /** Settles the promise with the tap instead of when the dialog has gone. */
  answersAtOnce?: boolean;
}

/**
 * Lets a dialog or sheet come in, and go with the first answer; further taps do nothing. The promise has that answer,
 * undefined when the dialog went together with its page.
 */
export function showDialog<T>(
  draw: (answer: (value: T) => void) => ReactElement,
  { entry, durationMs, back, answersAtOnce = false, ...options }: DialogOptions<T> = {},
): Promise<T | undefined> {
  return new Promise(resolve => {
    const animation = new EntryAnimation(entry ?? 'standard', durationMs);
    let isAnswered = false;
    const answer = (value?: T) => {
      if (isAnswered) return;
      isAnswered = true;
      void HapticFeedbackHelper.play('light');
      if (answersAtOnce) resolve(value);
      animation.leave(() => {
        resolve(value);
        overlay.remove();
      });
    };
    const overlay = OverlayRegistry.insert(<Entering animation={animation}>{draw(answer)}</Entering>, {
      ...options,
      onBack: back === 'ignore' ? 'ignore' : () => answer(back),
      onRemoved: () => resolve(undefined),
    });
  });
}

const Entering = observer(function Entering({
  animation,
  children,
}: {
  animation: EntryAnimation;
  children: ReactNode;
}) {
  useEffect(() => {
    animation.enter();
    return () => animation.progress.stopAnimation();
  }, [animation]);
  return <EntryContext value={animation}>{children}</EntryContext>;
});
