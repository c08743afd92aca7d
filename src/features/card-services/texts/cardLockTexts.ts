/*
 * Supplies the wording for locking and unlocking cards and for recurring charges on a locked card,
 * and picks the label that leads to the lock page. The ids are also names on the content server,
 * so even an odd spelling has to stay as it is there. Most groups are plain lookups; cardLockLabel
 * is the one piece of logic, and it draws on both the page's own titles and a private group of
 * menu labels.
 */
import { cta, html, image, pageTexts, spokenCta, spokenText, text } from '@/content/pageTexts';

/**
 * Two kinds of placeholder occur here and both need filling before display: double braces in the
 * help text, and percent signs around baseUrl and clientName in wentWrong. The latter sit inside a
 * link, which leads nowhere useful until they are replaced. The titles lockCard and lockCards also
 * serve as labels in cardLockLabel, so rewording them changes that label too.
 */
export const cardLockTexts = pageTexts('cardLockUnlockPage', {
  lockAndUnlock: text('lock_unlock_title', 'Lock & unlock cards'),
  cardIsLocked: text('locked-state-title-single-card', 'Your card is locked'),
  lockCard: text('lock-card-page-title-text', 'Lock card'),
  lockCards: text('lock-cards-page-title-text', 'Lock cards'),
  noCards: text('lock-unlock-no-cards', 'Your account has no cards that can be locked.'),
  unlockCard: cta('locked-state-cta-unlock-card', 'Unlock card'),
  aboutLocking: text(
    'lock-page-Description-text',
    'Locking your card will temporarily stop purchases,cash advances,and balance transfers on a physical card.\n\nYou can still enable recurring charges and other activity.\n\nPlease continue to pay your bill and manage your account while the card is locked.\n\nYou can dispute transactions or deactivate and request a new card.',
  ),
  aboutUnlocking: text(
    'unLock-page-Description-text',
    'Once you unlock your card, it will be active, and you’ll be able to make purchases again.',
  ),
  help: html(
    'lock-unlock-help-contents',
    '<p>If you need help, send us a message through <a href="/SmcCompose" title="Go to Secure Message Center">Secure Message Center</a> or contact customer care at {{clientCsPhone}} (TDD/TTY:{{bankPhoneTddTty}}<span class="tesselmobile">).</span></p>',
  ),
  cardNumber: text('lock-unlock-amex-card-number-text', 'American Express •'),
  declinedTransactions: html(
    'lock-unlock-decline-transaction-history',
    '<p> <a href="/SmcCompose.html" title="Declined transaction history">Declined transaction history ></a> </p>',
  ),
  errorTitle: text('card-lock-unlock-error-title', 'Error'),
  // "Clock" on the content server, too.
  wentWrongTitle: text('card-clock-unlock-error-message-title', 'Something went wrong.'),
  wentWrong: html(
    'unlocked-state-error-content',
    '<p>Oops. There\'s a technical issue. To lock your card, please go to <a href="https://%baseUrl%/ac/%clientName%/public/home" title="Lock your card on Account Center">Account Center</a>.</p>\n',
  ),
});

/**
 * Turning the setting on and off each has its own title, question and spoken confirmation, while
 * the visible "Confirm" is the same for both. Pick all three by the state being switched to. The
 * promise of an email about declined transactions is repeated in emailNote, turnOn and turnOff.
 */
export const recurringChargesTexts = pageTexts('cardLockUnlockPage', {
  recurringCharges: text('lock-unlock-recurring-charge', 'Recurring charges'),
  on: text('lock-unlock-recurring-charge-status-on', 'On'),
  off: text('lock-unlock-recurring-charge-status-off', 'Off'),
  allow: text('lock-unlock-allow-recurring-charges', 'Allow recurring charges\n while locked'),
  emailNote: text('lock-unlock-decline-transaction-email', 'You’ll get an email when a transaction is declined.'),
  turnOnTitle: text('lock-unlock-recurring-charges-on-title', 'Turn on recurring charges'),
  turnOffTitle: text('lock-unlock-recurring-charges-off-title', 'Turn off recurring charges'),
  turnOn: html(
    'lock-unlock-recurring-charges-on-description',
    '<p>Are you sure you want to turn on recurring charges?<br><br><br>You’ll get an email when a transaction is declined.</p>',
  ),
  turnOff: html(
    'lock-unlock-recurring-charges-off-description',
    "<p>Are you sure you want to turn off recurring charges? This may include streaming subscriptions, memberships and monthly bills.</p>\n<p>You'll get an email when a transaction is declined.</p>\n",
  ),
  confirm: cta('lock-unlock-recurring-charges-confirm-cta', 'Confirm'),
  cancel: cta('lock-unlock-recurring-charges-cancel-cta', 'Cancel'),
  confirmOn: spokenText('lock-unlock-recurring-confirm-on', 'Confirm turning on recurring charges'),
  confirmOff: spokenText('lock-unlock-recurring-confirm-off', 'Confirm turning off recurring charges'),
});

/** What is said when a card has been locked. */
export const cardLockedTexts = pageTexts('cardLockUnlockPage', {
  close: spokenCta('account-setting-lock-success-alert-close-cta', 'Close the card unlock dialog'),
  done: cta('account-setting-lock-success-alert-done-cta', 'Done', 'Continue to close the dialog'),
  updateEmail: html(
    'account-setting-lock-success-email-text',
    '<p>The email we have for you is <strong>{{email}}</strong> If that email is wrong, please <a href="/EditYourEmail" title="Go to edit email page">update it now</a><span class="tesselmobile">.</span></p>',
  ),
});

/**
 * Separate from cardLockedTexts because the picture's id belongs to the secureHomePage page name.
 */
export const lockedCardPicture = pageTexts('secureHomePage', {
  picture: image('tilted-locked-credit-card-image', 'assets/images/ui_images/tessel_cashback_tilted_locked.png'),
});

const menuTexts = pageTexts('accountSettingMainPage', {
  unlockCard: cta('account-setting-unlock-card', 'Unlock card'),
  unlockCards: cta('account-setting-cards-unlock', 'Unlock cards'),
});

/** What the way to the lock page is called: it says what can be done there just now. */
export function cardLockLabel(locks: readonly boolean[]): string {
  // An empty list must be caught first: it is neither one card nor contains a locked one, so it
  // would otherwise end up as "Lock cards".
  if (locks.length === 0) return cardLockTexts.lockAndUnlock;
  const isOne = locks.length === 1;
  // True stands for a locked card, and a single one is enough to offer unlocking. The number of
  // cards in the list, not of locked ones, decides the plural: [true] gives "Unlock card", [true,
  // false] gives "Unlock cards".
  if (locks.includes(true)) return isOne ? menuTexts.unlockCard : menuTexts.unlockCards;
  // Reached only when no card is locked: [false] gives "Lock card", [false, false] gives "Lock
  // cards".
  return isOne ? cardLockTexts.lockCard : cardLockTexts.lockCards;
}
