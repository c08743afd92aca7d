/*
 * Supplies the wording for the list of declined transactions and works out which buyer, if any, to
 * name beside a purchase.
 */
import { cta, image, pageTexts, text } from '@/content/pageTexts';
import { toTitleCase } from '@/core/util/formatting/contacts';

/**
 * The spoken text of loadMore names 10 transactions and 60 days, so it has to follow any change to
 * the size of a batch or the span listed.
 */
export const declinedTransactionsTexts = pageTexts('cardLockUnlockPage', {
  title: text('lock-unlock-declined-transactions', 'Declined transactions'),
  none: text('empty-declined-transactions', 'You don’t have any declined transactions.'),
  cardLocked: text('declined-transactions-fail-status', 'Declined: Card locked'),
  accountEnding: text('declined-transactions-account-ending-number', 'Account ending in ••••'),
  loadMore: cta(
    'decline-transaction-activity-load-more-cta',
    'Load More',
    'Review 10 more decline transactions from within the last 60 days',
  ),
});

export const declinedTransactionsPictures = pageTexts('recentRewardActivityPage', {
  background: image(
    'recent-reward-activity-page-background-image',
    'assets/images/ui_images/bg_transactions_statements.png',
  ),
});

/** Whose purchase it was, where it was not the cardholder's own: a name, or the last digits of a card. */
export function buyerText(firstName: string, own: { firstName: string; accountNoEndingIn: string }): string {
  const name = toTitleCase(firstName);
  // Either the cardholder's last digits or first name may arrive as firstName. Both first names go
  // through toTitleCase, so a difference in capitals alone does not make a stranger of the
  // cardholder.
  if ([own.accountNoEndingIn, toTitleCase(own.firstName)].includes(name)) return '';
  // Only a value made up entirely of digits counts as a card: "4321" becomes "Account ending in
  // ••••4321".
  return /^\d+$/.test(name) ? declinedTransactionsTexts.accountEnding + name : name;
}
