import { isJsonObject, type JsonObject, parseJson } from '../records/json';
import type { RecordType } from '../records/record';
import type { HttpResponse } from './http';

/**
 * How a successful answer becomes a value. A record type stands for a JSON object, which most answers are;
 * `listAnswer`, `ignoreAnswer` or a function of your own reads the others, and throws at what it cannot read.
 */
export type Answer<T> = RecordType<T> | ((response: HttpResponse) => T);

/** For a list of records. */
export const listAnswer =
  <T>(type: RecordType<T>) =>
  (response: HttpResponse): readonly T[] => {
    const json = parseJson(response.body);
    if (!Array.isArray(json)) throw new TypeError('The answer is not a list');
    const entries = json.filter(isJsonObject);
    if (json.length > 0 && entries.length === 0) throw new TypeError(`The answer has no ${type.typeName}`);
    return entries.map(type.decode);
  };

/** Gives the JSON as it came, if the record knows something of it. */
export const keptJson =
  <T>(type: RecordType<T>) =>
  (response: HttpResponse): JsonObject => {
    const json = jsonObjectOf(response);
    const isKnown = Object.keys(type.encode(type.empty)).some(key => Object.hasOwn(json, key));
    if (!isKnown) throw new TypeError(`The answer has nothing of ${type.typeName}`);
    return json;
  };

/**
 * For what outlives its page: an answer with nothing of the record, such as an error message, would take the place of the
 * last good one and read as "nothing there" or $0.00.
 */
export const keptAnswer =
  <T>(type: RecordType<T>) =>
  (response: HttpResponse): T =>
    type.decode(keptJson(type)(response));

/** The same where an empty object means that there is nothing. */
export const keptAnswerOrNothing =
  <T>(type: RecordType<T>) =>
  (response: HttpResponse): T =>
    Object.keys(jsonObjectOf(response)).length === 0 ? type.empty : keptAnswer(type)(response);

/**
 * For changes that are done when the bank says so: gives the JSON as it came, if it has one of the fields that only a
 * confirmation has. Without fields any JSON object is a yes.
 */
export const confirmedBy =
  (...fields: readonly string[]) =>
  (response: HttpResponse): JsonObject => {
    const json = jsonObjectOf(response);
    const isConfirmed =
      fields.length === 0 ||
      fields.some(field => Object.hasOwn(json, field) && json[field] !== null && json[field] !== '');
    if (!isConfirmed) throw new TypeError(`The answer has none of ${fields}`);
    return json;
  };

/** For requests whose success says all, whatever it holds: it gives true. */
export function ignoreAnswer({ body }: HttpResponse): true {
  // Some gateway has answered in the bank's place, that it is closed for maintenance.
  if (body.trimStart().startsWith('<')) throw new TypeError('The answer is a web page');
  return true;
}

export const readAnswer = <T>(answer: Answer<T>, response: HttpResponse): T =>
  typeof answer === 'function' ? answer(response) : answer.decode(jsonObjectOf(response));

export function jsonObjectOf(response: HttpResponse): JsonObject {
  const json = parseJson(response.body);
  if (!isJsonObject(json)) throw new TypeError('The answer is not a JSON object');
  return json;
}

export function fileOf({ file }: HttpResponse): Uint8Array {
  if (!file) throw new TypeError('The answer is not a file');
  return file;
}
