import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { confirmedBy, jsonObjectOf } from '@/core/network/answers';
import { api, apiPath } from '@/core/network/api';
import { addEventData } from '@/core/network/DeviceDataStore';
import type { HttpResponse } from '@/core/network/http';
import { type AmountInCents, toCents } from '@/core/records/conversions';
import { type RecordOf, record, text } from '@/core/records/record';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import type { BankAccountModel } from './bankAccounts';
import type { ScheduledPayment } from './scheduledPayments';

/** What a payment pays, and how the bank calls that. */
export const PaymentType = {
  minimum: 'MIN',
  statementBalance: 'SBAL',
  currentBalance: 'CBAL',
  saveOnInterest: 'SINT',
  payOffBalance: 'PBAL',
  other: 'OTHER',
} as const;
export type PaymentType = keyof typeof PaymentType;

/** What the page that asks for account and day has to know. */
export interface PaymentFlowArgs {
  type: PaymentType;
  amount: AmountInCents;
  /** The bank has calculated the amount for this day, and it is right on no other. */
  special?: { day: CalendarDate; kind: SpecialPaymentDate };
  /** The scheduled payment that is to be changed. */
  edited?: ScheduledPayment;
}

/** How the day of a calculated payment was chosen; tomorrow counts as today when it is late. */
export type SpecialPaymentDate = 'today' | 'dueDate' | 'anotherDate';

/** The payment as the cardholder has authorized it. Its check, the payment itself and the confirmation read only this. */
export interface ScheduledPaymentRequest {
  accountId: string;
  type: PaymentType;
  amount: AmountInCents;
  date: CalendarDate;
}

/** What the last page of a payment shows. */
export interface PaymentConfirmationDetails {
  payment: ScheduledPaymentRequest;
  account: BankAccountModel;
  /** Empty when the bank's answer got lost, and the payment was found among the scheduled ones. */
  confirmationCode: string;
}

/** Why the bank would not take a payment. */
export interface ValidatePaymentResponse {
  hasPaymentAlreadyExistsError: boolean;
  hasPaymentSourceDateAcceptedError: boolean;
}

/** Asks whether the bank would take the payment. One that is being changed does not stand in its own way. */
export const validatePayment = ({ accountId, type, date }: ScheduledPaymentRequest, editedId?: string) =>
  api.get('/payments/scheduled/validate', validationOf, {
    headers: ApiUrlBuilder.buildAuthHeaderMap,
    query: {
      'bank-account-id': accountId,
      'payment-date': date,
      'payment-amount-type': PaymentType[type],
      ...(editedId && { 'edit-payment-id': editedId }),
    },
  });

/** Strict, because a payment follows: what is neither yes nor no is no answer. */
function validationOf(response: HttpResponse): ValidatePaymentResponse {
  const json = jsonObjectOf(response);
  const isError = (name: keyof ValidatePaymentResponse) => {
    const value = json[name] ?? false;
    if (typeof value !== 'boolean') throw new TypeError(`${name} is neither true nor false`);
    return value;
  };
  return {
    hasPaymentAlreadyExistsError: isError('hasPaymentAlreadyExistsError'),
    hasPaymentSourceDateAcceptedError: isError('hasPaymentSourceDateAcceptedError'),
  };
}

export const ScheduledPaymentConfirmation = record('ScheduledPaymentConfirmation', {
  paymentConfirmationCode: text(),
  scheduledPaymentId: text(),
});
export type ScheduledPaymentConfirmation = RecordOf<typeof ScheduledPaymentConfirmation>;

/** Any of these is a yes: the bank may leave out the numbers of the payment, and only say what credit it leaves. */
const isTaken = confirmedBy('paymentConfirmationCode', 'scheduledPaymentId', 'availableCredit', 'creditLimit');

const confirmationOf = (response: HttpResponse) => ScheduledPaymentConfirmation.decode(isTaken(response));

export const addScheduledPayment = (payment: ScheduledPaymentRequest) =>
  PerformanceMonitor.timeAction('Add Scheduled Payment', () =>
    api.post('/payments/scheduled', bodyOf(payment), confirmationOf),
  );

export const updateScheduledPayment = (payment: ScheduledPaymentRequest, editedId: string) =>
  PerformanceMonitor.timeAction('Update Scheduled Payment', () =>
    api.put(apiPath`/payments/scheduled/${editedId}`, bodyOf(payment), confirmationOf),
  );

const bodyOf = ({ accountId, type, amount, date }: ScheduledPaymentRequest) =>
  addEventData({ accountId, type: PaymentType[type], amount: amount / 100, date });

/** How much has to be paid on a day so that purchases cost no interest until the next statement, or that nothing is left. */
export const calculateGracePayment = (type: PaymentType, date: CalendarDate) =>
  PerformanceMonitor.timeAction('Calulate Grace Payment', () =>
    api.post(
      '/payments/calculategracepayment',
      { paymentType: type === 'payOffBalance' ? 'PAYOFF' : 'GRACE', date },
      gracePaymentOf,
    ),
  );

function gracePaymentOf(response: HttpResponse): AmountInCents {
  const amount = toCents(jsonObjectOf(response).paymentAmount);
  if (amount === undefined) throw new TypeError('The answer has no amount');
  return amount;
}
