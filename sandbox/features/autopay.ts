import type { Cardholder } from '../cardholders';
import type { SandboxCopy } from '../SandboxCopy';
import { nextDueDateOf } from './account';

/** What pays the bill each month by itself. */
export function addAutopay(bank: SandboxCopy) {
  bank.http.get(
    '/api/ac/v1/payments/recurring',
    bank.signedIn((c, cardholder) => c.json(autopayOf(cardholder))),
  );
}

function autopayOf({ account, autopay, bankAccounts }: Cardholder) {
  if (!autopay) return { status: '' };
  const bankAccount = bankAccounts.find(({ id }) => id === autopay.bankAccountId);
  return {
    // That of the enrolment, not of the bank account.
    accountId: `AP${autopay.bankAccountId}`,
    paymentType: autopay.type,
    paymentAmount: autopay.amountInCents / 100,
    nextDueDate: nextDueDateOf(account),
    dueDay: Number(account.dueDate?.slice(-2)),
    status: 'ENROLLED',
    accountEndingIn: bankAccount?.accountNumber.slice(-4),
    accountName: bankAccount?.name,
  };
}
