import type { Card } from '../cardholders';
import type { SandboxCopy } from '../SandboxCopy';

/** Which cards an account has, and which of them are locked. */
export function addCardControls(bank: SandboxCopy) {
  bank.http.get(
    '/api/ac/v1/card-services/controls/settings',
    bank.signedIn((_c, { cards }) => {
      // The ids are numbers that JavaScript cannot hold.
      const body = JSON.stringify(cards.map(controlsOf)).replace(/"accountId":"(\d+)"/g, '"accountId":$1');
      return new Response(body, { headers: { 'content-type': 'application/json' } });
    }),
  );
}

const controlsOf = (card: Card) => ({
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
