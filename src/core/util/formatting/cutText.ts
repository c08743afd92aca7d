// Phones have no segmenter. These go on with the character before them: the second half of a pair, accents, and what
// emojis are joined or coloured with.
const continuation = /^(?:[\uDC00-\uDFFF]|[\u0300-\u036F]|\u200D|\u20E3|\uFE0F|\uD83C[\uDFFB-\uDFFF])/;
// Two letters are one flag.
const flagLetter = /^\uD83C[\uDDE6-\uDDFF]/;
const flagLetters = /(?:\uD83C[\uDDE6-\uDDFF])*$/;

/** The start of a text, at most so long. What shows as one character, as an emoji does, stays whole or goes. */
export function cutText(text: string, maxLength: number): string {
  let end = Math.min(maxLength, text.length);
  while (end > 0 && isWithinCharacter(text.slice(0, end), text.slice(end, end + 2))) end -= 1;
  return text.slice(0, end);
}

function isWithinCharacter(before: string, after: string): boolean {
  if (continuation.test(after) || (after !== '' && before.endsWith('\u200D'))) return true;
  return flagLetter.test(after) && (flagLetters.exec(before)?.[0].length ?? 0) % 4 === 2;
}
