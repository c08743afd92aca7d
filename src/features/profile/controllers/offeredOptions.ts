import type { OptionItem } from '@/content/pageTexts';

/**
 * What a selector offers: the bank's list, and what the bank has of the cardholder if that is not among it. It stays
 * chosen until somebody changes it. An entry that only repeats the hint stands for nothing.
 */
export function offeredOptions(list: readonly OptionItem[], hint: string, stored: string): readonly OptionItem[] {
  const options = list.map(option => (option.label === hint ? { ...option, value: '' } : option));
  const isListed = !stored || options.some(({ value }) => value === stored);
  return isListed ? options : [...options, { value: stored, label: stored }];
}
