import { playOnce } from './playOnce';

const bytes = (...parts: (string | number[])[]) =>
  Uint8Array.from(parts.flatMap(part => (typeof part === 'string' ? [...part].map(c => c.charCodeAt(0)) : part)));

const header = ['GIF89a', [1, 0, 1, 0, 0x80, 0, 0], [0, 0, 0, 255, 255, 255]];
const forEver = [[0x21, 0xff, 11], 'NETSCAPE2.0', [3, 1, 0, 0, 0]];
const frame = (delay: number) => [
  [0x21, 0xf9, 4, 0, delay, 0, 0, 0],
  [0x2c, 0, 0, 0, 0, 1, 0, 1, 0, 0, 2, 2, 0x44, 1, 0],
];
const end = [0x3b];

it('takes the endless repetition out and says how long one round lasts', () => {
  const { gif, durationMs } = playOnce(bytes(...header, ...forEver, ...frame(5), ...frame(0), end));
  expect(gif).toEqual(bytes(...header, ...frame(5), ...frame(10), end));
  expect(durationMs).toBe(150);
});

it('plays at another pace', () => {
  const { gif, durationMs } = playOnce(bytes(...header, ...frame(5), ...frame(50), end), 20);
  expect(gif).toEqual(bytes(...header, ...frame(5), ...frame(5), end));
  expect(durationMs).toBe(100);
});

it('refuses what is no GIF, as an error page', () => {
  expect(() => playOnce(bytes('<html></html>'))).toThrow('not a GIF');
});
