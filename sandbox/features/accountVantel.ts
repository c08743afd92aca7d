import type { Cardholder } from '../cardholders';
import { bodyOf, refuse, type SandboxCopy } from '../SandboxCopy';
import { accountSettingsOf } from './account';

const path = '/account/account-vantel';

/** The payment protection of the accounts. */
export function addAccountVantel(bank: SandboxCopy) {
  bank.api.post(path, (c, cardholder) =>
    cardholder.settings.isAccountVantelEligible
      ? c.json(change(cardholder, 'E'))
      : refuse(c, 400, 'This account cannot have it'),
  );
  bank.api.put(path, (c, cardholder) => c.json(change(cardholder, 'U')));

  bank.http.post('/api/ac/v1/account/account-vantel/enroll', async c => {
    const { reason } = Object(await bodyOf(c.req.raw));
    const token = c.req.header('alu-token');
    if (!token) return refuse(c, 401, 'The ALU-Token is missing');
    if (!['register', 'activate'].includes(reason)) return refuse(c, 400, `${reason} is no reason`);
    const cardholder = bank.cardholders.find(({ accountId }) => token === activationToken(accountId));
    if (cardholder) change(cardholder, 'E');
    return c.json({ accountVantelPendingAction: 'E' });
  });
}

/** Who has activated a card gets it, and can enroll that account without signing in. */
export const activationToken = (accountId: string) => `activated-${accountId}`;

function change(cardholder: Cardholder, action: 'E' | 'U') {
  cardholder.pendingProtection = action;
  cardholder.settings.accountVantelEnrollmentStatus = action === 'E' ? 'ENROLL' : 'UNENROLL';
  return { accountVantelPendingAction: action, accountSettings: accountSettingsOf(cardholder) };
}
