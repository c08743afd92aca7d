import { billingCyclesOf, type Entry, entriesOf } from '../accountBook';
import type { Cardholder, Redemption } from '../cardholders';
import { drawBarCode } from '../drawBarCode';
import { easternDay } from '../easternDay';
import { refuse, type SandboxCopy } from '../SandboxCopy';

/** What purchases have earned, and the certificates that came of it. */
export function addRewards(bank: SandboxCopy) {
  bank.api.get('/rewards/transactions', (c, cardholder) =>
    c.json(summaryOf(cardholder, c.req.header('x-accountcenter-client'))),
  );
  bank.api.get('/rewards/certificates', (c, cardholder) =>
    c.json({ rewardsCertificateList: certificatesOf(cardholder) }),
  );
  bank.api.get('/rewards/certificates/:number/barcode', (c, cardholder) => {
    const certificate = certificatesOf(cardholder).find(({ certificateNo }) => certificateNo === c.req.param('number'));
    if (!certificate) return refuse(c, 400, 'There is no such certificate');
    const binaryData = drawBarCode(certificate.certificateNo).toString('base64');
    return c.json({ barCodeImage: { binaryData, mimeType: 'image/png' } });
  });
  // Tests ask with what light a certificate was shown.
  bank.native('native.raiseBrightness', () => null);
  bank.native('native.restoreBrightness', () => null);
  bank.api.post('/rewards/catalogItems', c =>
    c.json({ rewardId: 'STMTCR', conversionRate: 0.01, minimumRedeemableRewardAmount: 5, eligibleToRedeem: true }),
  );
}

function summaryOf(cardholder: Cardholder, client?: string) {
  const { rewardsInCents } = cardholder.account;
  const hasPoints = client === 'tesselrewards';
  const [openCycle] = billingCyclesOf(cardholder);
  const purchaseCount = openCycle.entries.filter(({ category }) => category === 'PRCH').length;
  const activities = activitiesOf(cardholder);
  return {
    // Nobody has a balance before the first reward.
    ...(activities.length > 0 && {
      amountEarned: String(rewardsInCents / 100),
      currentTotalPointsAvailable: rewardsInCents,
    }),
    currencyType: hasPoints ? 'Points' : 'Dollars',
    pointRewardsTransactionList: activities.map(activity => (hasPoints ? inPoints(activity) : activity)),
    boostBonus: {
      qualifiedTransactions: 20,
      // Those that are still missing.
      transactionsTowardQualification: Math.max(0, 20 - purchaseCount),
      calculationMultiplier: '10%',
    },
    nextRewardsAmount: 5,
    totalPointsNextReward: 50,
    pointsRequiredNextReward: Math.max(0, 50 - rewardsInCents / 100),
    certificatesEarned: certificatesOf(cardholder).length,
    certificatesAmountEarned: certificatesOf(cardholder).reduce((sum, { rewardAmt }) => sum + rewardAmt, 0),
  };
}

/** The newest of what was earned and taken. */
const activitiesOf = (cardholder: Cardholder) =>
  [
    ...cardholder.redemptions.map(redeemed),
    ...entriesOf(cardholder)
      .filter(({ category, place }) => category === 'PRCH' || (category === 'CREDIT' && place !== 'Rewards'))
      .filter(({ postingDay }) => postingDay <= easternDay(0))
      .map(earned),
  ]
    .sort((a, b) => b.transactionDate.localeCompare(a.transactionDate))
    .slice(0, 45);

const earned = ({ day, amountInCents }: Entry) =>
  activity(amountInCents < 0 ? 'RDRT' : 'PR', day, Math.abs(amountInCents), Math.round(amountInCents * 0.02), {
    pointType: 'BASE',
    description: '2% back',
    pointExpiration: '',
  });

const redeemed = ({ type, day, amountInCents }: Redemption) =>
  activity(type, day, amountInCents, -amountInCents, { pointType: 'REDEEMED' });

const activity = (transactionType: string, day: string, grossInCents: number, cents: number, origin: object) => ({
  transactionDate: `${day}T00:00:00`,
  transactionType,
  shortDescription: 'REWARDS',
  eligibleAmount: String(grossInCents / 100),
  grossAmount: String(grossInCents / 100),
  percentage: 2,
  totalDollars: String(cents / 100),
  totalPoints: String(cents),
  rewardsPointList: [{ dollars: String(cents / 100), point: String(cents), ...origin }],
});

/** A programme without money says that there is none. */
const inPoints = (entry: ReturnType<typeof activity>) => ({
  ...entry,
  totalDollars: '0.0',
  rewardsPointList: entry.rewardsPointList.map(line => ({ ...line, dollars: '0.0' })),
});

/** Three that can be used and seven that were or can be no more. */
const certificatesOf = ({ userName }: Cardholder) =>
  userName === 'jane_roe' ? Array.from({ length: 10 }, (_, index) => certificate(index)) : [];

const certificate = (index: number) => {
  const isUsable = index < 3;
  const redeemed = !isUsable && index % 3 !== 0;
  const ageInDays = 10 + index * 35;
  return {
    // Those that were used have none any more.
    certificateNo: redeemed ? '' : `60110039${4417 + index * 1013}`,
    pinCode: String(2750 + index * 37),
    rewardAmt: [10, 25, 5][index % 3],
    fulfillDate: easternDay(-ageInDays),
    expireDate: easternDay(isUsable ? 90 - ageInDays : 60 - ageInDays),
    redeemDate: redeemed ? easternDay(20 - ageInDays) : null,
    redeemed,
    expired: !isUsable && !redeemed,
    available: isUsable,
    barCodeInd: 'Y',
    redeemInd: redeemed ? 'Y' : 'N',
  };
};
