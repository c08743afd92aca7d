import { impactAsync } from 'expo-haptics';
import { Vibration } from 'react-native';
import { HapticFeedbackHelper } from './HapticFeedbackHelper';

jest.mock('expo-haptics', () => ({
  impactAsync: jest.fn(async () => undefined),
  ImpactFeedbackStyle: { Light: 'light', Heavy: 'heavy' },
}));

it('taps once for a button and for an error', async () => {
  await HapticFeedbackHelper.play('light');
  await HapticFeedbackHelper.play('heavy');

  expect(jest.mocked(impactAsync).mock.calls).toEqual([['light'], ['heavy']]);
});

it.each([
  { kind: 'pulse', vibrationsAtMs: [0, 500] },
  { kind: 'long', vibrationsAtMs: [0, 1000, 2500, 3500] },
] as const)('vibrates at $vibrationsAtMs ms for $kind', async ({ kind, vibrationsAtMs }) => {
  jest.useFakeTimers({ now: 0 });
  const times: number[] = [];
  jest.spyOn(Vibration, 'vibrate').mockImplementation(() => void times.push(Date.now()));

  void HapticFeedbackHelper.play(kind);
  await jest.runAllTimersAsync();

  expect(times).toEqual(vibrationsAtMs);
});
