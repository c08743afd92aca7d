import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { jsonObjectOf, listAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import type { HttpResponse } from '@/core/network/http';
import { jsonWithNumericIds } from '@/core/records/json';
import { flag, listOf, memberOf, nested, type RecordOf, record, text } from '@/core/records/record';

const CardLockStatus = { locked: 'Y', unlocked: 'N' } as const;

const CardLockSettings = record('CardLockSettings', {
  cardLocked: memberOf<keyof typeof CardLockStatus>(CardLockStatus, 'unlocked'),
  emailNotificationsOn: flag(),
  mobileNotificationsOn: flag(),
  recurringChargesAllowedwhenLocked: flag(),
});

/** One of the account's cards, and whether it is locked. */
export const CardInfo = record('CardInfo', {
  accountId: text(),
  accountNoEndingIn: text(),
  firstName: text(),
  lastName: text(),
  primaryCardholder: flag(),
  authBuyer: flag(),
  cardLockSettings: nested(CardLockSettings),
});
export type CardInfo = RecordOf<typeof CardInfo>;

const path = '/card-services/controls/settings';

export const getCardControls = () =>
  PerformanceMonitor.timeAction('Get Cards Info', () => api.get(path, listAnswer(CardInfo)));

/** Whether a card is to be locked, and what still passes then. */
export type CardLockChoice = Pick<CardInfo['cardLockSettings'], 'cardLocked' | 'recurringChargesAllowedwhenLocked'>;

/** The bank takes the whole card, and gives all of the account's as they are now. */
export const changeCardLock = (card: CardInfo, lock: CardLockChoice) => {
  const changed = CardInfo.encode({ ...card, cardLockSettings: { ...card.cardLockSettings, ...lock } });
  return PerformanceMonitor.timeAction(lock.cardLocked === 'locked' ? 'Lock My Card' : 'Unlock My Card', () =>
    api.put(path, jsonWithNumericIds(changed, 'accountId'), changedCards),
  );
};

const CardsAnswer = record('CardsAnswer', { cardSettingsTOList: listOf(CardInfo) });

/** An answer without the cards says nothing about them. */
function changedCards(response: HttpResponse): readonly CardInfo[] {
  const { cardSettingsTOList: cards } = CardsAnswer.decode(jsonObjectOf(response));
  if (cards.length === 0) throw new TypeError('The answer has no cards');
  return cards;
}
