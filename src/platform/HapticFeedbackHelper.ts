import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { Vibration } from 'react-native';
import { wait } from '@/core/util/wait';

/**
 * `light` for taps, which `TapArea` and links play by themselves; `heavy` when an error opens, `pulse` when something
 * has succeeded, `long` for locking a card.
 */
export type HapticKind = 'light' | 'heavy' | 'pulse' | 'long';

const pausesInMs = { pulse: [0], long: [500, 1000, 500] };

export const HapticFeedbackHelper = {
  /** Nobody waits for it, and a phone that cannot do it stays still. */
  async play(kind: HapticKind) {
    if (kind === 'pulse' || kind === 'long') return vibrateSequence(pausesInMs[kind]);
    const style = kind === 'light' ? ImpactFeedbackStyle.Light : ImpactFeedbackStyle.Heavy;
    await impactAsync(style).catch(() => undefined);
  },
};

/** One vibration before each pause and one after the last. */
async function vibrateSequence(pauses: readonly number[]) {
  for (const pause of pauses) {
    Vibration.vibrate();
    await wait(pause + 500);
  }
  Vibration.vibrate();
}
