import { AccountSummaryModel } from '../models/AccountSummaryModel';
import { ApiUrlBuilder } from '../network/ApiUrlBuilder';
import { keptAnswer } from '../network/answers';
import { api } from '../network/api';
import { Fetched } from '../network/Fetched';

const getAccountSummary = () =>
  api.get('/account/summary', keptAnswer(AccountSummaryModel), {
    headers: ApiUrlBuilder.buildAuthHeaderMap,
    timeoutMs: 60_000,
  });

/**
 * The figures of the signed-in account. Every page shows these, and whoever refreshes them refreshes all pages. Whether
 * a payment is late stands in the shared data: after a payment load both.
 */
export class AccountSummaryCache extends Fetched<AccountSummaryModel> {
  static readonly lifetime = 'session';
  override readonly isKeptInDoubt = true;

  constructor() {
    super(getAccountSummary);
  }

  get isAutoPayEnrolled(): boolean {
    return this.value?.autopay.status === 'ENROLLED';
  }
}
