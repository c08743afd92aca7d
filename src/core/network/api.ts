import { CrashLog } from '../crash/CrashLog';
import { isJsonObject, type JsonObject, parseJson } from '../records/json';
import type { RecordType } from '../records/record';
import { type Either, left } from '../result/Either';
import { session } from '../session/Session';
import { ApiErrorMapper, type CheckOptions } from './ApiErrorMapper';
import type { ApiFailure } from './ApiFailure';
import { ApiUrlBuilder, type HeaderSet } from './ApiUrlBuilder';
import { type HttpRequest, type HttpResponse, sendHttp, withTimeLimit } from './http';

/**
 * How a successful answer becomes a value. A record type stands for a JSON object, which most answers are;
 * `listAnswer`, `ignoreAnswer` or a function of your own reads the others, and throws at what it cannot read.
 */
export type Answer<T> = RecordType<T> | ((response: HttpResponse) => T);

export interface ApiOptions extends CheckOptions {
  /** The header set; the full signed-in one when not given. */
  headers?: () => Promise<HeaderSet>;
  query?: Record<string, string>;
  /** 30 s when not given. */
  timeoutMs?: number;
  /** The request's name in logs; its method and path when not given. */
  tag?: string;
  /** Tells success from failure where the bank's usual rules do not hold. */
  check?: (response: HttpResponse, options: CheckOptions) => Either<ApiFailure, HttpResponse>;
}

/**
 * Requests to the bank. Each gives a value or a failure and never throws:
 *
 *     api.post('/travel-notices', { country }, TravelNotice, { timeoutMs: 10_000 })
 *
 * A signed-in request belongs to the session in which it starts. After a log-out its promise never settles, so that
 * nothing is shown, logged or opened any more; the request itself goes on.
 */
export const api = {
  get: <T>(path: string, answer: Answer<T>, options?: ApiOptions) => request('GET', path, undefined, answer, options),

  /** `body` is for the few that name what to delete there. */
  delete: <T>(path: string, answer: Answer<T>, { body, ...options }: ApiOptions & { body?: unknown } = {}) =>
    request('DELETE', path, body, answer, options),

  post: <T>(path: string, body: unknown, answer: Answer<T>, options?: ApiOptions) =>
    request('POST', path, body, answer, options),

  put: <T>(path: string, body: unknown, answer: Answer<T>, options?: ApiOptions) =>
    request('PUT', path, body, answer, options),
};

/** A list of records. */
export const listAnswer =
  <T>(type: RecordType<T>) =>
  (response: HttpResponse): readonly T[] => {
    const json = jsonOf(response);
    if (!Array.isArray(json)) throw new AnswerError('The answer is not a list');
    return json.filter(isJsonObject).map(type.decode);
  };

/** For requests whose success says all. */
export const ignoreAnswer = (_response: HttpResponse): void => undefined;

/** The answer's JSON object; throws when it is anything else. */
export function jsonObjectOf(response: HttpResponse): JsonObject {
  const json = jsonOf(response);
  if (!isJsonObject(json)) throw new AnswerError('The answer is not a JSON object');
  return json;
}

class AnswerError extends Error {
  override name = 'AnswerError';
}

function jsonOf({ body }: HttpResponse): unknown {
  try {
    return parseJson(body);
  } catch {
    // The parser's own error quotes the body, which may hold personal data.
    throw new AnswerError(body === '' ? 'The answer is empty' : 'The answer is not JSON');
  }
}

async function request<T>(
  method: NonNullable<HttpRequest['method']>,
  path: string,
  body: unknown,
  answer: Answer<T>,
  options: ApiOptions = {},
): Promise<Either<ApiFailure, T>> {
  const { timeoutMs, headers: buildHeaders = ApiUrlBuilder.buildBearerHeaders } = options;
  const tag = options.tag ?? `${method} ${withoutIds(path)}`;
  const { signal: sessionEnd } = session.scope;
  let headers: HeaderSet | undefined;
  const isOutlived = () => sessionEnd.aborted && (!headers || 'Authorization' in headers);

  try {
    headers = await withTimeLimit(buildHeaders(), timeoutMs);
    // The token may be the next cardholder's by now.
    if (isOutlived()) return await never();
    const url = addressOf(path, options.query);
    const response = await sendHttp({ method, url, headers, body: JSON.stringify(body), timeoutMs });
    if (isOutlived()) return await never();
    const checked = (options.check ?? ApiErrorMapper.checkResponse)(response, options);
    if (!checked.isRight()) void CrashLog.log(`${tag}: ${response.status}`);
    return checked.map(typeof answer === 'function' ? answer : accepted => answer.decode(jsonObjectOf(accepted)));
  } catch (error) {
    if (isOutlived()) return never();
    void CrashLog.recordApiException(error, tag);
    return left(ApiErrorMapper.mapException(error));
  }
}

// A new one for each use: a shared promise would keep all who wait for it in memory.
const never = () => new Promise<never>(() => undefined);

function addressOf(path: string, query?: Record<string, string>) {
  const address = path.startsWith('/') ? ApiUrlBuilder.apiUri(path) : path;
  return query ? `${address}?${new URLSearchParams(query)}` : address;
}

const withoutIds = (path: string) => path.replace(/\/[^/]*\d[^/]*/g, '/…');
