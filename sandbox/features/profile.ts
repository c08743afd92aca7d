import type { Context } from 'hono';
import { type Cardholder, sandboxCode, signInNameOf } from '../cardholders';
import { easternDay } from '../easternDay';
import { refuse, type SandboxCopy } from '../SandboxCopy';
import { accountSettingsOf, sharedDataOf } from './account';

const path = '/api/ac/v1/profile';

/** Who a cardholder is, and how the bank reaches them. */
export function addProfile(bank: SandboxCopy) {
  bank.http.get(
    path,
    bank.signedIn((c, cardholder) =>
      c.json({
        username: signInNameOf(cardholder),
        passwordUpdatedDate: cardholder.passwordChangedOn ?? easternDay(-200),
        creditLimitEligibilityIndicator: cardholder.settings.accountTooNew ? 'N' : 'Y',
        accountVantelPendingAction: cardholder.pendingProtection ?? 'N',
        authBuyer: {
          authBuyers: cardholder.cards
            .filter(({ isPrimary }) => !isPrimary)
            .map(({ firstName, lastName }) => ({ firstName, lastName })),
        },
      }),
    ),
  );

  bank.http.put(
    `${path}/contact/name`,
    changeOf(bank, (c, cardholder, { name, reasonForChange }) => {
      if (cardholder.settings.accountTooNew) return refuse(c, 400, 'The account is too new');
      if (!name.firstName || !name.lastName || !reasonForChange)
        return refuse(c, 400, 'The name or its reason is missing');
      Object.assign(cardholder, name);
      for (const card of cardholder.cards.filter(({ isPrimary }) => isPrimary)) Object.assign(card, name);
      return c.json({});
    }),
  );

  bank.http.put(
    `${path}/contact/address`,
    changeOf(bank, (c, cardholder, { addressLine1, addressLine2, city, state, zip, country }) => {
      if (!/^[A-Z]{2}$/.test(state)) return refuse(c, 400, `There is no state ${state}`);
      cardholder.address = { addressLine1, addressLine2, city, state, zip: zip.toUpperCase(), country };
      return c.json(sharedDataOf(cardholder, c.req.header('x-accountcenter-client')));
    }),
  );

  bank.http.put(
    `${path}/income`,
    bank.signedIn(async (c, cardholder) => {
      const { income } = await c.req.json();
      if (!Number.isInteger(income)) return refuse(c, 400, `${income} is no income`);
      cardholder.settings.isStatedIncomeProfilePromptEnabled = false;
      return c.json(accountSettingsOf(cardholder));
    }),
  );

  addConfirmations(bank);
}

/** Addresses and numbers count when somebody has followed the link or typed the code that goes there. */
function addConfirmations(bank: SandboxCopy) {
  /** Whose new link has not been looked for yet. */
  const unread = new Set<Cardholder>();
  const sharedData = (c: Context, cardholder: Cardholder) =>
    sharedDataOf(cardholder, c.req.header('x-accountcenter-client'));

  bank.http.put(
    `${path}/contact/emailwithconfirmation`,
    changeOf(bank, (c, cardholder, { email }) => {
      if (!email.includes('@')) return refuse(c, 400, `${email} is no address`);
      cardholder.email = email;
      cardholder.settings.isEmailConfirmed = false;
      unread.add(cardholder);
      return c.json({ email, accountSettings: accountSettingsOf(cardholder) });
    }),
  );

  bank.http.post(
    `${path}/phonewithconfirmation`,
    changeOf(bank, (c, cardholder, { phoneList }: { phoneList: PhoneEntry[] }) => {
      const phones = phoneList.map(({ phone1, phone2, phone3, type }) => ({ type, number: phone1 + phone2 + phone3 }));
      const [mobile, ...others] = phones;
      const wrong = phones.find(({ number }) => !/^(\d{10})?$/.test(number)) ?? (mobile.number ? undefined : mobile);
      if (wrong) {
        return c.json({ meta: { invalidParams: [{ name: wrong.type, message: 'Phone Number Is Not Valid' }] } }, 400);
      }
      cardholder.phone = mobile.number;
      cardholder.otherPhones = others.filter(({ number }) => number);
      cardholder.settings.isMobilePhoneConfirmed = false;
      return c.json(accountSettingsOf(cardholder));
    }),
  );

  bank.http.post(
    `${path}/generate-email-or-phone-token`,
    bank.signedIn(async (c, cardholder) => {
      const { type } = await c.req.json();
      if (type === 'email') unread.add(cardholder);
      return c.json({ email: cardholder.email, accountSettings: accountSettingsOf(cardholder) });
    }),
  );

  bank.http.post(
    `${path}/confirm-phone`,
    bank.signedIn(async (c, cardholder) => {
      const { token } = await c.req.json();
      if (token !== sandboxCode) return refuse(c, 400, `The code is ${sandboxCode}`);
      cardholder.settings.isMobilePhoneConfirmed = true;
      return c.json(sharedData(c, cardholder));
    }),
  );

  // Nobody follows the links, so the second look finds the address confirmed.
  bank.http.post(
    `${path}/confirm-email`,
    bank.signedIn((c, cardholder) => {
      if (unread.delete(cardholder)) return c.json({ emailConfirmationStatus: 'P' });
      cardholder.settings.isEmailConfirmed = true;
      return c.json({ emailConfirmationStatus: 'C', ...sharedData(c, cardholder) });
    }),
  );
}

interface PhoneEntry {
  phone1: string;
  phone2: string;
  phone3: string;
  type: string;
}

/** Makes the handler of a change about which the bank wants to know from which device it comes. */
const changeOf = (bank: SandboxCopy, change: (c: Context, cardholder: Cardholder, body: any) => Response) =>
  bank.signedIn(async (c, cardholder) => {
    const body = await c.req.json();
    return body.eventData ? change(c, cardholder, body) : refuse(c, 400, 'The device data is missing');
  });
