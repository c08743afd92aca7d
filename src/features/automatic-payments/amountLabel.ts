import type { AmountInCents } from '@/core/records/conversions';
import { formatCurrency } from '@/core/util/formatting/money';
import { autoPayTexts } from './autoPayTexts';
import type { AutoPaymentType } from './data/autoPay';

/** What is paid each month: "Minimum payment", or "$100.00". Call it while drawing. */
export function amountLabel(type: AutoPaymentType, amount: AmountInCents | null): string {
  if (type !== 'otherAmount') return autoPayTexts[type];
  return amount === null ? '' : formatCurrency(amount);
}
