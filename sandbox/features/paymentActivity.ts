import { entriesOf, isStillToCome } from '../accountBook';
import type { Cardholder } from '../cardholders';
import { refuse, type SandboxCopy } from '../SandboxCopy';
import { accountSettingsOf } from './account';

/** What was paid, and taking back what is still to be paid. */
export function addPaymentActivity(bank: SandboxCopy) {
  bank.api.get('/payments/history', (c, cardholder) => c.json(pastPaymentsOf(cardholder)));
  bank.api.delete('/payments/scheduled/:id', (c, cardholder) => {
    const id = c.req.param('id');
    const deleted = cardholder.scheduledPayments.filter(isStillToCome).find(payment => payment.id === id);
    if (!deleted) return refuse(c, 400, `There is no payment ${id}`);
    cardholder.scheduledPayments = cardholder.scheduledPayments.filter(payment => payment !== deleted);
    return c.json({ accountSettings: accountSettingsOf(cardholder) });
  });
}

function pastPaymentsOf(cardholder: Cardholder) {
  const [account] = cardholder.bankAccounts;
  return entriesOf(cardholder)
    .filter(({ category, amountInCents }) => category === 'PYMT' && amountInCents < 0)
    .map(({ day, amountInCents, isReturned }) => ({
      paymentDate: `${day}T00:00:00Z`,
      paymentMethod: isReturned ? '486' : '101',
      amount: -amountInCents / 100,
      accountName: account?.name,
      accountEndingIn: account?.accountNumber.slice(-4),
      paymentType: 'OTHER',
      specialPaymentType: '',
    }));
}
