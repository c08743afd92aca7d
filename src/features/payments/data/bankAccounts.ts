import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiFailure } from '@/core/network/ApiFailure';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { confirmedBy, listAnswer } from '@/core/network/answers';
import { api, apiPath } from '@/core/network/api';
import { addEventData } from '@/core/network/DeviceDataStore';
import { Fetched } from '@/core/network/Fetched';
import type { HttpResponse } from '@/core/network/http';
import { isRefused, outcomeOf } from '@/core/network/outcomeOf';
import { isJsonObject, sameValue } from '@/core/records/json';
import { type RecordOf, record, text } from '@/core/records/record';
import { type Either, left, right } from '@/core/result/Either';
import { compareDays } from '@/core/util/dates/compareDays';
import { sha512 } from '@/platform/crypto';
import { lostAnswerTexts as texts } from '../texts/paymentInfoTexts';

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
type Accounts = readonly BankAccountModel[];

/** The bank lets nobody have more. */
export const mostBankAccounts = 3;

/** An account as it was typed. It is sent and never kept: what the bank lists has only the end of the number. */
export interface BankAccountRequest {
  name: string;
  routing: string;
  accountNumber: string;
  confirmAccountNumber: string;
  /** "DD" for an account into which rewards are paid. */
  accountType: 'DD' | null;
}

async function getBankAccounts() {
  const answer = await PerformanceMonitor.timeAction('Get Bank Accounts', () =>
    api.get('/bank-accounts', listAnswer(BankAccountModel), { headers: ApiUrlBuilder.buildAuthHeaderMap }),
  );
  return answer.map(newestFirst);
}

export const newestFirst = (accounts: Accounts) =>
  [...accounts].sort((a, b) => compareDays(b.lastUpdated, a.lastUpdated));

/** What is there after a change; undefined where the bank only says that it has been made. */
function changedAccounts(response: HttpResponse): Accounts | undefined {
  const { bankAccounts } = confirmedBy('bankAccounts', 'accountSettings')(response);
  if (!Array.isArray(bankAccounts)) return undefined;
  return newestFirst(bankAccounts.filter(isJsonObject).map(BankAccountModel.decode));
}

/**
 * The one list of bank accounts, the newest first, for payments, autopay and rewards. It shows a change when the bank has
 * said so. Change it below a loader: after a lost answer it asks the bank what has become of the change.
 */
export class BankAccountRepository extends Fetched<Accounts> {
  static readonly lifetime = 'session';
  /**
   * New accounts that were sent without an answer, as digests: their numbers are kept nowhere. With each the accounts that
   * were there before, if they were known.
   */
  private readonly unanswered = new Map<string, Accounts | undefined>();

  constructor() {
    super(getBankAccounts);
  }

  async addBankAccount(request: BankAccountRequest): Promise<Either<ApiFailure, true>> {
    // For payments and for direct deposit the same account is added by a request of its own.
    const typed = await sha512(`${request.accountType} ${request.routing} ${request.accountNumber}`);
    const wasSent = this.unanswered.has(typed);
    let known = wasSent ? this.unanswered.get(typed) : this.value;
    const isAdded = (account: BankAccountModel) =>
      isAsTyped(account, request) && !known?.some(({ id }) => id === account.id);
    if (wasSent) {
      // It may be there by now, and the bank would take it twice.
      const listed = await this.load();
      if (!listed.isRight()) return left(listed.value);
      if (listed.value.some(isAdded)) return right(true);
      known = listed.value;
    }

    const answer = await PerformanceMonitor.timeAction('Add Bank Account', () =>
      api.post('/bank-accounts', addEventData(request), changedAccounts),
    );
    if (!answer.isRight() && !isRefused(answer.value) && !answer.value.isUnsent) this.unanswered.set(typed, known);
    return this.takeChange(answer, texts.addPaymentSourceUnknownText, accounts =>
      known ? accounts.some(isAdded) : undefined,
    );
  }

  async updateBankAccount(before: BankAccountModel, request: BankAccountRequest) {
    const answer = await PerformanceMonitor.timeAction('Update Bank Account', () =>
      api.put(apiPath`/bank-accounts/${before.id}`, addEventData(request), changedAccounts),
    );
    const isChanged = (account: BankAccountModel) =>
      account.id === before.id && isAsTyped(account, request) && !sameValue(account, before);
    return this.takeChange(answer, texts.changePaymentSourceUnknownText, accounts => accounts.some(isChanged));
  }

  /** `others` show it, too. */
  async deleteBankAccount({ id }: BankAccountModel, others?: readonly Fetched<unknown>[]) {
    const answer = await PerformanceMonitor.timeAction('Delete Bank Account', () =>
      api.delete(apiPath`/bank-accounts/${id}`, changedAccounts),
    );
    const isGone = (accounts: Accounts) => accounts.every(account => account.id !== id);
    return this.takeChange(answer, texts.deletePaymentSourceUnknownText, isGone, others);
  }

  private async takeChange(
    answer: Either<ApiFailure, Accounts | undefined>,
    unknownText: string,
    isDone: (accounts: Accounts) => boolean | undefined,
    others?: readonly Fetched<unknown>[],
  ): Promise<Either<ApiFailure, true>> {
    if (answer.isRight()) {
      if (answer.value) this.show(answer.value);
      else this.drop();
      return right(true);
    }
    const outcome = await outcomeOf(answer, this, isDone, others);
    return outcome.flatMap(result => (result === 'done' ? right(true) : left(new ApiFailure(unknownText))));
  }
}

const isAsTyped = ({ routing, endingIn }: BankAccountModel, request: BankAccountRequest) =>
  routing === request.routing && request.accountNumber.endsWith(endingIn);
