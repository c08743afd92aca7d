import type { Context } from 'hono';
import { accountsOf, type Cardholder, changePerson, sandboxCode, signInNameOf } from '../cardholders';
import { easternDay } from '../easternDay';
import { refuse, type SandboxCopy } from '../SandboxCopy';
import { accountSettingsOf, sharedDataOf } from './account';

const path = '/profile';

/** Who a cardholder is, and how the bank reaches them. */
export function addProfile(bank: SandboxCopy) {
  bank.api.get(path, (c, cardholder) =>
    c.json({
      username: signInNameOf(cardholder),
      passwordUpdatedDate: cardholder.passwordChangedOn ?? easternDay(-30),
      creditLimitEligibilityIndicator: cardholder.settings.accountTooNew ? 'N' : 'Y',
      accountVantelPendingAction: cardholder.pendingProtection ?? 'N',
      authBuyer: {
        authBuyers: cardholder.cards
          .filter(({ isPrimary }) => !isPrimary)
          .map(({ firstName, lastName }) => ({ firstName, lastName })),
      },
    }),
  );

  bank.api.put(
    `${path}/contact/name`,
    changeOf((c, cardholder, { name, reasonForChange }) => {
      if (cardholder.settings.accountTooNew) return refuse(c, 400, 'The account is too new');
      if (!name.firstName || !name.lastName || !reasonForChange)
        return refuse(c, 400, 'The name or its reason is missing');
      changePerson(bank.cardholders, cardholder, name);
      const cards = accountsOf(bank.cardholders, signInNameOf(cardholder)).flatMap(account => account.cards);
      for (const card of cards.filter(({ isPrimary }) => isPrimary)) Object.assign(card, name);
      return c.json({});
    }),
  );

  bank.api.put(
    `${path}/contact/address`,
    changeOf((c, cardholder, { addressLine1, addressLine2, city, state, zip, country }) => {
      if (!/^[A-Z]{2}$/.test(state)) return refuse(c, 400, `There is no state ${state}`);
      const address = { addressLine1, addressLine2, city, state, zip: zip.toUpperCase(), country };
      changePerson(bank.cardholders, cardholder, { address });
      return c.json(sharedDataOf(cardholder));
    }),
  );

  bank.api.put(`${path}/income`, async (c, cardholder) => {
    const { income } = await c.req.json();
    if (!Number.isInteger(income)) return refuse(c, 400, `${income} is no income`);
    cardholder.settings.isStatedIncomeProfilePromptEnabled = false;
    return c.json(accountSettingsOf(cardholder));
  });

  addConfirmations(bank);
}

/** Addresses and numbers count when somebody has followed the link or typed the code that goes there. */
function addConfirmations(bank: SandboxCopy) {
  /** Whose new link has not been looked for yet. */
  const unread = new Set<Cardholder>();

  bank.api.put(
    `${path}/contact/emailwithconfirmation`,
    changeOf((c, cardholder, { email }) => {
      if (!email.includes('@')) return refuse(c, 400, `${email} is no address`);
      changePerson(bank.cardholders, cardholder, { email, isEmailConfirmed: false });
      unread.add(cardholder);
      return c.json({ email, accountSettings: accountSettingsOf(cardholder) });
    }),
  );

  bank.api.post(
    `${path}/phonewithconfirmation`,
    changeOf((c, cardholder, { phoneList }: { phoneList: PhoneEntry[] }) => {
      const phones = phoneList.map(({ phone1, phone2, phone3, type }) => ({ type, number: phone1 + phone2 + phone3 }));
      const [mobile, ...others] = phones;
      const wrong = phones.find(({ number }) => !/^(\d{10})?$/.test(number)) ?? (mobile.number ? undefined : mobile);
      if (wrong) {
        return c.json({ meta: { invalidParams: [{ name: wrong.type, message: 'Phone Number Is Not Valid' }] } }, 400);
      }
      const otherPhones = others.filter(({ number }) => number);
      changePerson(bank.cardholders, cardholder, { phone: mobile.number, otherPhones, isMobilePhoneConfirmed: false });
      return c.json(accountSettingsOf(cardholder));
    }),
  );

  bank.api.post(`${path}/generate-email-or-phone-token`, async (c, cardholder) => {
    const { type } = await c.req.json();
    if (type === 'email') unread.add(cardholder);
    return c.json({ email: cardholder.email, accountSettings: accountSettingsOf(cardholder) });
  });

  bank.api.post(`${path}/confirm-phone`, async (c, cardholder) => {
    const { token } = await c.req.json();
    if (token !== sandboxCode) return refuse(c, 400, `The code is ${sandboxCode}`);
    changePerson(bank.cardholders, cardholder, { isMobilePhoneConfirmed: true });
    return c.json(sharedDataOf(cardholder));
  });

  // Nobody follows the links, so the second look finds the address confirmed.
  bank.api.post(`${path}/confirm-email`, (c, cardholder) => {
    if (unread.delete(cardholder)) return c.json({ emailConfirmationStatus: 'P' });
    changePerson(bank.cardholders, cardholder, { isEmailConfirmed: true });
    return c.json({ emailConfirmationStatus: 'C', ...sharedDataOf(cardholder) });
  });
}

interface PhoneEntry {
  phone1: string;
  phone2: string;
  phone3: string;
  type: string;
}

/** Makes the handler of a change about which the bank wants to know from which device it comes. */
const changeOf =
  (change: (c: Context, cardholder: Cardholder, body: any) => Response) =>
  async (c: Context, cardholder: Cardholder) => {
    const body = await c.req.json();
    return body.eventData ? change(c, cardholder, body) : refuse(c, 400, 'The device data is missing');
  };
