export type JsonObject = Record<string, unknown>;

export function isJsonObject(value: unknown): value is JsonObject {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** What lies at a path of keys and positions; undefined when any step is missing. */
export function jsonAt(value: unknown, ...path: (string | number)[]): unknown {
  return path.reduce<unknown>((found, step) => {
    if (typeof step === 'number') return Array.isArray(found) ? found[step] : undefined;
    return isJsonObject(found) && Object.hasOwn(found, step) ? found[step] : undefined;
  }, value);
}

/**
 * What a table of ours has under a name from outside: a text of the bank, a link, an error code. A plain index would find
 * "constructor" and the like in every table.
 */
export const entryOf = <T>(table: Readonly<Record<string, T>>, name: string): T | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;

// One token: a text, or a number with all its digits. Texts are matched so that digits inside them are passed over, also
// without their end: else an answer that is cut off would be searched anew from each quotation mark.
const textOrNumber = /"[^"\\]*(?:\\.[^"\\]*)*"?|-?\d+(?:\.\d+)?(?:[eE][+-]?\d+)?/g;

/**
 * `JSON.parse` that hands whole numbers over as texts when they are too large for a number:
 * account and message ids have up to 19 digits and would come back changed.
 */
export function parseJson(text: string): unknown {
  const safe = /\d{16}/.test(text)
    ? text.replace(textOrNumber, token =>
        /^-?\d{16,}$/.test(token) && !Number.isSafeInteger(Number(token)) ? `"${token}"` : token,
      )
    : text;
  try {
    return JSON.parse(safe);
  } catch {
    // The parser's own message quotes the text, and errors end up in crash reports.
    throw new SyntaxError(text === '' ? 'Nothing to read as JSON' : 'Not JSON');
  }
}

/**
 * Writes the ids under one key as the numbers that the bank wants, with all their digits. Quotation marks inside of texts
 * are escaped, so that nothing else can look like one.
 */
export const jsonWithNumericIds = (value: unknown, key: string): string =>
  JSON.stringify(value).replace(new RegExp(`"${key}":"(\\d+)"`, 'g'), `"${key}":$1`);

/** Equality by content for moments and what JSON can hold; anything else is equal only to itself. */
export function sameValue(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((item, index) => sameValue(item, b[index]));
  }
  if (a instanceof Date && b instanceof Date) return a.getTime() === b.getTime();
  if (!isPlainObject(a) || !isPlainObject(b)) return false;
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every(key => key in b && sameValue(a[key], b[key]));
}

function isPlainObject(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}
