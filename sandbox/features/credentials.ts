import type { Context } from 'hono';
import { accountsOf, changePassword, changePerson, hasHadPassword } from '../cardholders';
import { refuse, type SandboxCopy } from '../SandboxCopy';

const path = '/profile/credentials';

/** Signed-in cardholders choose another user name or password. */
export function addCredentials(bank: SandboxCopy) {
  const isTaken = (name: string) => accountsOf(bank.cardholders, name.toLowerCase()).length > 0;

  bank.api.post(`${path}/username-check`, async c => {
    const { username } = await c.req.json();
    return isTaken(username) ? c.json({ meta: { message: `${username} is taken` } }, 409) : c.json({});
  });

  bank.api.put(`${path}/username`, async (c, cardholder) => {
    const { username, eventData } = await c.req.json();
    if (!eventData) return refuse(c, 400, 'The device data is missing');
    if (isTaken(username) || !/^\w{7,15}$/.test(username)) return refuse(c, 400, `Nobody can be called ${username}`);
    changePerson(bank.cardholders, cardholder, { newUserName: username.toLowerCase() });
    return c.json({ username });
  });

  bank.http.post('/idp/myaccount/password/change-password', async c => {
    const cardholder = bank.cardholderOf(c);
    if (!cardholder) return refuse(c, 401, 'The access token is missing or not valid');
    const { oldPassword, newPassword } = await c.req.json();
    if (oldPassword !== cardholder.password) return refusePassword(c, 'Old Password is not correct');
    if (hasHadPassword(cardholder, newPassword)) return refusePassword(c, 'Password has been used too recently');
    changePassword(bank.cardholders, cardholder, newPassword);
    return c.body(null, 204);
  });
}

const refusePassword = (c: Context, reason: string) =>
  c.json({ errorCode: 'E0000001', errorCauses: [{ errorSummary: `password: ${reason}` }] }, 400);
