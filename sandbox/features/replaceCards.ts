import { isCoBrand } from '../brands';
import { type Card, type Cardholder, streetOf } from '../cardholders';
import { easternDay } from '../easternDay';
import { bodyOf, refuse, type SandboxCopy } from '../SandboxCopy';
import { answerJson, namedCard } from './cardControls';
import { askForProof } from './stepUp';

interface Order {
  replacementRequestedDate: string;
  expectedDeliveryDate?: string;
  address: string;
  trackingNumber?: string;
  /** REQ, SHIP or OFD. */
  deliveryStatus: string;
}

/** New cards for those that are lost, damaged or never came. */
export function addReplaceCards(bank: SandboxCopy) {
  const orders = new Map<Card, Order>();
  for (const cardholder of bank.cardholders) {
    if (cardholder.userName === 'ana_diaz') orders.set(cardholder.cards[0], shippedOrder(cardholder));
  }

  const isOnTheWay = (card: Card) => orders.has(card) && !card.isActivated;
  const isAnotherAllowed = ({ cards, settings }: Cardholder) =>
    settings.isCardReplacementAllowed !== false && cards.some(card => !isOnTheWay(card));

  const path = '/card-services/replace-card';
  bank.api.get(path, (_c, cardholder) => {
    const cardReplacementDetails = cardholder.cards.map(card => ({
      mdsAccountId: card.id,
      lastFourDigitsOfAccountId: card.endingIn,
      name: `${card.firstName} ${card.lastName}`,
      primaryCardHolder: card.isPrimary,
      cardLocked: card.isLocked,
      activeReplacement: isOnTheWay(card),
      cardReplacementForABAllowed: true,
      cardReplacementInfo: orders.get(card),
    }));
    const info = { cardReplacementDetails, replaceAnotherAllowed: isAnotherAllowed(cardholder) };
    return answerJson(info, 'mdsAccountId');
  });

  bank.api.post(path, async (c, cardholder) => {
    const card = await namedCard(c.req.raw, cardholder);
    const { reasonCode } = (await bodyOf(c.req.raw)) as { reasonCode?: string };
    if (!card) return refuse(c, 400, 'The account id has to be a number, with all of its digits');
    if (!['LOST_STOLEN', 'DAMAGED', 'CARD_NEVER_ARRIVED'].includes(reasonCode ?? '')) {
      return refuse(c, 400, `"${reasonCode}" is no reason for a new card`);
    }
    if (cardholder.settings.isCardReplacementAllowed === false) return refuse(c, 403, 'They have to call');
    if (isOnTheWay(card)) return refuse(c, 400, 'A new card is on its way already');
    const question = askForProof(c, cardholder);
    if (question) return question;

    const replaced = isCoBrand(c.req.header('x-accountcenter-client')) ? [card] : cardholder.cards;
    for (const old of replaced) {
      orders.set(old, newOrder(cardholder));
      old.isActivated = false;
      if (reasonCode !== 'DAMAGED') changeNumber(old, cardholder);
    }
    return c.json({
      message: 'The new card has been ordered',
      replaceAnotherAllowed: isAnotherAllowed(cardholder),
      primaryCardNewLastFourDigits:
        reasonCode !== 'DAMAGED' && replaced.some(({ isPrimary }) => isPrimary) ? cardholder.cardEndingIn : '',
    });
  });
}

function changeNumber(card: Card, cardholder: Cardholder) {
  // Nobody has locked the new one.
  card.isLocked = false;
  card.endingIn = String((Number(card.endingIn) + 1111) % 10_000).padStart(4, '0');
  if (card.isPrimary) cardholder.cardEndingIn = card.endingIn;
}

const newOrder = ({ address }: Cardholder): Order => ({
  replacementRequestedDate: easternDay(0),
  address: `${streetOf(address)}, ${address.city}, ${address.state} ${address.zip}`,
  deliveryStatus: 'REQ',
});

const shippedOrder = (cardholder: Cardholder): Order => ({
  ...newOrder(cardholder),
  replacementRequestedDate: easternDay(-4),
  expectedDeliveryDate: easternDay(3),
  trackingNumber: '940010000000004417',
  deliveryStatus: 'SHIP',
});
