import { pageTexts, text } from '@/content/pageTexts';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { formatDateTime, formatLongDate } from '@/core/util/dates/formatDate';
import { cutOffTime, cutOffTimeText } from './paymentDays';

const texts = pageTexts('secureHomePage', {
  noDueDate: text('secure-home-no-due-date', 'No payment due'),
  dueToday: text('secure-home-due-today', 'Due today'),
  paymentPastDue: text('secure-home-payment-past-due', 'Payment past due'),
  dueBy: text('secure-home-due-date', 'Due by'),
});

interface PaymentDue {
  /** Empty while that is not known. */
  dueText: string;
  /** What a screen reader says instead. */
  spokenDueText: string;
  paymentPastDue: boolean;
}

/** When the minimum payment is due, by what the bank said last. Call it while drawing. */
export function computeDueText(): PaymentDue {
  const payment = controllerOf(AccountSummaryCache).value?.payment;
  const settings = controllerOf(SharedDataRepository).value?.accountSettings;
  const minimum = payment?.minimumDueAmount ?? null;
  if (!payment || !settings || minimum === null) return say('');

  const { isPaymentDueToday, isAccountPastDue } = settings;
  // Due, but nothing to pay: the bank contradicts itself, so nothing is said.
  if (minimum === 0 && (isPaymentDueToday || isAccountPastDue)) return say('');
  if (minimum <= 0) return say(texts.noDueDate);
  if (isPaymentDueToday) return say(texts.dueToday);
  if (isAccountPastDue) return { ...say(texts.paymentPastDue), paymentPastDue: true };
  if (!payment.paymentDueDate) return say('');

  return {
    ...say(`${texts.dueBy} ${formatDateTime(payment.paymentDueDate, ...cutOffTime())}`),
    spokenDueText: `${texts.dueBy} ${formatLongDate(payment.paymentDueDate)} ${cutOffTimeText()}`,
  };
}

const say = (dueText: string): PaymentDue => ({ dueText, spokenDueText: dueText, paymentPastDue: false });
