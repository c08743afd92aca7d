import { contrastWithWhite, groundAndText, readableShade } from './contrast';

it('knows the contrast of a colour with white', () => {
  expect(contrastWithWhite('#FFFFFF')).toBeCloseTo(1);
  expect(contrastWithWhite('#000000')).toBeCloseTo(21);
  expect(contrastWithWhite('#767676')).toBeCloseTo(4.54, 2);
});

it.each([
  { color: '#1C8195', onWhite: '#1C8195', ground: '#1C8195', text: '#FFFFFF' },
  { color: '#101010', onWhite: '#101010', ground: '#101010', text: '#FFFFFF' },
  { color: '#FFB81C', onWhite: '#9B6E0C', ground: '#FFB81C', text: '#1A1A1A' },
  { color: '#F5F5F5', onWhite: '#333333', ground: '#F5F5F5', text: '#1A1A1A' },
  { color: '#E03C31', onWhite: '#DA3A2F', ground: '#DA3A2F', text: '#FFFFFF' },
])('makes $color readable on white as $onWhite, and as a ground below $text', ({ color, onWhite, ...asGround }) => {
  expect(readableShade(color)).toBe(onWhite);
  expect(groundAndText(color)).toEqual(asGround);
});

it.each(['#FFB81C', '#E03C31', '#59BEC9', '#00FF00'])('darkens %s just enough for texts on white', color => {
  const contrast = contrastWithWhite(readableShade(color));

  expect(contrast).toBeGreaterThanOrEqual(4.5);
  expect(contrast).toBeLessThan(4.65);
});
