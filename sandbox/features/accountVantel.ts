import { bodyOf, refuse, type SandboxCopy } from '../SandboxCopy';

/** The payment protection of the accounts. */
export function addAccountVantel(bank: SandboxCopy) {
  bank.http.post('/api/ac/v1/account/account-vantel/enroll', async c => {
    const { reason } = Object(await bodyOf(c.req.raw));
    if (!c.req.header('alu-token')) return refuse(c, 401, 'The ALU-Token is missing');
    if (!['register', 'activate'].includes(reason)) return refuse(c, 400, `${reason} is no reason`);
    return c.json({ accountVantelPendingAction: 'E' });
  });
}
