import { isJsonObject } from './json';

// How the server's values are read where a number, text or truth value is expected.
// None of these throws; undefined means "not readable as such".

export function toInteger(value: unknown): number | undefined {
  if (typeof value === 'number') return Number.isFinite(value) ? Math.trunc(value) : undefined;
  return typeof value === 'string' && /^\s*[+-]?\d+\s*$/.test(value) ? Number(value) : undefined;
}

export function toDecimal(value: unknown): number | undefined {
  if (typeof value === 'number') return Number.isFinite(value) ? value : undefined;
  if (typeof value !== 'string' || value.trim() === '') return undefined;
  const parsed = Number(value);
  return Number.isFinite(parsed) && !/[xXbBoO]/.test(value) ? parsed : undefined;
}

/** Only JSON's own `true` counts: the bank sends the text "true" for things that are off. */
export const toBoolean = (value: unknown): boolean | undefined =>
  value === undefined || value === null ? undefined : value === true;

export function toText(value: unknown): string | undefined {
  if (value === undefined || value === null) return undefined;
  return isJsonObject(value) || Array.isArray(value) ? JSON.stringify(value) : String(value);
}

/** "#1C8195" or "#1C8195ff" as "#1C8195". */
export function toColor(value: unknown): string | undefined {
  const digits = typeof value === 'string' ? value.slice(1, 7) : '';
  return /^[0-9a-fA-F]{6}$/.test(digits) ? `#${digits}` : undefined;
}

/** Money in whole cents; formatted only for display and requests. */
export type AmountInCents = number;

/** 12.3, "12.30" and 12 become 1230, 1230 and 1200. */
export function toCents(value: unknown): AmountInCents | undefined {
  const amount = toDecimal(value);
  if (amount === undefined) return undefined;
  // Going through the decimal text avoids 1.005 * 100 = 100.49999999999999; it fails for "1e-13", the rest of a sum.
  const exact = Number(`${amount}e2`);
  const cents = Math.round(Number.isNaN(exact) ? amount * 100 : exact);
  return Number.isSafeInteger(cents) ? cents || 0 : undefined;
}
