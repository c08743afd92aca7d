import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import { Platform } from 'react-native';

/** What an iPhone's screen had before; undefined while it has that. */
let former: number | undefined;
let steps = Promise.resolve();

/** Each step waits for the one before: a quick end would overtake the beginning. A phone that refuses stays as it is. */
const inTurn = (step: () => Promise<void>) => {
  steps = steps.then(step).catch(() => undefined);
};

/** Light for what a scanner has to read. Nobody waits for it, and nothing fails by it. */
export const screenBrightness = {
  raise: () =>
    inTurn(async () => {
      // Android needs none to go back to, and some of its phones fail when asked.
      if (Platform.OS === 'ios') former ??= await getBrightnessAsync();
      await setBrightnessAsync(1);
    }),

  restore: () =>
    inTurn(async () => {
      // Android follows the phone's own setting again; iOS knows none for a single app.
      if (Platform.OS === 'android') return restoreSystemBrightnessAsync();
      if (former === undefined) return;
      const value = former;
      former = undefined;
      await setBrightnessAsync(value);
    }),
};
