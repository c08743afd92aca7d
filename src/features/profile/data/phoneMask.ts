import type { InputFormatter } from '@/core/util/input/inputFormatters';
import { applyMask, hasForeignCode, maskedInputFormatter, unmaskedText } from '@/core/util/input/maskedInputFormatter';

export const phoneMask = '###-###-####';

/** Laid into the mask, the number of another country would be cut to that of a stranger here. */
export const isForeignNumber = (number: string) =>
  hasForeignCode(number) || unmaskedText(number).replace(/^1/, '').length > 10;

/** "207-555-0142"; the number of another country stays as the bank has it. */
export const readablePhone = (number: string) =>
  isForeignNumber(number) ? number.trim() : applyMask(phoneMask, number);

const typeIntoMask = maskedInputFormatter(phoneMask);

/** The first key takes the place of another country's number: any part of that could be somebody's number here. */
export const phoneFormatter: InputFormatter = (before, after) => {
  if (!isForeignNumber(before.text)) return typeIntoMask(before, after);
  let start = 0;
  while (start < before.caret && after.text[start] === before.text[start]) start += 1;
  const typed = after.text.slice(start, after.caret);
  // What was pasted may begin like the old one, and be such a number, too.
  const pasted = isForeignNumber(after.text) ? '' : after.text.slice(0, after.caret);
  const text = typed.length > 1 ? pasted : typed;
  return typeIntoMask({ text: '', caret: 0 }, { text, caret: text.length });
};
