import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import type { Transaction } from '../data/transactions';
import { descriptionOf } from '../texts/transactionListTexts';
import { searchable } from './transactionFilters';

export interface SearchSuggestion {
  text: string;
  /** Tells where the words were found. */
  icon: TesselIconKey;
}

const shortestSearch = 3;
const mostSuggestions = 10;
const kinds = ['Purchase', 'Payment', 'Statement Credit', 'Returns'];

/** What somebody may be about to type. */
export function suggestSearches(transactions: readonly Transaction[], typed: string): readonly SearchSuggestion[] {
  const words = searchable(typed.trim());
  if (words.length < shortestSearch || transactions.length === 0) return [];
  const found = new Map<string, SearchSuggestion>();
  const look = (place: string, icon: TesselIconKey, text = place) => {
    if (searchable(place).includes(words) && !found.has(text)) found.set(text, { text, icon });
  };
  for (const kind of kinds) look(kind, 'transaction');
  for (const transaction of transactions) {
    const description = descriptionOf(transaction);
    look(description, 'search');
    for (const item of transaction.itemList) look(item.description, 'search');
    look(transaction.location.addressLine1, 'merchant', description);
    if (found.size >= mostSuggestions) break;
  }
  return [...found.values()];
}
