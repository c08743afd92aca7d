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
    if (!c.req.header('alu-token')) return refuse(c, 401, 'The ALU-Token is missing');
    if (!['register', 'activate'].includes(reason)) return refuse(c, 400, `${reason} is no reason`);
    return c.json({ accountVantelPendingAction: 'E' });
  });
}

function change(cardholder: Cardholder, action: 'E' | 'U') {
  cardholder.pendingProtection = action;
  cardholder.settings.accountVantelEnrollmentStatus = action === 'E' ? 'ENROLL' : 'UNENROLL';
  return { accountVantelPendingAction: action, accountSettings: accountSettingsOf(cardholder) };
}
