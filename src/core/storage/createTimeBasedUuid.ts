import { randomBytes } from '@/platform/crypto';

const hundredNanosecondsFrom1582To1970 = 122_192_928_000_000_000n;
let lastTime = 0n;
let ending: string | undefined;

/** A UUID of version 1: the bank reads the time of its making from it. */
export function createTimeBasedUuid(): string {
  const now = BigInt(Date.now()) * 10_000n + hundredNanosecondsFrom1582To1970;
  // Two within one millisecond differ, too.
  lastTime = now > lastTime ? now : lastTime + 1n;
  const time = lastTime.toString(16).padStart(15, '0');
  ending ??= createEnding();
  return `${time.slice(7)}-${time.slice(3, 7)}-1${time.slice(0, 3)}-${ending}`;
}

/** Clock sequence and node, chosen once for each run of the app. */
function createEnding(): string {
  const bytes = randomBytes(8);
  bytes[0] = (bytes[0] & 0x3f) | 0x80;
  // Marks the node as made up, not as the address of a network card.
  bytes[2] |= 0x01;
  const digits = Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('');
  return `${digits.slice(0, 4)}-${digits.slice(4)}`;
}
