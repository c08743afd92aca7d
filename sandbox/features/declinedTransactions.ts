import { addDays, easternDay } from '../easternDay';
import type { SandboxCopy } from '../SandboxCopy';

/** What locked cards have kept from passing. */
export function addDeclinedTransactions(bank: SandboxCopy) {
  bank.api.get('/card-services/controls/lock/history', (c, { userName }) =>
    c.json(userName === 'ana_diaz' ? declinedTransactions() : []),
  );
}

const merchants = ['Streamline TV', 'Harbor Home', 'Corner Grocery', 'Metro Transit'];

/** Two or three a day. The card before the present one was declined, too. */
const declinedTransactions = () =>
  Array.from({ length: 23 }, (_, index) => ({
    transactionDateTime: `${addDays(easternDay(-1), -Math.floor(index / 2.5))}T${18 - (index % 3)}:05:00`,
    firstName: index > 19 ? '3055' : 'Ana',
    lastName: 'Diaz',
    amount: 12.5 + index,
    merchantName: merchants[index % merchants.length],
    merchantLocation: 'San Antonio, TX',
  }));
