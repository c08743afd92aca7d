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
  return {
    amountEarned: String(rewardsInCents / 100),
    currentTotalPointsAvailable: rewardsInCents,
    currencyType: hasPoints ? 'Points' : 'Dollars',
    pointRewardsTransactionList: activitiesOf(cardholder).map(activity => (hasPoints ? inPoints(activity) : activity)),
    boostBonus: { qualifiedTransactions: 20, transactionsTowardQualification: 7, calculationMultiplier: '10%' },
    nextRewardsAmount: 5,
    totalPointsNextReward: 50,
    pointsRequiredNextReward: Math.max(0, 50 - rewardsInCents / 100),
    certificatesEarned: certificatesOf(cardholder).length,
    certificatesAmountEarned: certificatesOf(cardholder).reduce((sum, { rewardAmt }) => sum + rewardAmt, 0),
  };
}

/** How many there are of purchases and the like. Who is not here has never earned anything. */
const activityCounts: Record<string, number> = { jane_roe: 45, ana_diaz: 3, sam_code: 9, eva_moss: 1 };

const activitiesOf = ({ userName, redemptions }: Cardholder) => [
  ...redemptions.map(redeemed),
  ...Array.from({ length: activityCounts[userName] ?? 0 }, (_, index) => earned(index)),
];

const kinds = ['PR', 'PR', 'PR', 'ME', 'PR', 'PR', 'RDRT', 'PR', 'PR', 'AB', 'PR'];
const amounts = [84, 120, 36.5, 25, 212.75, 9.99, 48, 64.2, 150, 10, 18.4];

function earned(index: number) {
  const transactionType = kinds[index % kinds.length];
  const amount = amounts[index % amounts.length];
  const cents = Math.round(amount * (transactionType === 'RDRT' ? -2 : 2));
  return activity(transactionType, easternDay(-1 - Math.floor(index * 1.5)), amount, cents);
}

const redeemed = ({ type, day, amountInCents }: Redemption) => activity(type, day, amountInCents / 100, -amountInCents);

const activity = (transactionType: string, day: string, grossAmount: number, cents: number) => ({
  transactionDate: `${day}T00:00:00`,
  transactionType,
  shortDescription: 'REWARDS',
  eligibleAmount: String(grossAmount),
  grossAmount: String(grossAmount),
  percentage: 2,
  totalDollars: String(cents / 100),
  totalPoints: String(cents),
  rewardsPointList: [
    {
      description: '2% back',
      dollars: String(cents / 100),
      point: String(cents),
      pointExpiration: '',
      pointType: 'BASE',
    },
  ],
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
