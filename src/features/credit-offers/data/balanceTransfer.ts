import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ignoreAnswer, jsonObjectOf } from '@/core/network/answers';
import { api } from '@/core/network/api';
import type { HttpResponse } from '@/core/network/http';
import type { AmountInCents } from '@/core/records/conversions';
import { parseJson } from '@/core/records/json';
import { listOf, optionalCents, optionalText, type RecordOf, record } from '@/core/records/record';
import { complete } from './complete';

const PayeeFields = record('BalanceTransferPayee', {
  billerId: optionalText(),
  bankName: optionalText(),
  bankAddress: optionalText(),
  bankCity: optionalText(),
  bankState: optionalText(),
});

/** What is to be moved, before the bank has looked at it. */
export interface BalanceTransferWish {
  promoId: string;
  amount: AmountInCents;
  /** Of the other card. It goes nowhere but to the bank. */
  cardNumber: string;
}

const CheckFields = record('BalanceTransferValidateResponse', {
  amount: optionalCents(),
  transferFee: optionalCents(),
  totalAmount: optionalCents(),
  accountNoEndingIn: optionalText(),
  payeesInfo: listOf(PayeeFields),
});

/** What a transfer would cost, and to whom it can go. */
export type BalanceTransferCheck = ReturnType<typeof checkOf>;

/** The bank that has issued the other card, with one of its addresses for payments. */
export type BalanceTransferPayee = BalanceTransferCheck['payees'][number];

function checkOf(response: HttpResponse) {
  const json = jsonObjectOf(response);
  // An empty list means that no bank was found.
  if (!Array.isArray(json.payeesInfo)) throw new TypeError('The answer has no payeesInfo');
  const { payeesInfo, transferFee, ...check } = complete(CheckFields.decode(json), 'transferFee');
  return {
    ...check,
    transferFee: transferFee ?? check.totalAmount - check.amount,
    payees: payeesInfo.map(payee => complete(payee)),
  };
}

const bodyOf = ({ promoId, amount, cardNumber }: BalanceTransferWish) => ({
  promoId,
  amount: (amount / 100).toFixed(2),
  accountNo: cardNumber,
});

export const checkBalanceTransfer = (wish: BalanceTransferWish) =>
  // The bank's measurements know it by the name of the history, too.
  PerformanceMonitor.timeAction('Balance Transfer History', () =>
    api.post('/balance-transfer/validate', bodyOf(wish), checkOf),
  );

/** Null for what the bank does not tell. */
export const BalanceTransferSubmitResponse = record('BalanceTransferSubmitResponse', {
  maxTransferAmount: optionalCents(),
  availableCredit: optionalCents(),
});
export type BalanceTransferSubmitResponse = RecordOf<typeof BalanceTransferSubmitResponse>;

/** When the bank itself says yes, the transfer is under way, and nothing else in the answer can make it a failure. */
function newLimitsOf(response: HttpResponse): BalanceTransferSubmitResponse {
  ignoreAnswer(response);
  try {
    return BalanceTransferSubmitResponse.decode(parseJson(response.body));
  } catch {
    return BalanceTransferSubmitResponse.empty;
  }
}

/** Gives what can be transferred from now on. */
export const submitBalanceTransfer = (wish: BalanceTransferWish, payee: BalanceTransferPayee) =>
  PerformanceMonitor.timeAction('Balance Transfer Submit Transaction', () =>
    api.post('/balance-transfer/submit', { ...bodyOf(wish), payeeInfo: payee }, newLimitsOf),
  );
