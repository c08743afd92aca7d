import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { keptAnswerOrNothing } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { field, listOf, type RecordOf, record } from '@/core/records/record';
import { BankAccountModel } from '@/features/payments/data/bankAccounts';

/** The bank also writes it as "true", "1" or 1. */
const isTrue = (value: unknown) => ['true', '1'].includes(String(value).trim().toLowerCase());

/** Where rewards can be deposited. */
const DirectDepositAccounts = record('DirectDepositAccounts', {
  accounts: listOf(BankAccountModel),
  /** Only accounts that have paid before count, so none can be added for it. */
  hasPaymentRestriction: field('hasPaymentRestriction', isTrue, false),
});
export type DirectDepositAccounts = RecordOf<typeof DirectDepositAccounts>;

export async function getDirectDepositAccounts() {
  const answer = await PerformanceMonitor.timeAction('Reward Direct Deposit', () =>
    api.get('/rewards/direct-deposit-accounts', keptAnswerOrNothing(DirectDepositAccounts)),
  );
  // Nothing can be sent to an account without an id.
  return answer.map(reply => ({ ...reply, accounts: reply.accounts.filter(({ id }) => id !== '') }));
}
