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

/** Editors may write "SR", but the bank knows juniors and seniors by one spelling only. */
const spelledForBank = (suffix: string) => suffix.replace(/^j.*/i, 'Jr.').replace(/^s.*/i, 'Sr.');

/** The first one stands for none, whatever it is called. */
export const offeredSuffixes = (stored: string) =>
  offeredOptions(
    editNameTexts.suffixes.map((suffix, index) => ({
      ...suffix,
      value: index > 0 ? spelledForBank(suffix.value || suffix.label) : '',
    })),
    stored,
  );
