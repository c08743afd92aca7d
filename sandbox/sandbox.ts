import { setTimeout as wait } from 'node:timers/promises';
import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import { bodyOf, type CannedAnswer, type NativeMessage, type ReceivedRequest, SandboxCopy } from './SandboxCopy';

// What a browser hides from scripts travels under names that it leaves alone; see the app's HTTP client.
const hiddenRequestHeaders = ['cookie', 'origin', 'referer', 'user-agent'];
const hiddenResponseHeaders = ['location', 'set-cookie'];

const corsHeaders = {
  'access-control-allow-origin': '*',
  'access-control-allow-headers': '*, authorization',
  'access-control-allow-methods': '*',
  'access-control-expose-headers': '*',
  'access-control-max-age': '86400',
};

/** A connection that was to break. */
class BrokenConnection extends TypeError {}

/**
 * The whole sandbox: as many banks as there are names in front of the path, `/~NAME/…`. `tellRefusal` hears of every
 * request that the bank refuses or does not know, so that nobody has to look for the reason.
 */
export function createSandbox(tellRefusal?: (reason: string) => void) {
  const copies = new Map<string, SandboxCopy>();
  const copyOf = (name: string) => {
    const copy = copies.get(name) ?? new SandboxCopy();
    copies.set(name, copy);
    return copy;
  };

  const app = new Hono<{ Bindings: { incoming?: { socket: { destroy(): void } } } }>();
  app.onError((error, c) => {
    // Goes on to whoever called `app.request`.
    if (error instanceof BrokenConnection) throw error;
    return c.text(`${error}`, 400, corsHeaders);
  });

  app.all('*', async c => {
    if (c.req.method === 'OPTIONS') return new Response(null, { status: 204, headers: corsHeaders });
    const [, name = '', path] = /^(?:\/~([\w.-]+))?(\/.*)?$/.exec(new URL(c.req.url).pathname) ?? [];
    const copy = copyOf(name);
    const request = await asTheBankSeesIt(c.req.raw, path || '/');

    const control = await answerControl(request, copy, () => void copies.set(name, new SandboxCopy(copy.listeners)));
    if (control) return withHeaders(control, corsHeaders);

    copy.requests.push(await describe(request));
    const canned = copy.takeAnswer(request.method, new URL(request.url).pathname);
    if (canned?.delayMs) await wait(canned.delayMs);
    if (canned?.status === 0) {
      c.env?.incoming?.socket.destroy();
      throw new BrokenConnection('The sandbox broke the connection');
    }
    const isCanned = canned && saysSomething(canned);
    const answer = isCanned ? answerFrom(canned) : await answerAsUsual(copy, request, tellRefusal);
    return forBrowser(answer, c.req.header('x-raw') === '1');
  });
  return app;
}

/** An answer with nothing but a delay slows the usual answer down. */
const saysSomething = ({ status, body, headers }: CannedAnswer) => [status, body, headers].some(it => it !== undefined);

async function answerAsUsual(copy: SandboxCopy, request: Request, tellRefusal?: (reason: string) => void) {
  const { pathname } = new URL(request.url);
  const channel = /^\/__sandbox\/native\/(.+)$/.exec(pathname)?.[1];
  if (channel) return copy.callNative(channel, await request.json());
  const answer = await copy.http.fetch(request);
  // In the place of missing pictures the app shows its own.
  if (tellRefusal && answer.status >= 400 && !pathname.startsWith('/content/')) {
    tellRefusal(`Sandbox: ${request.method} ${pathname} gives ${answer.status}, ${await answer.clone().text()}`);
  }
  return answer;
}

/** The addresses by which tests steer and question the sandbox. */
async function answerControl(request: Request, copy: SandboxCopy, reset: () => void) {
  switch (`${request.method} ${new URL(request.url).pathname}`) {
    case 'POST /__sandbox/reset':
      reset();
      return Response.json({});
    case 'POST /__sandbox/answers': {
      const added: CannedAnswer[] = [await request.json()].flat();
      if (!added.every(({ path }) => path)) throw new Error('Every answer needs a "path"');
      copy.answers.unshift(...added);
      return Response.json({});
    }
    case 'POST /__sandbox/tokens': {
      const { userName, brandKey } = await request.json();
      return Response.json(copy.issueTokens(copy.findAccount(userName, brandKey)?.userName ?? userName));
    }
    case 'GET /__sandbox/requests':
      return Response.json(copy.requests);
    case 'POST /__sandbox/native': {
      const calls: NativeMessage[] = await request.json();
      return Response.json(await Promise.all(calls.map(call => answerAtOnce(call, copy))));
    }
    case 'POST /__sandbox/native-events': {
      const message = await request.json();
      for (const listener of copy.listeners) listener(message);
      return Response.json({ listeners: copy.listeners.size });
    }
    case 'GET /__sandbox/native-events':
      return streamEvents(copy);
    default:
      return undefined;
  }
}

/** Nothing where a test wants another answer: that call is made alone, as the answer may take its time or break. */
async function answerAtOnce({ channel, args }: NativeMessage, copy: SandboxCopy) {
  const path = `/__sandbox/native/${channel}`;
  if (copy.findAnswer('POST', path)) return null;
  copy.requests.push({ method: 'POST', path, query: {}, headers: {}, body: args, at: Date.now() });
  const response = await copy.callNative(channel, args);
  return { ok: response.ok, answer: await response.json() };
}

function streamEvents(copy: SandboxCopy) {
  const app = new Hono().get('*', c =>
    streamSSE(c, async stream => {
      const send = (message: unknown) => void stream.writeSSE({ data: JSON.stringify(message) });
      copy.listeners.add(send);
      await new Promise<void>(resolve => {
        stream.onAbort(resolve);
      });
      copy.listeners.delete(send);
    }),
  );
  return app.request('/');
}

async function asTheBankSeesIt(received: Request, path: string): Promise<Request> {
  const url = new URL(received.url);
  url.pathname = path;
  const headers = new Headers(received.headers);
  if (headers.get('x-raw') === '1') {
    for (const name of hiddenRequestHeaders) {
      const value = headers.get(`x-raw-${name}`);
      headers.delete(`x-raw-${name}`);
      if (value === null) headers.delete(name);
      else headers.set(name, value);
    }
    headers.delete('x-raw');
  }
  const hasBody = !['GET', 'HEAD'].includes(received.method);
  const body = hasBody ? await received.arrayBuffer() : undefined;
  return new Request(url, { method: received.method, headers, body });
}

async function describe(request: Request): Promise<ReceivedRequest> {
  const { pathname, searchParams } = new URL(request.url);
  return {
    method: request.method,
    path: pathname,
    query: Object.fromEntries(searchParams),
    headers: Object.fromEntries(request.headers),
    body: await bodyOf(request),
    at: Date.now(),
  };
}

function answerFrom({ status = 200, body, headers }: CannedAnswer): Response {
  const empty = body === undefined || [204, 304].includes(status);
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  return new Response(empty ? null : text, { status, headers: { 'content-type': 'application/json', ...headers } });
}

function forBrowser(answer: Response, isBrowser: boolean): Response {
  if (!isBrowser) return withHeaders(answer, corsHeaders);
  const hidden = hiddenResponseHeaders.flatMap(name => {
    const value = answer.headers.get(name);
    return value === null ? [] : [[`x-${name}`, value]];
  });
  const headers = { ...corsHeaders, 'x-status': String(answer.status), ...Object.fromEntries(hidden) };
  return withHeaders(new Response(answer.body, { status: 200, headers: answer.headers }), headers);
}

function withHeaders(answer: Response, headers: Record<string, string>): Response {
  const all = new Headers(answer.headers);
  for (const [name, value] of Object.entries(headers)) all.set(name, value);
  return new Response(answer.body, { status: answer.status, headers: all });
}
