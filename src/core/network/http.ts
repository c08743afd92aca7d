import { Platform } from 'react-native';
import { withTimeLimit } from '../util/withTimeLimit';

export interface HttpRequest {
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  url: string;
  headers?: Record<string, string>;
  body?: string | Uint8Array<ArrayBuffer>;
  /** What is asked for is a file, not a text. */
  wantsFile?: boolean;
  timeoutMs?: number;
}

export interface HttpResponse {
  status: number;
  /** Names in lower case. */
  headers: Record<string, string>;
  body: string;
  /** In place of the body when a file was asked for and came. */
  file?: Uint8Array;
}

/** The server could not be reached. */
export class ConnectionError extends Error {
  override name = 'ConnectionError';
}

/** Sends one request: no cookie jar, no followed redirects, and the limit covers the body, too. */
export async function sendHttp(request: HttpRequest): Promise<HttpResponse> {
  const waiting = new AbortController();
  // What changes data is not cut off when its time is over: half a payment helps nobody.
  const signal = (request.method ?? 'GET') === 'GET' ? waiting.signal : undefined;
  try {
    return await withTimeLimit(exchange(request, signal), request.timeoutMs);
  } finally {
    waiting.abort();
  }
}

async function exchange(request: HttpRequest, signal?: AbortSignal): Promise<HttpResponse> {
  try {
    const response = await fetch(request.url, {
      method: request.method ?? 'GET',
      headers: Platform.OS === 'web' ? browserHeaders(request.headers) : request.headers,
      body: request.body,
      credentials: 'omit',
      redirect: 'manual',
      signal,
    });
    const head = Platform.OS === 'web' ? browserHeadOf(response) : headOf(response);
    // A refusal is a text, whatever was asked for.
    if (request.wantsFile && head.status === 200) {
      return { ...head, body: '', file: new Uint8Array(await response.arrayBuffer()) };
    }
    return { ...head, body: await response.text() };
  } catch (error) {
    throw new ConnectionError(`${hostOf(request.url)} could not be reached`, { cause: error });
  }
}

// A browser drops these headers and hides redirects and cookies from scripts. The sandbox, which is all that a
// browser talks to, takes and gives them under other names.
const hiddenFromBrowsers = ['cookie', 'origin', 'referer', 'user-agent'];

function browserHeaders(headers: Record<string, string> = {}) {
  const renamed = Object.entries(headers).map(([name, value]) => [
    hiddenFromBrowsers.includes(name.toLowerCase()) ? `x-raw-${name.toLowerCase()}` : name,
    value,
  ]);
  return { ...Object.fromEntries(renamed), 'x-raw': '1' };
}

function browserHeadOf(response: Response) {
  const { status, headers } = headOf(response);
  for (const name of ['location', 'set-cookie']) {
    if (headers[`x-${name}`] !== undefined) headers[name] = headers[`x-${name}`];
  }
  return { status: Number(headers['x-status'] ?? status), headers };
}

function headOf({ status, headers }: Response) {
  const byName: Record<string, string> = {};
  headers.forEach((value, name) => {
    byName[name.toLowerCase()] = value;
  });
  return { status, headers: byName };
}

/** Addresses can hold ids, so errors name the host only. */
function hostOf(url: string) {
  return /^https?:\/\/[^/]+/.exec(url)?.[0] ?? 'The server';
}

/**
 * "NAME=value" of a cookie that an answer sets, ready for the next request; empty when it sets none.
 * Nothing else keeps cookies: only those that are sent on by hand reach the bank.
 */
export function cookieOf({ headers }: HttpResponse, name: string): string {
  // Several cookies arrive in one header. Their dates hold commas, too, but no date starts like a cookie.
  const parts = (headers['set-cookie'] ?? '').split(',').map(part => part.trim());
  return parts.findLast(part => part.startsWith(`${name}=`))?.split(';')[0] ?? '';
}
