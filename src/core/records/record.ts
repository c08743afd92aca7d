import {
  type AmountInCents,
  type CalendarDate,
  toBoolean,
  toCalendarDate,
  toCents,
  toColor,
  toDecimal,
  toInteger,
  toText,
} from './conversions';
import { isJsonObject, type JsonObject } from './json';
import { sameValue } from './sameValue';

/** How one field of a record is read from JSON, written back and compared. */
export interface Field<T> {
  /** The field's key in the JSON object, where it is not the field's own name. */
  key?: string;
  /** Never throws: gives the field's default for whatever it cannot read. */
  read(value: unknown): T;
  write(value: T): unknown;
  equals(a: T, b: T): boolean;
  /** False for what never makes two records differ, such as device data. */
  compared?: boolean;
}

type Fields = Record<string, Field<any>>;
type Values<F extends Fields> = { readonly [K in keyof F]: F[K] extends Field<infer T> ? T : never };

export interface RecordType<T> {
  readonly typeName: string;
  /** All defaults: what an empty document gives. */
  readonly empty: T;
  /** Reads whatever the server sends; a missing or mistyped value takes its field's default. */
  decode(json: unknown): T;
  encode(value: T): JsonObject;
  equals(a: T, b: T): boolean;
}

export type RecordOf<R> = R extends RecordType<infer T> ? T : never;

/**
 * Describes a record once; its type, decoding, encoding and equality follow from the fields.
 *
 *     export const ErrorMetaModel = record('ErrorMetaModel', { code: text(), message: text() });
 *     export type ErrorMetaModel = RecordOf<typeof ErrorMetaModel>;
 */
export function record<F extends Fields>(typeName: string, fields: F): RecordType<Values<F>> {
  const entries = Object.entries(fields).map(([name, field]) => ({ name, key: field.key ?? name, field }));
  const decode = (json: unknown) => {
    const source = isJsonObject(json) ? json : {};
    const pairs = entries.map(({ name, key, field }) => [
      name,
      field.read(Object.hasOwn(source, key) ? source[key] : undefined),
    ]);
    return Object.fromEntries(pairs) as Values<F>;
  };
  let empty: Values<F> | undefined;
  return {
    typeName,
    get empty() {
      empty ??= decode({});
      return empty;
    },
    decode,
    encode: value => Object.fromEntries(entries.map(({ name, key, field }) => [key, field.write(value[name])])),
    equals: (a, b) =>
      entries.every(({ name, field }) => field.compared === false || a === b || field.equals(a[name], b[name])),
  };
}

function plain<T>(key: string | undefined, read: (value: unknown) => T): Field<T> {
  return { key, read, write: value => value, equals: sameValue };
}

export const text = (key?: string, fallback = '') => plain<string>(key, value => toText(value) ?? fallback);
export const optionalText = (key?: string) => plain<string | null>(key, value => toText(value) ?? null);
export const integer = (key?: string, fallback = 0) => plain<number>(key, value => toInteger(value) ?? fallback);
export const optionalInteger = (key?: string) => plain<number | null>(key, value => toInteger(value) ?? null);
export const decimal = (key?: string, fallback = 0) => plain<number>(key, value => toDecimal(value) ?? fallback);
export const flag = (key?: string) => plain<boolean>(key, toBoolean);
export const color = (key?: string, fallback = '') => plain<string>(key, value => toColor(value) ?? fallback);
export const calendarDate = (key?: string) => plain<CalendarDate | null>(key, value => toCalendarDate(value) ?? null);
/** The decoded JSON as it came. */
export const raw = (key?: string) => plain<unknown>(key, value => value ?? null);

/** Money: dollars in JSON, whole cents here. */
export const cents = (key?: string): Field<AmountInCents> => ({
  ...plain<AmountInCents>(key, value => toCents(value) ?? 0),
  write: value => value / 100,
});

/** A record inside a record; all defaults when it is missing. */
export const nested = <T>(type: RecordType<T>, key?: string): Field<T> => ({
  key,
  read: value => (isJsonObject(value) ? type.decode(value) : type.empty),
  write: type.encode,
  equals: type.equals,
});

export const optionalNested = <T>(type: RecordType<T>, key?: string): Field<T | null> => ({
  key,
  read: value => (isJsonObject(value) ? type.decode(value) : null),
  write: value => (value === null ? null : type.encode(value)),
  equals: (a, b) => a === b || (a !== null && b !== null && type.equals(a, b)),
});

/** A list of records; what is not a record is passed over. An object counts as the list of its values. */
export const listOf = <T>(type: RecordType<T>, key?: string): Field<readonly T[]> => ({
  key,
  read: value => itemsOf(value).filter(isJsonObject).map(type.decode),
  write: value => value.map(type.encode),
  equals: (a, b) => a.length === b.length && a.every((item, index) => type.equals(item, b[index])),
});

export const texts = (key?: string) =>
  plain<readonly string[]>(key, value => itemsOf(value).flatMap(item => toText(item) ?? []));

/** One of a few known codes; the fallback for any other. */
export const oneOf = <const T extends string, D extends string | null>(
  codes: readonly T[],
  fallback: D,
  key?: string,
) => plain<T | D>(key, value => codes.find(code => code === value) ?? fallback);

/** Leaves a field out of the comparison of two records. */
export const notCompared = <T>(field: Field<T>): Field<T> => ({ ...field, compared: false });

function itemsOf(value: unknown): unknown[] {
  if (Array.isArray(value)) return value;
  return isJsonObject(value) ? Object.values(value) : [];
}
