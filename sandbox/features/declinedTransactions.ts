import type { Cardholder } from '../cardholders';
import { easternDay } from '../easternDay';
import { purchases } from '../pastEntries';
import type { SandboxCopy } from '../SandboxCopy';

/** What locked cards have kept from passing. */
export function addDeclinedTransactions(bank: SandboxCopy) {
  bank.api.get('/card-services/controls/lock/history', (c, cardholder) =>
    c.json(cardholder.userName === 'ana_diaz' ? declinedTransactions(cardholder) : []),
  );
}

/** Two or three a day, the newest first. The last three are of the card that was lost. */
const declinedTransactions = ({ firstName, lastName }: Cardholder) =>
  [...purchases(easternDay(-10), easternDay(-1), 52000, 20), ...purchases(easternDay(-52), easternDay(-50), 8000, 3)]
    .sort((one, other) => other.day.localeCompare(one.day))
    .map(({ day, amountInCents, place }, index) => ({
      transactionDateTime: `${day}T${18 - (index % 3)}:05:00`,
      firstName: index > 19 ? '3055' : firstName,
      lastName,
      amount: amountInCents / 100,
      merchantName: place,
      merchantLocation: 'San Antonio, TX',
    }));
