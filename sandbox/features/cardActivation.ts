import { type Card, type Cardholder, cardNumberOf, findCardOwner } from '../cardholders';
import { bodyOf, refuse, type SandboxCopy } from '../SandboxCopy';
import { activationToken } from './accountVantel';
import { askForProof } from './stepUp';

/** Cards that have come by mail, and their first use. */
export function addCardActivation(bank: SandboxCopy) {
  const path = '/api/ac/v1/card-activation';

  bank.http.post(`${path}/activatecard`, async c => {
    const request = (await bodyOf(c.req.raw)) as ActivationRequest;
    if (!request.eventData) return refuse(c, 400, 'eventData is missing');
    const cardholder = ownerOf(bank, request);
    if (!cardholder) return refuse(c, 400, 'This is nobody’s card, date, ZIP code and identification');
    const question = askForProof(c, cardholder);
    if (question) return question;

    const card = cardholder.cards.find(({ isPrimary }) => isPrimary) as Card;
    const primaryCardAlreadyActivated = card.isActivated;
    card.isActivated = true;
    return c.json({
      cardActivation: {
        name: nameOf(card),
        primaryCardAlreadyActivated,
        currentWebUser: cardholder.userName ? 'Y' : 'N',
        notActivatedAuthBuyerCardList: waitingCards(cardholder),
      },
      aluToken: activationToken(cardholder.accountId),
      accountVantel: {
        accountVantelEligible: cardholder.userName === 'omar_lee',
        accountVantelType: ['PRO'],
        privateSiteName: c.req.header('x-accountcenter-client'),
      },
    });
  });

  bank.http.post(`${path}/activate-authbuyer-cards`, async c => {
    const request = (await bodyOf(c.req.raw)) as ActivationRequest;
    const cardholder = ownerOf(bank, request);
    if (!cardholder) return refuse(c, 400, 'This is nobody’s card, date, ZIP code and identification');
    const results = (request.notActivatedAuthBuyerCardList ?? []).map(
      ({ authSeqNo, lastFourDigitNumberToActivate }) => {
        const card = cardholder.cards[authSeqNo];
        const isRight = card?.endingIn === lastFourDigitNumberToActivate;
        if (isRight) card.isActivated = true;
        return { authSeqNo, lastFourDigitInvalid: !isRight, name: card && nameOf(card) };
      },
    );
    const isAccepted = results.length > 0 && results.every(({ lastFourDigitInvalid }) => !lastFourDigitInvalid);
    return c.json({ cardActivation: { notActivatedAuthBuyerCardList: results } }, isAccepted ? 200 : 400);
  });
}

interface ActivationRequest {
  accountNumber?: { panNumber: string };
  zip?: string;
  expirationDate?: { mm: string; yy: string };
  identification?: { type: string; number: string };
  eventData?: unknown;
  notActivatedAuthBuyerCardList?: { authSeqNo: number; lastFourDigitNumberToActivate: string }[];
}

function ownerOf({ cardholders }: SandboxCopy, request: ActivationRequest) {
  const { accountNumber, zip = '', expirationDate, identification } = request;
  const ssn = identification?.type === 'ssn' ? identification.number : '';
  const owner = findCardOwner(cardholders, { account: accountNumber?.panNumber ?? '', zip, ssn });
  const isRight = owner && accountNumber?.panNumber === cardNumberOf(owner);
  return isRight && expirationDate?.mm === '12' && expirationDate.yy === '30' ? owner : undefined;
}

/** The buyers' cards, numbered by their place among all of the account. */
const waitingCards = ({ cards }: Cardholder) =>
  cards.flatMap((card, authSeqNo) => (card.isPrimary || card.isActivated ? [] : { name: nameOf(card), authSeqNo }));

const nameOf = ({ firstName, lastName }: Card) => ({ firstName, lastName });
