import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { listAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import { type RecordOf, record, text } from '@/core/records/record';

/** An account at another bank, from which the card is paid. */
export const BankAccountModel = record('BankAccountModel', {
  id: text(),
  /** What the cardholder calls it. */
  name: text(),
  endingIn: text(),
  routing: text(),
  lastUpdated: text(),
});
export type BankAccountModel = RecordOf<typeof BankAccountModel>;

async function getBankAccounts() {
  const answer = await PerformanceMonitor.timeAction('Get Bank Accounts', () =>
    api.get('/bank-accounts', listAnswer(BankAccountModel), { headers: ApiUrlBuilder.buildAuthHeaderMap }),
  );
  return answer.map(newestFirst);
}

export const newestFirst = (accounts: readonly BankAccountModel[]) =>
  [...accounts].sort((a, b) => b.lastUpdated.localeCompare(a.lastUpdated));

/** The one list of bank accounts, the newest first, for payments, autopay and rewards. */
export class BankAccountRepository extends Fetched<readonly BankAccountModel[]> {
  static readonly lifetime = 'session';

  constructor() {
    super(getBankAccounts);
  }
}
