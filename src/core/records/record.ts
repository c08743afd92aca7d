import { type CalendarDate, toCalendarDate, toDateTime } from '../util/dates/CalendarDate';
import { type AmountInCents, toBoolean, toCents, toColor, toDecimal, toInteger, toText } from './conversions';
import { isJsonObject, type JsonObject } from './json';

/** How one field of a record is read from JSON and written back. */
export interface Field<T> {
  /** The field's key in the JSON object, where it is not the field's own name. */
  key?: string;
  /** Never throws: undefined for whatever it cannot read. */
  read(value: unknown): T | undefined;
  /** What the field holds when there is nothing to read. */
  fallback: T;
  write(value: T): unknown;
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
}

export type RecordOf<R> = R extends RecordType<infer T> ? T : never;

/**
 * Describes a record once; its type, decoding and encoding follow from the fields.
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
      (Object.hasOwn(source, key) ? field.read(source[key]) : undefined) ?? field.fallback,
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
  };
}

/** A field that is read in a way of its own; undefined means "not readable". */
export function field<T>(key: string | undefined, read: (value: unknown) => T | undefined, fallback: T): Field<T> {
  return { key, read, fallback, write: value => value };
}

export const text = (key?: string) => field<string>(key, toText, '');
export const optionalText = (key?: string) => field<string | null>(key, toText, null);
export const integer = (key?: string) => field<number>(key, toInteger, 0);
export const optionalInteger = (key?: string) => field<number | null>(key, toInteger, null);
export const decimal = (key?: string) => field<number>(key, toDecimal, 0);
export const optionalDecimal = (key?: string) => field<number | null>(key, toDecimal, null);
export const flag = (key?: string) => field<boolean>(key, toBoolean, false);
/** "#RRGGBB" */
export const color = (key?: string) => field<string>(key, toColor, '');
export const calendarDate = (key?: string) => field<CalendarDate | null>(key, toCalendarDate, null);
/** A moment; for days use `calendarDate`. */
export const dateTime = (key?: string) => field<Date | null>(key, toDateTime, null);
/** The decoded JSON as it came. */
export const raw = (key?: string) => field<unknown>(key, value => value, null);

/** Money: dollars in JSON, whole cents here. Only for amounts whose absence means zero. */
export const cents = (key?: string): Field<AmountInCents> => ({
  ...field<AmountInCents>(key, toCents, 0),
  write: value => value / 100,
});

/** Money that may be missing: null is "not known" and must not be shown as $0.00. */
export const optionalCents = (key?: string): Field<AmountInCents | null> => ({
  ...field<AmountInCents | null>(key, toCents, null),
  write: value => (value === null ? null : value / 100),
});

/** Another default than the usual one. */
export const orElse = <T>(field: Field<T>, fallback: T): Field<T> => ({ ...field, fallback });

/** A record inside a record; all defaults when it is missing. */
export const nested = <T>(type: RecordType<T>, key?: string): Field<T> => ({
  key,
  read: value => (isJsonObject(value) ? type.decode(value) : undefined),
  fallback: type.empty,
  write: type.encode,
});

export const optionalNested = <T>(type: RecordType<T>, key?: string): Field<T | null> => ({
  key,
  read: value => (isJsonObject(value) ? type.decode(value) : undefined),
  fallback: null,
  write: value => (value === null ? null : type.encode(value)),
});

/** A list of records; what is not a record is passed over. An object counts as the list of its values. */
export const listOf = <T>(type: RecordType<T>, key?: string): Field<readonly T[]> => ({
  key,
  read: value => itemsOf(value).filter(isJsonObject).map(type.decode),
  fallback: [],
  write: value => value.map(type.encode),
});

export const texts = (key?: string) =>
  field<readonly string[]>(key, value => itemsOf(value).flatMap(item => toText(item) ?? []), []);

/**
 * A member of an enumeration that is written down as `{ member: 'the code in JSON' }`; upper and lower case are one.
 *
 *     cardArt: memberOf(CardImage, 'none')
 */
export const memberOf = <T extends string>(codes: Readonly<Record<T, string>>, fallback: T, key?: string) => ({
  ...field<T>(key, value => toMember(codes, value), fallback),
  write: (member: T) => codes[member],
});

export const membersOf = <T extends string>(codes: Readonly<Record<T, string>>, fallback: T, key?: string) => ({
  ...field<readonly T[]>(key, value => itemsOf(value).map(item => toMember(codes, item) ?? fallback), []),
  write: (members: readonly T[]) => members.map(member => codes[member]),
});

function toMember<T extends string>(codes: Readonly<Record<T, string>>, value: unknown): T | undefined {
  const code = toText(value)?.toLowerCase();
  return (Object.keys(codes) as T[]).find(member => codes[member].toLowerCase() === code);
}

function itemsOf(value: unknown): unknown[] {
  if (Array.isArray(value)) return value;
  return isJsonObject(value) ? Object.values(value) : [];
}
