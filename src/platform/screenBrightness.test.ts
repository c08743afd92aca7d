import { getBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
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
