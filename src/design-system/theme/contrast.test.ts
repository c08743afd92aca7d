import { contrastWithWhite, readableShade } from './contrast';

it('knows the contrast of a colour with white', () => {
  expect(contrastWithWhite('#FFFFFF')).toBeCloseTo(1);
  expect(contrastWithWhite('#000000')).toBeCloseTo(21);
  expect(contrastWithWhite('#767676')).toBeCloseTo(4.54, 2);
});

it.each(['#1C8195', '#C8102E', '#101010'])('leaves %s as the brand chose it', color => {
  expect(readableShade(color)).toBe(color);
});

it.each(['#FFB81C', '#E03C31', '#59BEC9', '#F5F5F5', '#FFFFFF', '#00FF00'])(
  'darkens %s just enough for white text on it',
  color => {
    const contrast = contrastWithWhite(readableShade(color));

    expect(contrast).toBeGreaterThanOrEqual(4.5);
    expect(contrast).toBeLessThan(4.65);
  },
);
