import { entriesOf } from '../accountBook';
import type { Cardholder } from '../cardholders';
import { easternDay } from '../easternDay';
import { refuse, type SandboxCopy } from '../SandboxCopy';

const path = '/card-services/alerts';

/** The last one is newer than the app. */
const alertTypes = [
  'purchaseExceeds',
  'withinCreditLimit',
  'exceedsCreditLimit',
  'onlineByPhone',
  'purchaseOutsideUS',
  'cashWithdrawal',
];

interface Alert {
  alertType: string;
  channel: string;
  threshold: number;
}

/** By the number of the person: 0 is the cardholder, from 1 on the authorized buyers. */
type Alerts = Alert[][];

/** At which purchases and limits the bank writes to somebody, and what it has written. */
export function addCardAlerts(bank: SandboxCopy) {
  const chosen = new Map<Cardholder, Alerts>();
  const alertsOf = (cardholder: Cardholder) => {
    const alerts = chosen.get(cardholder) ?? (cardholder.userName === 'jane_roe' ? firstAlerts() : []);
    chosen.set(cardholder, alerts);
    return alerts;
  };

  bank.api.get(`${path}/preferences`, (c, cardholder) => c.json(preferencesOf(cardholder, alertsOf(cardholder))));

  // Whoever is named loses all alerts that are not.
  bank.api.put(`${path}/preferences`, async (c, cardholder) => {
    const { userAlertPreferencesList: people }: { userAlertPreferencesList: SentPreferences[] } = await c.req.json();
    const fault = people.map(person => faultOf(person, buyersOf(cardholder).length)).find(Boolean);
    if (fault) return refuse(c, 400, fault);
    for (const { authSeqNo = 0, alertPreferencesList } of people) {
      alertsOf(cardholder)[authSeqNo] = alertPreferencesList.map(stored);
    }
    return c.json({ isOptedForTranAlerts: true });
  });

  bank.api.get(`${path}/history`, (c, cardholder) =>
    c.json(cardholder.userName === 'jane_roe' ? sentAlerts(cardholder) : []),
  );
}

/** In dollars. */
const firstLimit = 50;

const firstAlerts = (): Alerts => [
  [
    { alertType: 'purchaseExceeds', channel: '1', threshold: firstLimit },
    { alertType: 'cashWithdrawal', channel: '3', threshold: 40 },
  ],
  [{ alertType: 'purchaseOutsideUS', channel: '2', threshold: 0 }],
];

const buyersOf = ({ cards }: Cardholder) => cards.filter(({ isPrimary }) => !isPrimary);

function preferencesOf(cardholder: Cardholder, alerts: Alerts) {
  const offered = alertTypes.map((alertType, index) => ({
    alertType,
    minAmount: 1,
    maxAmount: 99999,
    amountRequired: index < 2,
  }));
  return {
    channels: ['1', '2'],
    systemAlerts: { primaryAlerts: offered, authBuyerAlerts: offered.filter((_, index) => index !== 2) },
    authBuyers: buyersOf(cardholder).map(({ endingIn, firstName, lastName }, index) => ({
      accountEndingIn: endingIn,
      authSeqNo: index + 1,
      firstName,
      lastName,
    })),
    accountAlerts: alerts.map((own, authSeqNo) => ({ authSeqNo, authBuyer: authSeqNo > 0, alerts: own })),
  };
}

interface SentPreferences {
  authBuyer: boolean;
  authSeqNo?: number;
  alertPreferencesList: SentAlert[];
}

interface SentAlert {
  alertId: string;
  threshold?: number;
  emailEnrollment: boolean;
  textEnrollment: boolean;
}

function faultOf({ authBuyer, authSeqNo = 0, alertPreferencesList }: SentPreferences, buyerCount: number) {
  if (authBuyer !== authSeqNo > 0 || authSeqNo > buyerCount) return `There is no buyer ${authSeqNo}`;
  const wrong = alertPreferencesList.find(
    ({ alertId, threshold = 1 }) => !alertTypes.includes(alertId) || !Number.isInteger(threshold) || threshold < 1,
  );
  return wrong && `This is no alert: ${JSON.stringify(wrong)}`;
}

const stored = ({ alertId, threshold = 0, emailEnrollment, textEnrollment }: SentAlert): Alert => ({
  alertType: alertId,
  channel: String(Number(emailEnrollment) + 2 * Number(textEnrollment) || 'N'),
  threshold,
});

/** One for each purchase above the first limit, the newest first. */
const sentAlerts = (cardholder: Cardholder) =>
  entriesOf(cardholder)
    .filter(({ category, amountInCents }) => category === 'PRCH' && amountInCents > firstLimit * 100)
    .filter(({ day }) => easternDay(-60) < day && day < easternDay(0))
    .sort((one, other) => other.day.localeCompare(one.day))
    .map(({ day, amountInCents, place }, index) => {
      const [year, month, date] = day.split('-');
      return {
        dateTime: `${month}/${date}/${year.slice(2)} ${String(1 + (index % 7)).padStart(2, '0')}:15 PM`,
        account: cardholder.cardEndingIn,
        alert: `A purchase of $${(amountInCents / 100).toFixed(2)} at ${place} was above your limit of $${firstLimit}.`,
        email: cardholder.email,
        phone: '',
      };
    });
