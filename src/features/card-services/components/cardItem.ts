import type { DropdownItem } from '@/components/selectors/SelectorProps';
import { toTitleCase } from '@/core/util/formatting/contacts';
import { spokenDigits } from '@/core/util/formatting/speech';
import { cardLockTexts as texts } from '../texts/cardLockTexts';

/** A card as people find it among others: by its holder and its last digits. */
export function cardItem(id: string, name: string, lastDigits: string): DropdownItem {
  const lines = (digits: string) => [toTitleCase(name), texts.cardNumber + digits].filter(Boolean);
  return { value: id, label: lines(lastDigits).join('\n'), spokenLabel: lines(spokenDigits(lastDigits)).join(' ') };
}
