import type { Context } from 'hono';
import { entry } from '../accountBook';
import type { Cardholder, Redemption } from '../cardholders';
import { easternDay } from '../easternDay';
import { refuse, type SandboxCopy } from '../SandboxCopy';
import { bankAccountsOf } from './bankAccounts';
import { askForProof } from './stepUp';

const leastInCents = 500;

/** Takes rewards as a statement credit or to a bank account, and signs people in at the partner's catalogue. */
export function addRedemptions(bank: SandboxCopy) {
  const path = '/rewards';

  bank.api.post(`${path}/redeem`, async (c, cardholder) => {
    const { catalogOrderItems = [] } = await c.req.json();
    const [{ rewardItemNumber, quantity, pointsRedeemed, rewardDollars }] = catalogOrderItems;
    if (rewardItemNumber !== 'STMTCR' || quantity !== '1') return refuse(c, 400, 'There is no such reward');
    const amountInCents = Math.round(Number(rewardDollars) * 100);
    if (pointsRedeemed !== String(amountInCents)) {
      return refuse(c, 400, `${pointsRedeemed} points are not worth $${rewardDollars}`);
    }
    return redeem(c, cardholder, 'SCRP', amountInCents) ?? c.json({});
  });

  bank.api.get(`${path}/direct-deposit-accounts`, (c, cardholder) =>
    c.json({ accounts: bankAccountsOf(cardholder), hasPaymentRestriction: false }),
  );
  bank.api.post(`${path}/redeem-direct-deposit`, async (c, cardholder) => {
    const { bankAccountId, amountToRedeem, bankAccountOwner } = await c.req.json();
    const owner = `${cardholder.firstName} ${cardholder.lastName}`;
    if (bankAccountOwner !== owner) return refuse(c, 400, `The account is not that of ${bankAccountOwner}`);
    if (!cardholder.bankAccounts.some(({ id }) => id === bankAccountId)) {
      return refuse(c, 400, `There is no bank account ${bankAccountId}`);
    }
    return (
      redeem(c, cardholder, 'ACHS', Math.round(amountToRedeem * 100)) ??
      c.json({ orderNumber: '1', confirmationId: 'DD1', remainingRewardsPoints: cardholder.account.rewardsInCents })
    );
  });

  bank.api.post(
    `${path}/catalog-auth`,
    (c, cardholder) =>
      askForProof(c, cardholder) ?? c.json({ type: 'SSO', data: { sso: `${cardholder.userName}+/=`, iv: 'a+b=' } }),
  );
}

/** Gives the refusal, if there is one. */
function redeem(
  c: Context,
  cardholder: Cardholder,
  type: Redemption['type'],
  amountInCents: number,
): Response | undefined {
  const question = askForProof(c, cardholder);
  if (question) return question;
  const { account, entries, redemptions } = cardholder;
  if (!(amountInCents >= leastInCents && amountInCents <= account.rewardsInCents)) {
    return refuse(c, 400, `${amountInCents} cents of ${account.rewardsInCents} cannot be redeemed`);
  }
  account.rewardsInCents -= amountInCents;
  redemptions.unshift({ type, amountInCents, day: easternDay(0) });
  if (type === 'SCRP') entries.push(entry(easternDay(6), 'CREDIT', -amountInCents, 'STATEMENT CREDIT', 'Rewards'));
  return undefined;
}
