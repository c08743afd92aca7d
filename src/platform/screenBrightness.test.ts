import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import { Platform } from 'react-native';
import { screenBrightness } from './screenBrightness';

jest.mock('expo-brightness');

it('gives an iPhone its own brightness back, however soon and often it is asked', async () => {
  let brightness = 0.4;
  jest.mocked(getBrightnessAsync).mockImplementation(async () => brightness);
  jest.mocked(setBrightnessAsync).mockImplementation(async value => {
    brightness = value;
  });

  screenBrightness.raise();
  await new Promise(setImmediate);
  expect(brightness).toBe(1);

  screenBrightness.raise();
  screenBrightness.restore();
  screenBrightness.restore();
  await new Promise(setImmediate);
  expect(brightness).toBe(0.4);
});

it('lights up and follows the phone’s setting again where Android cannot tell its brightness', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(getBrightnessAsync).mockRejectedValue(new Error('screen_auto_brightness_adj'));
  const steps: string[] = [];
  jest.mocked(setBrightnessAsync).mockImplementation(async value => void steps.push(`set to ${value}`));
  jest.mocked(restoreSystemBrightnessAsync).mockImplementation(async () => void steps.push('restored'));

  screenBrightness.raise();
  screenBrightness.restore();
  await new Promise(setImmediate);

  expect(steps).toEqual(['set to 1', 'restored']);
});
