import { newCard } from '../cardholders';
import { refuse, type SandboxCopy } from '../SandboxCopy';
import { askForProof } from './stepUp';

/** Others who buy on an account. Each has a card of their own. */
export function addAuthorizedBuyers(bank: SandboxCopy) {
  bank.api.post('/account/authbuyer', async (c, cardholder) => {
    const { name, relationship, dateOfBirth, eventData } = await c.req.json();
    if (!eventData) return refuse(c, 400, 'The device data is missing');
    if (!name?.firstName || !name.lastName) return refuse(c, 400, 'The name is missing');
    if (!['CH', 'NL', 'PT', 'PR', 'SP'].includes(relationship)) {
      return refuse(c, 400, `"${relationship}" is no relationship`);
    }
    if (!/^\d{4}-\d{2}-\d{2}$/.test(dateOfBirth)) return refuse(c, 400, `${dateOfBirth} is no date`);
    const { cards, settings } = cardholder;
    if (settings.addAuthBuyerAllowed === false) return refuse(c, 403, 'The account may not have buyers yet');
    if (cards.length > 4) return refuse(c, 400, 'There are four buyers already');
    const question = askForProof(c, cardholder);
    if (question) return question;
    cards.push(newCard(String(7800 + cards.length), name.firstName, name.lastName, { isPrimary: false }));
    return c.json({});
  });
}
