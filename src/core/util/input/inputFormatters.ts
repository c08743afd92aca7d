import { toCents } from '../../records/conversions';
import { groupThousands } from '../formatting/money';
import { acceptOnly, limitLength } from './characterFilters';

/** What a text field holds, and where the caret stands in it. */
export interface EditValue {
  text: string;
  caret: number;
}

/** Turns what an edit made of a field's value into what the field shows instead. */
export type InputFormatter = (before: EditValue, after: EditValue) => EditValue;

/**
 * An amount whose last digits are cents: the keys 1 2 3 4 5 give $123.45. A text that is put into the field beforehand
 * needs all its decimals, or the next key misreads it. A leading minus stays; fields that want none must refuse it.
 */
export const currencyInputFormatter =
  (decimalDigits = 2): InputFormatter =>
  (_before, { text }) => {
    const sign = text.startsWith('-') ? '-' : '';
    // Where only whole dollars are asked for, cents do not count. Their point stays, or 1 2 . 5 0 would become $1,250.
    const typed = decimalDigits > 0 ? text : text.split('.')[0];
    const point = decimalDigits > 0 || typed !== text ? '.' : '';
    const digits = digitsOf(typed);
    if (/^0{2,3}$|^$/.test(digits)) return caretAtEnd(sign);

    const padded = digits.replace(/^0+/, '').padStart(decimalDigits + 1, '0');
    const dollars = groupThousands(padded.slice(0, padded.length - decimalDigits));
    const cents = padded.slice(padded.length - decimalDigits);
    return caretAtEnd(`${sign}$${dollars}${point}${cents}`);
  };

/** The amount that such a field shows; undefined while there is none. */
export const typedAmount = (text: string) => toCents(text.replace(/[$,]/g, ''));

/** MM/DD/YYYY. A month above 12 or a day above 31 keeps its first digit: 1 3 gives 01/. */
export const dateInputFormatter: InputFormatter = (before, after) => {
  if (!hasGrown(before, after)) return after;
  if (after.text.length > 10) return before;
  let digits = digitsOf(after.text).slice(0, 8);
  if (digits.length === 2 && Number(digits) > 12) digits = `0${digits[0]}`;
  if (digits.length === 4 && Number(digits.slice(2)) > 31) digits = `${digits.slice(0, 2)}0${digits[2]}`;
  const text = digits.replace(/^(\d{2})/, '$1/').replace(/^(\d{2}\/\d{2})/, '$1/');
  if (after.caret === after.text.length) return caretAtEnd(text);
  return { text, caret: caretAfter(text, digitsOf(after.text.slice(0, after.caret)).length, isNot('/')) };
};

/** Puts the separator of a mask such as "XX/XX" in front of the character that follows it. */
export const separatorInputFormatter =
  (mask: string, separator: string): InputFormatter =>
  (before, after) => {
    if (!hasGrown(before, after)) return after;
    const characters = without(separator, after.text);
    if (characters.length > without(separator, mask).length) return before;
    let text = '';
    for (const character of characters) text += (mask[text.length] === separator ? separator : '') + character;
    return {
      text,
      caret: caretAfter(text, without(separator, after.text.slice(0, after.caret)).length, isNot(separator)),
    };
  };

/** At most six letters or digits; of a ZIP code with nine digits, as phones fill it in, the first five. */
export const alphanumericMaskFormatter: InputFormatter = (before, after) => {
  const code = acceptOnly(/[a-zA-Z0-9]/)(before, after);
  return limitLength(/^\d{6}/.test(code.text) ? 5 : 6)(before, code);
};

const digitsOf = (text: string) => text.replace(/\D/g, '');
const without = (separator: string, text: string) => text.replaceAll(separator, '');
const caretAtEnd = (text: string): EditValue => ({ text, caret: text.length });

/**
 * Deletions are shown as they are. When somebody types faster than the field is redrawn, the separators of the last
 * text are not in the new one, so the digits count, too.
 */
const hasGrown = (before: EditValue, after: EditValue) =>
  after.text.length > before.text.length || digitsOf(after.text).length > digitsOf(before.text).length;

const isNot = (separator: string) => (character: string) => character !== separator;

/** Behind the given number of typed characters; those that a format has added do not count. */
export function caretAfter(text: string, count: number, isTyped: (character: string) => boolean): number {
  let caret = 0;
  for (let left = count; left > 0 && caret < text.length; caret += 1) if (isTyped(text[caret])) left -= 1;
  return caret;
}
