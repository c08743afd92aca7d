import { crc32, deflateSync } from 'node:zlib';

/** Narrow and wide bars and gaps of Code 39, which scanners at tills read. */
const patterns: Record<string, string> = {
  '0': 'nnnwwnwnn',
  '1': 'wnnwnnnnw',
  '2': 'nnwwnnnnw',
  '3': 'wnwwnnnnn',
  '4': 'nnnwwnnnw',
  '5': 'wnnwwnnnn',
  '6': 'nnwwwnnnn',
  '7': 'nnnwnnwnw',
  '8': 'wnnwnnwnn',
  '9': 'nnwwnnwnn',
  '*': 'nwnnwnwnn',
};

const black = 0;
const white = 255;
const height = 120;

/** The digits as the bytes of a PNG picture. */
export function drawBarCode(digits: string): Buffer {
  const signs = [...`*${digits}*`].map(sign => `${patterns[sign]}n`).join('');
  const bars = [...signs].flatMap((width, index) => Array(width === 'w' ? 6 : 2).fill(index % 2 ? white : black));
  const margin = Array(20).fill(white);
  const row = Buffer.from([...margin, ...bars, ...margin]);
  // Each row begins with the kind of its compression: none.
  const rows = Array.from({ length: height }, () => Buffer.concat([Buffer.from([0]), row]));

  const header = Buffer.alloc(13);
  header.writeUInt32BE(row.length, 0);
  header.writeUInt32BE(height, 4);
  header[8] = 8;
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  return Buffer.concat([
    signature,
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(rows))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function chunk(name: string, data: Buffer): Buffer {
  const content = Buffer.concat([Buffer.from(name), data]);
  const numbers = Buffer.alloc(8);
  numbers.writeUInt32BE(data.length, 0);
  numbers.writeUInt32BE(crc32(content), 4);
  return Buffer.concat([numbers.subarray(0, 4), content, numbers.subarray(4)]);
}
