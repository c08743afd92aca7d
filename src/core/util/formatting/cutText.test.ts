import { cutText } from './cutText';

it.each([
  ['abc', 2, 'ab'],
  ['abc', 5, 'abc'],
  ['Hi 😀!', 4, 'Hi '],
  ['Hi 😀!', 5, 'Hi 😀'],
  ['👍🏽 ok', 3, ''],
  ['❤️', 1, ''],
  ['👩‍👧 us', 4, ''],
  ['👩‍👧 us', 5, '👩‍👧'],
  ['🇺🇸🇨🇦', 6, '🇺🇸'],
  ['🇺🇸🇨🇦', 2, ''],
  ['Jose\u0301', 4, 'Jos'],
])('cuts "%s" after %s at most: "%s"', (text, maxLength, start) => {
  expect(cutText(text, maxLength)).toBe(start);
});
