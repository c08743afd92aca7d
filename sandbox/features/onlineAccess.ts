import { randomUUID } from 'node:crypto';
import { type Cardholder, findCardOwner, signInNameOf } from '../cardholders';
import { easternDay } from '../easternDay';
import { bodyOf, refuse, type SandboxCopy } from '../SandboxCopy';

const registration = '/api/ac/v1/security/registration';

/** Getting in for the first time or again: finding one's account, registering, and looking up a forgotten user name. */
export function addOnlineAccess(bank: SandboxCopy) {
  /** The accounts that were found, by the tokens that tie the next steps to them. */
  const found = new Map<string, Cardholder>();

  bank.http.post(`${registration}/account-lookup`, async c => {
    const { piNumber, zipCode, identificationNumber, identificationType, eventData } = await c.req.json();
    if (!eventData) return refuse(c, 400, 'eventData is missing');
    const ssn = identificationType === 'SSN' ? identificationNumber : '';
    const cardholder = findCardOwner(bank.cardholders, { account: piNumber, zip: zipCode, ssn });
    if (!cardholder) return c.json(responseOf('00001040'));

    const token = tokenWith({
      registered_user: String(cardholder.userName !== ''),
      showPhone: String(cardholder.phone === ''),
      jti: randomUUID(),
    });
    found.set(token, cardholder);
    c.header('token', token);
    return c.json(responseOf('00001030'));
  });

  bank.http.get(`${registration}/verify-user`, c => {
    if (!found.has(c.req.header('alu-token') ?? '')) return refuse(c, 401, 'The ALU-Token is missing or not valid');
    // Also somebody's first one: the sandbox goes on knowing them by it.
    const isTaken = bank.cardholders.some(holder =>
      [holder.userName, signInNameOf(holder)].includes(c.req.query('username') ?? ''),
    );
    return c.json(responseOf(isTaken ? '00001420' : '00001460'));
  });

  bank.http.post(`${registration}/register`, async c => {
    const cardholder = found.get(c.req.header('alu-token') ?? '');
    if (!cardholder) return refuse(c, 401, 'The ALU-Token is missing or not valid');
    const { username, password, email, phone = cardholder.phone, paperless } = await c.req.json();
    if (!/^\d{10}$/.test(phone)) return refuse(c, 400, `${phone} is no phone number`);
    if (!/^[!-~]{12,64}$/.test(password)) return c.json(responseOf('00001400'));

    Object.assign(cardholder, { userName: username, password, passwordChangedOn: easternDay(0), email, phone });
    cardholder.signIns.push(new Date().toISOString());
    cardholder.account.isPaperless = paperless;
    // It is good for one registration.
    found.delete(c.req.header('alu-token') ?? '');
    return c.json({ ...responseOf('00001160'), accountVantel: { accountVantelEligible: false } });
  });

  bank.http.post('/api/ac/v1/security/usernames/lookup', async c => {
    const { userNameOrAccountNumber, zipCode, identificationNumber, identificationType } = Object(
      await bodyOf(c.req.raw),
    );
    const ssn = identificationType === 'SSN' ? identificationNumber : '';
    const cardholder = findCardOwner(bank.cardholders, { account: userNameOrAccountNumber, zip: zipCode, ssn });
    if (!cardholder?.userName) return c.json({ responseType: 'FAIL', ...responseOf('00001350') }, 400);
    c.header('set-cookie', `PF=${randomUUID()}; Path=/; Secure`);
    return c.json({ responseType: 'SUCCESS', userName: signInNameOf(cardholder) });
  });
}

const responseOf = (responseCode: string) => ({ response: [{ caasId: '', responseType: '', responseCode }] });

const tokenWith = (claims: Record<string, string>) =>
  [{ alg: 'none' }, claims, {}].map(part => Buffer.from(JSON.stringify(part)).toString('base64url')).join('.');
