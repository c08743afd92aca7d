import { joinBytes } from '@/core/util/joinBytes';

const extension = 0x21;
const image = 0x2c;
const timing = 0xf9;
const application = 0xff;

/** The bytes of the colours behind a flag byte. */
const colorTableLength = (flags: number) => (flags & 0x80 ? 3 * 2 ** ((flags & 7) + 1) : 0);

function endOfData(gif: Uint8Array, start: number): number {
  let at = start;
  while (gif[at]) at += gif[at] + 1;
  return at + 1;
}

/**
 * Makes a GIF stop at its last picture, and play at this pace if one is given. Throws when it is none.
 * No player tells when a GIF is through, so the file itself has to say how long it takes.
 */
export function playOnce(file: Uint8Array, framesPerSecond?: number): { gif: Uint8Array; durationMs: number } {
  if (String.fromCharCode(...file.subarray(0, 4)) !== 'GIF8') throw new Error('not a GIF');
  const gif = file.slice();
  const kept: Uint8Array[] = [];
  let durationMs = 0;
  let keptUntil = 0;
  let at = 13 + colorTableLength(gif[10]);
  while (gif[at] === extension || gif[at] === image) {
    const start = at;
    if (gif[at] === image) {
      at = endOfData(gif, at + 11 + colorTableLength(gif[at + 9]));
      continue;
    }
    at = endOfData(gif, at + 2);
    if (gif[start + 1] === timing) {
      // In hundredths of a second. Players take less than two for a mistake and wait for ten.
      const written = gif[start + 4] + 256 * gif[start + 5];
      const delay = framesPerSecond ? Math.round(100 / framesPerSecond) : written < 2 ? 10 : written;
      gif[start + 4] = delay % 256;
      gif[start + 5] = Math.floor(delay / 256);
      durationMs += delay * 10;
    } else if (gif[start + 1] === application) {
      // This is where a file asks to be repeated.
      kept.push(gif.subarray(keptUntil, start));
      keptUntil = at;
    }
  }
  kept.push(gif.subarray(keptUntil));
  return { gif: joinBytes(kept), durationMs };
}
