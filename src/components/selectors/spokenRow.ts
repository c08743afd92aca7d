import { fillText } from '@/content/placeholders/fillValues';
import type { DropdownItem } from './SelectorProps';

/** "Savings, 2 of 3", and the bank's own words around it where there are any. */
export function spokenRow(item: DropdownItem, index: number, count: number, words = '{{semanticsValue}}'): string {
  // Without the comma the last digits of an account would run into its place.
  return fillText(words, { semanticsValue: `${item.spokenLabel ?? item.label}, ${index + 1} of ${count}` });
}
