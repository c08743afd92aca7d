import { isJsonObject, jsonAt } from '@/core/records/json';
import { type Field, field, type RecordType } from '@/core/records/record';

/** A text. Anything else is left out: an object must not reach the screen as JSON. */
export const words = (key?: string) =>
  field<string | null>(key, value => (typeof value === 'string' ? value : undefined), null);

/** HTML, which the content server wraps as `{"html": …}`. */
export const htmlText = (key: string): Field<string | null> => ({
  ...field<string | null>(key, value => textAt(value, 'html'), null),
  write: html => (html === null ? null : { html }),
});

/** A file on the content server, wrapped as `{"_path": …}`. */
export const filePath = (key: string): Field<string | null> => ({
  ...field<string | null>(key, value => textAt(value, '_path'), null),
  write: path => (path === null ? null : { _path: path }),
});

/** A list of records with an `id`, to look them up by it. The first of an id counts. */
export const byId = <T extends { readonly id: string }>(
  type: RecordType<T>,
  key: string,
): Field<ReadonlyMap<string, T>> => ({
  ...field<ReadonlyMap<string, T>>(key, value => indexById(Array.isArray(value) ? value : [], type), new Map()),
  write: items => [...items.values()].map(type.encode),
});

function indexById<T extends { readonly id: string }>(values: unknown[], type: RecordType<T>): Map<string, T> {
  const items = new Map<string, T>();
  for (const value of values) {
    const item = isJsonObject(value) ? type.decode(value) : undefined;
    if (item && !items.has(item.id)) items.set(item.id, item);
  }
  return items;
}

function textAt(value: unknown, key: string): string | undefined {
  const found = jsonAt(value, key);
  return typeof found === 'string' ? found : undefined;
}
