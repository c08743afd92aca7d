import { fillText } from '@/content/placeholders/fillValues';
import type { DropdownItem } from './SelectorProps';

/** "Savings 2 of 3", and the bank's own words around it where there are any. */
export function spokenRow(item: DropdownItem, index: number, count: number, words = '{{semanticsValue}}'): string {
  const { label, spokenLabel = label } = item;
  // The last digits of an account must not run into its place.
  const pause = /\d$/.test(spokenLabel) ? ',' : '';
  return fillText(words, { semanticsValue: `${spokenLabel}${pause} ${index + 1} of ${count}` });
}
