import { jsonWithNumericIds } from '../../src/core/records/json';
import type { Card, Cardholder } from '../cardholders';
import { bodyOf, refuse, type SandboxCopy } from '../SandboxCopy';

/** Which cards an account has, and which of them are locked. */
export function addCardControls(bank: SandboxCopy) {
  const path = '/card-services/controls/settings';
  bank.api.get(path, (_c, cardholder) => answerJson(controlsOf(cardholder), 'accountId'));
  bank.api.put(path, async (c, cardholder) => {
    const card = await namedCard(c.req.raw, cardholder);
    const { cardLockSettings: lock } = (await bodyOf(c.req.raw)) as ReturnType<typeof controlsOfCard>;
    if (!card || !lock) return refuse(c, 400, 'The card and its settings have to be sent as they came');
    card.isLocked = lock.cardLocked === 'Y';
    card.allowsRecurringChargesWhenLocked = lock.recurringChargesAllowedwhenLocked;
    return answerJson({ cardSettingsTOList: controlsOf(cardholder) }, 'accountId');
  });
}

/** Ids are numbers that JavaScript cannot hold. */
export const answerJson = (value: unknown, idKey: string) =>
  new Response(jsonWithNumericIds(value, idKey), { headers: { 'content-type': 'application/json' } });

/** The card that a request is about; to the bank, a text is no id. */
export async function namedCard(request: Request, { cards }: Cardholder): Promise<Card | undefined> {
  const [, id] = /"accountId":(\d+)/.exec(await request.clone().text()) ?? [];
  return cards.find(card => card.id === id);
}

const controlsOf = ({ cards }: Cardholder) => cards.map(controlsOfCard);

const controlsOfCard = (card: Card) => ({
  accountId: card.id,
  accountNoEndingIn: card.endingIn,
  firstName: card.firstName,
  lastName: card.lastName,
  primaryCardholder: card.isPrimary,
  authBuyer: !card.isPrimary,
  cardLockSettings: {
    cardLocked: card.isLocked ? 'Y' : 'N',
    emailNotificationsOn: false,
    mobileNotificationsOn: false,
    recurringChargesAllowedwhenLocked: card.allowsRecurringChargesWhenLocked,
  },
});
