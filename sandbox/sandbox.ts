import { setTimeout as wait } from 'node:timers/promises';
import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import { type CannedAnswer, type ReceivedRequest, SandboxCopy } from './SandboxCopy';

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

/** The whole sandbox: as many banks as there are names in front of the path, `/~NAME/…`. */
export function createSandbox() {
  const copies = new Map<string, SandboxCopy>();
  const copyOf = (name: string) => {
    const copy = copies.get(name) ?? new SandboxCopy();
    copies.set(name, copy);
    return copy;
  };

  const app = new Hono<{ Bindings: { incoming?: { socket: { destroy(): void } } } }>();
  app.onError(error => {
    // Passes a broken connection on to whoever called `app.request`.
    throw error;
  });

  app.all('*', async c => {
    if (c.req.method === 'OPTIONS') return new Response(null, { status: 204, headers: corsHeaders });
    const [, name = '', path] = /^(?:\/~([\w-]+))?(\/.*)?$/.exec(new URL(c.req.url).pathname) ?? [];
    const copy = copyOf(name);
    const request = await asTheBankSeesIt(c.req.raw, path || '/');

    const control = await answerControl(request, copy, () => void copies.set(name, new SandboxCopy(copy.listeners)));
    if (control) return withHeaders(control, corsHeaders);

    copy.requests.push(await describe(request));
    const canned = copy.takeAnswer(request.method, new URL(request.url).pathname);
    if (canned?.delayMs) await wait(canned.delayMs);
    if (canned?.status === 0) {
      c.env?.incoming?.socket.destroy();
      throw new TypeError('The sandbox broke the connection');
    }
    const answer = canned && saysSomething(canned) ? answerFrom(canned) : await answerAsUsual(copy, request);
    return forBrowser(answer, c.req.header('x-raw') === '1');
  });
  return app;
}

/** An answer with nothing but a delay slows the usual answer down. */
const saysSomething = ({ status, body }: CannedAnswer) => status !== undefined || body !== undefined;

async function answerAsUsual(copy: SandboxCopy, request: Request): Promise<Response> {
  const channel = /^\/__sandbox\/native\/(.+)$/.exec(new URL(request.url).pathname)?.[1];
  return channel ? copy.callNative(channel, await request.json()) : copy.http.fetch(request);
}

/** The addresses by which tests steer and question the sandbox. */
async function answerControl(request: Request, copy: SandboxCopy, reset: () => void) {
  switch (`${request.method} ${new URL(request.url).pathname}`) {
    case 'POST /__sandbox/reset':
      reset();
      return Response.json({});
    case 'POST /__sandbox/answers': {
      const added = await request.json();
      copy.answers.unshift(...(Array.isArray(added) ? added : [added]));
      return Response.json({});
    }
    case 'POST /__sandbox/tokens': {
      const { userName } = await request.json();
      return Response.json(copy.issueTokens(userName));
    }
    case 'GET /__sandbox/requests':
      return Response.json(copy.requests);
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
  const text = request.method === 'GET' ? '' : await request.clone().text();
  return {
    method: request.method,
    path: pathname,
    query: Object.fromEntries(searchParams),
    headers: Object.fromEntries(request.headers),
    body: parsed(text),
    at: Date.now(),
  };
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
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
