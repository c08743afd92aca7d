import { cta, pageTexts, text } from '@/content/pageTexts';

const lockTexts = pageTexts('cardLockUnlockPage', {
  lockAndUnlock: text('lock_unlock_title', 'Lock & unlock cards'),
  lockCard: text('lock-card-page-title-text', 'Lock card'),
  lockCards: text('lock-cards-page-title-text', 'Lock cards'),
});

const unlockTexts = pageTexts('accountSettingMainPage', {
  unlockCard: cta('account-setting-unlock-card', 'Unlock card'),
  unlockCards: cta('account-setting-cards-unlock', 'Unlock cards'),
});

/** What the way to the lock page is called: it says what can be done there just now. */
export function cardLockLabel(locks: readonly boolean[]): string {
  if (locks.length === 0) return lockTexts.lockAndUnlock;
  const isOne = locks.length === 1;
  if (locks.includes(true)) return isOne ? unlockTexts.unlockCard : unlockTexts.unlockCards;
  return isOne ? lockTexts.lockCard : lockTexts.lockCards;
}
