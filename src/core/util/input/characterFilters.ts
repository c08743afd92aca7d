import { cutText } from '../formatting/cutText';
import type { InputFormatter } from './inputFormatters';

/** Lets only these characters into a field: `acceptOnly(/[0-9]/)`. */
export const acceptOnly =
  (accepted: RegExp): InputFormatter =>
  (_before, { text, caret }) => {
    const keep = (part: string) => [...part].filter(character => accepted.test(character)).join('');
    return { text: keep(text), caret: keep(text.slice(0, caret)).length };
  };

/** What does not fit is cut from what was just typed or pasted, never from what stands behind it. */
export const limitLength =
  (maxLength: number): InputFormatter =>
  (_before, { text, caret }) => {
    const kept = cutText(text.slice(0, caret), Math.max(0, caret - Math.max(0, text.length - maxLength)));
    return { text: kept + text.slice(caret), caret: kept.length };
  };

/** iPhones type curly quotes by themselves and make one dash of two, which the bank refuses. */
export const smartQuoteInputFormatter: InputFormatter = (_before, { text, caret }) => {
  const typed = text.replace(/[‘’]$/, "'").replace(/[“”]$/, '"').replace(/—$/, '--');
  return { text: typed, caret: caret + typed.length - text.length };
};
