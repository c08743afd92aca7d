import type { Cardholder } from '../cardholders';
import { bodyOf, refuse, type SandboxCopy } from '../SandboxCopy';
import { accountSettingsOf } from './account';

const path = '/api/ac/v1/account/account-vantel';

/** The payment protection of the accounts. */
export function addAccountVantel(bank: SandboxCopy) {
  bank.http.post(
    path,
    bank.signedIn((c, cardholder) =>
      cardholder.settings.isAccountVantelEligible
        ? c.json(change(cardholder, 'E'))
        : refuse(c, 400, 'This account cannot have it'),
    ),
  );
  bank.http.put(
    path,
    bank.signedIn((c, cardholder) => c.json(change(cardholder, 'U'))),
  );

  bank.http.post(`${path}/enroll`, async c => {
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
