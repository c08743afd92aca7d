import { listAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { dateTime, optionalCents, type RecordOf, record, text } from '@/core/records/record';

/** A purchase that did not pass because the card was locked. */
export const DeclinedCardTransaction = record('DeclinedCardTransaction', {
  transactionDateTime: dateTime(),
  /** Who wanted to pay, or the last digits of the card where the bank knows no name. */
  firstName: text(),
  amount: optionalCents(),
  merchantName: text(),
});
export type DeclinedCardTransaction = RecordOf<typeof DeclinedCardTransaction>;

export const getDeclinedTransactions = () =>
  api.get('/card-services/controls/lock/history', listAnswer(DeclinedCardTransaction));
