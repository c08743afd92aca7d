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

/**
 * Lets only these characters be typed, and no more than fit. What a field was filled with stays as it is, also the
 * apostrophe of a name that could not be typed.
 */
export const acceptTyped =
  (accepted: RegExp, maxLength = Number.POSITIVE_INFINITY): InputFormatter =>
  (before, { text, caret }) => {
    let start = 0;
    while (start < Math.min(before.caret, caret) && text[start] === before.text[start]) start += 1;
    const kept = text.slice(0, start);
    const behind = text.slice(caret);
    const typed = acceptOnly(accepted)(before, { text: text.slice(start, caret), caret: 0 });
    const fitting = cutText(typed.text, Math.max(0, maxLength - kept.length - behind.length));
    return { text: kept + fitting + behind, caret: kept.length + fitting.length };
  };
