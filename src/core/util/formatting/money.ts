import type { AmountInCents } from '../../records/conversions';

interface CurrencyOptions {
  /** False writes nothing as "$0". */
  keepZeroDecimals?: boolean;
}

/** "$1,234.50", "-$5.00" */
export function formatCurrency(amount: AmountInCents, { keepZeroDecimals = true }: CurrencyOptions = {}): string {
  if (amount === 0 && !keepZeroDecimals) return '$0';
  const [dollars, cents] = (Math.abs(amount) / 100).toFixed(2).split('.');
  return `${amount < 0 ? '-' : ''}$${groupThousands(dollars)}.${cents}`;
}

/** "$12.00", but "$12.5": how certificates write their amounts. */
export const formatDollars = (amount: AmountInCents): string =>
  `$${amount % 100 === 0 ? (amount / 100).toFixed(2) : amount / 100}`;

/** A whole number, such as reward points: "1,234". */
export const groupThousands = (value: number | string): string => String(value).replace(/\B(?=(\d{3})+$)/g, ',');

/** Labels of amounts end in "$", and so do amounts begin. */
export const withAmount = (label: string, amount: string) => label.replace(/\$$/, '') + amount;
