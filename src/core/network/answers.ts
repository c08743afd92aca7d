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
    return json.filter(isJsonObject).map(type.decode);
  };

/** For requests whose success says all: it gives true. */
export const ignoreAnswer = (_response: HttpResponse) => true;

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
