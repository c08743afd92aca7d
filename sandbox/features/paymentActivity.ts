import type { Cardholder } from '../cardholders';
import { easternDay } from '../easternDay';
import { refuse, type SandboxCopy } from '../SandboxCopy';
import { accountSettingsOf } from './account';

/** What was paid, and taking back what is still to be paid. */
export function addPaymentActivity(bank: SandboxCopy) {
  bank.api.get('/payments/history', (c, cardholder) => c.json(pastPaymentsOf(cardholder)));
  bank.api.delete('/payments/scheduled/:id', (c, cardholder) => {
    const id = c.req.param('id');
    const others = cardholder.scheduledPayments.filter(payment => payment.id !== id);
    if (others.length === cardholder.scheduledPayments.length) return refuse(c, 400, `There is no payment ${id}`);
    cardholder.scheduledPayments = others;
    return c.json({ accountSettings: accountSettingsOf(cardholder) });
  });
}

/** For how many months somebody has paid. Who is not here never has. */
const paidMonths: Record<string, number> = { jane_roe: 13, ana_diaz: 2, sam_code: 5, eva_moss: 1 };

/** One payment a month, the last of them ten days ago; some people's third came back. */
function pastPaymentsOf({ userName, bankAccounts }: Cardholder) {
  const [account] = bankAccounts;
  return Array.from({ length: paidMonths[userName] ?? 0 }, (_, month) => ({
    paymentDate: `${easternDay(-10 - 30 * month)}T00:00:00Z`,
    paymentMethod: month === 2 ? '486' : '101',
    amount: 50 + 25 * (month % 4),
    accountName: account?.name,
    accountEndingIn: account?.accountNumber.slice(-4),
    paymentType: 'OTHER',
    specialPaymentType: '',
  }));
}
