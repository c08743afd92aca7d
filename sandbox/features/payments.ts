import type { Cardholder } from '../cardholders';
import type { SandboxCopy } from '../SandboxCopy';

/** Bank accounts and the payments that come from them. */
export function addPayments(bank: SandboxCopy) {
  bank.http.get(
    '/api/ac/v1/bank-accounts',
    bank.signedIn((c, cardholder) => c.json(bankAccountsOf(cardholder))),
  );
  bank.http.get(
    '/api/ac/v1/payments/scheduled',
    bank.signedIn((c, cardholder) => c.json(scheduledPaymentsOf(cardholder))),
  );
  bank.http.post(
    '/api/ac/v1/payments/terms-conditions',
    bank.signedIn((c, cardholder) => {
      cardholder.settings.isBPATermsAgreed = true;
      return c.json({});
    }),
  );
}

const bankAccountsOf = ({ bankAccounts }: Cardholder) =>
  bankAccounts.map(({ id, name, routing, accountNumber, lastUpdated }) => ({
    id,
    name,
    endingIn: accountNumber.slice(-4),
    routing,
    lastUpdated,
    tokenizedAccountInd: 'N',
  }));

const scheduledPaymentsOf = (cardholder: Cardholder) =>
  cardholder.scheduledPayments.map(({ id, bankAccountId, amountInCents, day, type }) => {
    const account = bankAccountsOf(cardholder).find(candidate => candidate.id === bankAccountId);
    return {
      tranId: id,
      tranStatus: 'Scheduled',
      tranDate: `${day}T00:00:00`,
      amount: amountInCents / 100,
      editable: true,
      accountId: bankAccountId,
      accountName: account?.name,
      accountEndingIn: account?.endingIn,
      accountStatus: 'ACTIVE',
      specialPaymentType: type === 'SINT' ? 'G' : '',
    };
  });
