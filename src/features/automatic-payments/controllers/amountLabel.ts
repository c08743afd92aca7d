import type { AmountInCents } from '@/core/records/conversions';
import { formatCurrency } from '@/core/util/formatting/money';
import type { AutoPaymentType } from '@/features/payments/data/autoPay';
import { autoPayTexts } from '../texts/autoPayTexts';

/** What is paid each month: "Minimum payment", or "$100.00". Call it while drawing. */
export function amountLabel(type: AutoPaymentType | 'unknown', amount: AmountInCents | null): string {
  if (type === 'unknown') return '';
  if (type !== 'otherAmount') return autoPayTexts[type];
  return amount === null ? '' : formatCurrency(amount);
}
