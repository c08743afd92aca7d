import type { Context } from 'hono';
import { isStillToCome } from '../accountBook';
import type { BankAccount, Cardholder } from '../cardholders';
import { easternTime } from '../easternDay';
import { refuse, type SandboxCopy } from '../SandboxCopy';
import { accountSettingsOf } from './account';

/** The accounts at other banks from which cards are paid. */
export function addBankAccounts(bank: SandboxCopy) {
  const path = '/bank-accounts';
  bank.api.get(path, (c, cardholder) => c.json(bankAccountsOf(cardholder)));

  let lastId = 7900;
  bank.api.post(path, async (c, cardholder) => {
    if (cardholder.bankAccounts.length >= 3) return refuse(c, 400, 'There are three bank accounts already');
    const typed = await typedAccount(c);
    if (typed instanceof Response) return typed;
    lastId += 1;
    cardholder.bankAccounts.push({ id: String(lastId), ...typed });
    return answerChange(c, cardholder);
  });
  bank.api.put(`${path}/:id`, async (c, cardholder) => {
    const account = changeableAccount(c, cardholder);
    if (account instanceof Response) return account;
    const typed = await typedAccount(c);
    if (typed instanceof Response) return typed;
    Object.assign(account, typed);
    return answerChange(c, cardholder);
  });
  bank.api.delete(`${path}/:id`, (c, cardholder) => {
    const account = changeableAccount(c, cardholder);
    if (account instanceof Response) return account;
    cardholder.bankAccounts = cardholder.bankAccounts.filter(other => other !== account);
    if (cardholder.autopay?.bankAccountId === account.id) cardholder.autopay = null;
    return answerChange(c, cardholder);
  });
}

export const bankAccountsOf = ({ bankAccounts }: Cardholder) =>
  bankAccounts.map(({ id, name, routing, accountNumber, lastUpdated }) => ({
    id,
    name,
    endingIn: accountNumber.slice(-4),
    routing,
    lastUpdated,
    tokenizedAccountInd: 'N',
  }));

const answerChange = (c: Context, cardholder: Cardholder) =>
  c.json({ bankAccounts: bankAccountsOf(cardholder), accountSettings: accountSettingsOf(cardholder) });

/** What was typed, or a refusal: no bank has a routing number of zeros. */
async function typedAccount(c: Context): Promise<Omit<BankAccount, 'id'> | Response> {
  const { name, routing, accountNumber, confirmAccountNumber, eventData } = await c.req.json();
  if (!eventData) return refuse(c, 400, 'The device data is missing');
  if (accountNumber !== confirmAccountNumber) return refuse(c, 400, 'The account numbers differ');
  if (!/^\d{9}$/.test(routing) || /^0+$/.test(routing)) return refuse(c, 400, `No bank has ${routing}`, '00051');
  return { name, routing, accountNumber, lastUpdated: easternTime() };
}

/** Nothing may happen to an account from which somebody is about to pay. */
function changeableAccount(c: Context, { bankAccounts, scheduledPayments }: Cardholder): BankAccount | Response {
  const account = bankAccounts.find(({ id }) => id === c.req.param('id'));
  if (!account) return refuse(c, 400, `There is no bank account ${c.req.param('id')}`);
  const isPaying = scheduledPayments.filter(isStillToCome).some(({ bankAccountId }) => bankAccountId === account.id);
  return isPaying ? refuse(c, 400, `A payment from the bank account ${account.id} is scheduled`) : account;
}
