import { CrashLog } from '../crash/CrashLog';
import { type Either, left } from '../result/Either';
import { session } from '../session/Session';
import { withTimeLimit } from '../util/withTimeLimit';
import { ApiErrorMapper, type CheckOptions } from './ApiErrorMapper';
import type { ApiFailure } from './ApiFailure';
import { ApiUrlBuilder, type HeaderSet } from './ApiUrlBuilder';
import { type Answer, fileOf, readAnswer } from './answers';
import { type FilePart, formWithFiles } from './formWithFiles';
import { type HttpRequest, type HttpResponse, sendHttp } from './http';

export interface ApiOptions extends CheckOptions {
  /** The header set; the full signed-in one when not given. */
  headers?: () => Promise<HeaderSet>;
  query?: Record<string, string>;
  /** 30 s when not given. */
  timeoutMs?: number;
  /** The request's name in logs; its method and path when not given. */
  tag?: string;
  /** Holds back an answer that comes after a log-out, as it is held back from requests with a token. */
  endsWithSession?: boolean;
  /** Tells success from failure where the bank's usual rules do not hold. */
  check?: (response: HttpResponse, options: CheckOptions) => Either<ApiFailure, HttpResponse>;
}

/**
 * Requests to the bank. Each gives a value or a failure and never throws:
 *
 *     api.post('/travel-notices', { country }, TravelNotice, { timeoutMs: 10_000 })
 *     api.get(apiPath`/travel-notices/${id}`, TravelNotice)
 *
 * A path is one of the account API. Other servers have full addresses, and never get the access token, but for the one
 * that has issued it.
 *
 * A signed-in request belongs to the session in which it starts. After a log-out its promise never settles, so that
 * nothing is shown, logged or opened any more; the request itself goes on.
 */
export const api = {
  get: <T>(path: string, answer: Answer<T>, options?: ApiOptions) => request('GET', path, undefined, answer, options),

  post: <T>(path: string, body: unknown, answer: Answer<T>, options?: ApiOptions) =>
    request('POST', path, body, answer, options),

  put: <T>(path: string, body: unknown, answer: Answer<T>, options?: ApiOptions) =>
    request('PUT', path, body, answer, options),

  /** `body` is for the few requests that name there what to delete. */
  delete: <T>(path: string, answer: Answer<T>, { body, ...options }: ApiOptions & { body?: unknown } = {}) =>
    request('DELETE', path, body, answer, options),

  /** Gives the bytes of a file, such as a statement. */
  download: (path: string, options?: ApiOptions) =>
    request('GET', path, undefined, fileOf, { ...options, wantsFile: true }),

  upload<T>(path: string, files: readonly FilePart[], answer: Answer<T>, options: ApiOptions = {}) {
    const { headers = ApiUrlBuilder.buildBearerHeaders } = options;
    const { body, contentType } = formWithFiles(files);
    const formHeaders = async () => ({ ...(await headers()), 'Content-Type': contentType });
    return request('POST', path, body, answer, { ...options, headers: formHeaders });
  },
};

async function request<T>(
  method: NonNullable<HttpRequest['method']>,
  path: string,
  body: unknown,
  answer: Answer<T>,
  options: ApiOptions & Pick<HttpRequest, 'wantsFile'> = {},
): Promise<Either<ApiFailure, T>> {
  const { headers: buildHeaders = ApiUrlBuilder.buildBearerHeaders, check = ApiErrorMapper.checkResponse } = options;
  const { timeoutMs, wantsFile, endsWithSession, tag = `${method} ${withoutIds(path)}` } = options;
  const { signal: sessionEnd } = session.scope;
  // For sure only when the headers are there, and they can fail.
  let isSignedIn = session.isOpen || session.newToken !== undefined;
  const isTooLate = () => sessionEnd.aborted && (endsWithSession || isSignedIn);
  let isUnsent = true;

  try {
    const url = addressOf(path, options.query);
    isSignedIn &&= mayGetToken(url);
    const headers = guarded(await withTimeLimit(buildHeaders(), timeoutMs), url);
    isSignedIn = 'Authorization' in headers;
    // The token in them may be the next cardholder's by now.
    if (isTooLate()) return await never();
    isUnsent = false;
    const response = await sendHttp({ method, url, headers, body: encoded(body), wantsFile, timeoutMs });
    if (isTooLate()) return await never();
    const checked = check(response, options);
    if (!checked.isRight()) void CrashLog.log(`${tag}: ${response.status}`);
    return checked.map(accepted => readAnswer(answer, accepted));
  } catch (error) {
    if (isTooLate()) return never();
    void CrashLog.recordApiException(error, tag);
    return left(Object.assign(ApiErrorMapper.mapException(error), { isUnsent }));
  }
}

// A new one for each use: a shared promise would keep all who wait for it in memory.
const never = () => new Promise<never>(() => undefined);

/**
 * Puts ids and names into a path, whatever they hold: apiPath`/cards/${id}/lock`. Nothing in them can lead to another
 * address.
 */
export const apiPath = (texts: TemplateStringsArray, ...values: readonly string[]) =>
  String.raw({ raw: texts }, ...values.map(encodeURIComponent));

const isOfAccountApi = (url: string) => url.startsWith(ApiUrlBuilder.apiUri('/'));
const mayGetToken = (url: string) =>
  (isOfAccountApi(url) && !hasHiddenStepBack(url)) || url === ApiUrlBuilder.changePasswordUrl;

/** Some servers read "..%2f" or "..;/" as "../", which would lead out of the account API. */
const hasHiddenStepBack = (url: string) => /(\/|%2f|%5c)(\.|%2e){1,2}(\/|%2f|%5c|;|%3b|$)/i.test(new URL(url).pathname);

/** No cache on the way may keep what the account API tells, and no other server may see the token that opens it. */
function guarded(headers: HeaderSet, url: string): HeaderSet {
  const { Authorization: _token, ...others } = headers;
  if (!mayGetToken(url)) return others;
  return isOfAccountApi(url) ? { ...headers, 'Cache-Control': 'no-store' } : headers;
}

/** A path of the account API, or a full address: as it will be sent, without any "..", however that is written. */
function addressOf(path: string, query?: Record<string, string>) {
  // An id that is missing or made of dots would name all entries, or something else.
  if (/^\/(.*\/)?(\.{0,2})(\/|$)/.test(path.replace(/\?.*/, ''))) throw new Error('The path has an empty step');
  const address = path.startsWith('/') ? ApiUrlBuilder.apiUri(path) : path;
  return new URL(query ? `${address}?${new URLSearchParams(query)}` : address).href;
}

/** Texts and files go as they are, everything else as JSON. */
const encoded = (body: unknown) =>
  typeof body === 'string' || body instanceof Uint8Array ? (body as HttpRequest['body']) : JSON.stringify(body);

const withoutIds = (path: string) => path.replace(/\?.*/, '').replace(/\/[^/]*\d[^/]*/g, '/…');
