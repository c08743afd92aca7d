import type { OptionItem } from '@/content/pageTexts';
import { editNameTexts } from '../texts/editNameTexts';

/**
 * What a selector offers: the bank's list, and what the bank has of the cardholder if that is not among it. It stays
 * chosen until somebody changes it.
 */
export function offeredOptions(list: readonly OptionItem[], stored: string): readonly OptionItem[] {
  const isListed = !stored || list.some(({ value }) => value === stored);
  return isListed ? list : [...list, { value: stored, label: stored }];
}

/** The bank gets what people read, but has a spelling of its own for juniors and seniors. */
const suffixOf = (label: string) => label.replace(/^j.*/i, 'Jr.').replace(/^s.*/i, 'Sr.');

/** The first one stands for none, whatever it is called. */
export const offeredSuffixes = (stored: string) =>
  offeredOptions(
    editNameTexts.suffixes.map((suffix, index) => ({ ...suffix, value: index > 0 ? suffixOf(suffix.label) : '' })),
    stored,
  );
