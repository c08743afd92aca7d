import { figuresOf } from '../accountBook';
import { refuse, type SandboxCopy } from '../SandboxCopy';
import { accountSettingsOf } from './account';
import { askForProof } from './stepUp';

const increaseInCents = 1000_00;

/** Raises credit limits at once, but for those who are late with a payment: these have to wait for a letter. */
export function addCreditLimits(bank: SandboxCopy) {
  bank.api.post('/account/credit-limit/increase-request', async (c, cardholder) => {
    const { income, eventData } = await c.req.json();
    const { account, settings } = cardholder;
    if (!Number.isInteger(income)) return refuse(c, 400, `${income} is no income`);
    if (!eventData) return refuse(c, 400, 'The device data is missing');
    if (settings.accountTooNew) return refuse(c, 400, 'The account is too new');
    if (account.hasAskedForCredit) return refuse(c, 400, 'There is a request already');
    const question = askForProof(c, cardholder);
    if (question) return question;

    if (accountSettingsOf(cardholder).isAccountPastDue) account.hasAskedForCredit = true;
    else account.creditLimitInCents += increaseInCents;
    return c.json({
      cliRequestStatus: account.hasAskedForCredit ? 'D' : 'A',
      cliRequested: !!account.hasAskedForCredit,
      availableCreditLimit: figuresOf(cardholder).availableCreditInCents / 100,
      creditLimit: account.creditLimitInCents / 100,
    });
  });
}
