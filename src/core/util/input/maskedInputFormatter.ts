import { limitLength } from './characterFilters';
import { caretAfter, type InputFormatter } from './inputFormatters';

const digit = /[0-9]/;

/**
 * Lays what is typed into a mask such as "###-###-####", in which each "#" takes one accepted character. The text alone
 * says what was typed so far, so a page may put another one into the field at any time.
 */
export const maskedInputFormatter =
  (mask: string, accepted = digit): InputFormatter =>
  (before, after) => {
    // The number of another country would be cut to that of a stranger in ours.
    if (hasForeignCode(after.text)) return before;
    const characters = typedCharacters(mask, after.text, accepted);
    const behindCaret = unmaskedText(after.text.slice(after.caret), accepted);
    const fitting = limitLength(slotCount(mask))(before, {
      text: characters,
      caret: characters.length - behindCaret.length,
    });
    const text = applyMask(mask, fitting.text, accepted);
    return { text, caret: caretAfter(text, fitting.caret, character => accepted.test(character)) };
  };

/** "+49 30 1234567". */
export const hasForeignCode = (phoneNumber: string) => /\+\D*[02-9]/.test(phoneNumber);

/** "5551234567" in "###-###-####" is "555-123-4567". */
export function applyMask(mask: string, text: string, accepted = digit): string {
  const characters = [...typedCharacters(mask, text, accepted)];
  let masked = '';
  for (const place of mask) {
    // What the mask adds is shown only once a character follows it, or it could not be deleted.
    if (characters.length === 0) break;
    masked += place === '#' ? characters.shift() : place;
  }
  return masked;
}

/** What was typed, without what a mask has added. */
export const unmaskedText = (text: string, accepted = digit): string =>
  [...text].filter(character => accepted.test(character)).join('');

/** Phones fill in "1-555-123-4567" where ten digits are wanted; the first one is the country's. */
const typedCharacters = (mask: string, text: string, accepted: RegExp): string =>
  unmaskedText(text, accepted).replace(slotCount(mask) === 10 ? /^1(?=\d{10})/ : '', '');

const slotCount = (mask: string) => mask.split('#').length - 1;
