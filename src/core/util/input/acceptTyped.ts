import { cutText } from '../formatting/cutText';
import { acceptOnly } from './characterFilters';
import type { InputFormatter } from './inputFormatters';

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
    // NFD parts "é" into "e" and its accent: where accents are refused, the letter stays.
    const typed = acceptOnly(accepted)(before, { text: text.slice(start, caret).normalize('NFD'), caret: 0 });
    const fitting = cutText(typed.text, Math.max(0, maxLength - kept.length - behind.length));
    return { text: kept + fitting + behind, caret: kept.length + fitting.length };
  };
