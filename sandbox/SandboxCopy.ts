import { type Context, Hono } from 'hono';
import { parseJson } from '../src/core/records/json';
import { findBrand } from './brands';
import { accountsOf, type Cardholder, createCardholders, furtherAccountOf } from './cardholders';
import { features } from './features';
import { findFault } from './findFault';

export interface ReceivedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** Decoded where it is JSON. */
  body: unknown;
  at: number;
}

/** How the next matching requests are answered instead; status 0 breaks the connection. */
export interface CannedAnswer {
  method?: string;
  path: string;
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  delayMs?: number;
  /** How often; every time when not given. */
  times?: number;
}

export interface NativeMessage {
  channel: string;
  args: unknown[];
}

/** How an address answers to a signed-in cardholder. */
type Answer = (c: Context, cardholder: Cardholder) => Response | Promise<Response>;

type NativeMethod = (...args: any[]) => unknown;

/** A native service refuses: the app's call rejects with this code and message. */
class NativeRefusal extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

/** What follows a registration or an activation, for which the token was asked already. */
const withoutDeviceToken = ['/api/ac/v1/account/account-vantel/enroll'];

/** One bank with its own cardholders and memory. Tests that run side by side each have a copy. */
export class SandboxCopy {
  readonly http = new Hono();
  /** The addresses for signed-in cardholders, with the paths of the app's own `api`. */
  readonly api = {
    get: (path: string, answer: Answer) => this.answerSignedIn('GET', path, answer),
    post: (path: string, answer: Answer) => this.answerSignedIn('POST', path, answer),
    put: (path: string, answer: Answer) => this.answerSignedIn('PUT', path, answer),
    delete: (path: string, answer: Answer) => this.answerSignedIn('DELETE', path, answer),
  };
  readonly cardholders = createCardholders();
  readonly requests: ReceivedRequest[] = [];
  readonly answers: CannedAnswer[] = [];
  /** Access tokens that were issued and not revoked, with their owners. */
  readonly tokens = new Map<string, Cardholder>();
  /** Each of them is good for one set of new tokens. */
  readonly refreshTokens = new Map<string, Cardholder>();
  private readonly nativeMethods = new Map<string, NativeMethod>();

  /** The listeners are the open apps: they outlive a reset. */
  constructor(readonly listeners = new Set<(message: NativeMessage) => void>()) {
    this.http.use('/api/ac/v1/*', async (c, next) =>
      c.req.header('x-d-token') || withoutDeviceToken.includes(c.req.path)
        ? next()
        : refuse(c, 403, 'X-D-Token is missing'),
    );
    for (const addTo of features) addTo(this);
  }

  native(channel: string, method: NativeMethod) {
    this.nativeMethods.set(channel, method);
  }

  /** What signing in ends with. */
  issueTokens(userName: string) {
    const cardholder = this.cardholders.find(candidate => candidate.userName === userName);
    if (!cardholder) throw new NativeRefusal('unknown-user', `Nobody is called ${userName}`);
    const accessToken = `access-${crypto.randomUUID()}`;
    const refreshToken = `refresh-${crypto.randomUUID()}`;
    this.tokens.set(accessToken, cardholder);
    this.refreshTokens.set(refreshToken, cardholder);
    return {
      accessToken,
      refreshToken,
      idToken: `id-${crypto.randomUUID()}`,
      tokenType: 'Bearer',
      expiresIn: '900',
      scope: 'openid offline_access',
    };
  }

  /** Whose token the request carries. */
  cardholderOf(c: Context): Cardholder | undefined {
    return this.tokens.get((c.req.header('authorization') ?? '').replace('Bearer ', ''));
  }

  /** Somebody's account with a brand. To make trying easy, everybody has a card of each. */
  findAccount(userName: string, site?: string): Cardholder | undefined {
    const brand = findBrand(site);
    const accounts = accountsOf(this.cardholders, userName);
    if (!brand || accounts.length === 0) return undefined;
    const known = accounts.find(({ brandId = brand.id }) => brandId === brand.id);
    if (known) return known;
    const further = furtherAccountOf(accounts[0], brand, `${6100 + 37 * this.cardholders.length}`);
    this.cardholders.push(further);
    return further;
  }

  /** Refuses what the bank would refuse. */
  private answerSignedIn(method: string, path: string, answer: Answer) {
    this.http.on(method, `/api/ac/v1${path}`, async c => {
      const cardholder = this.cardholderOf(c);
      if (!cardholder) return refuse(c, 401, 'The access token is missing or not valid');
      const client = c.req.header('x-accountcenter-client');
      const brandId = findBrand(client)?.id;
      cardholder.brandId ??= brandId;
      if (!brandId || cardholder.brandId !== brandId) {
        return refuse(c, 400, `X-Accountcenter-Client is ${client} for an account of ${cardholder.brandId}`);
      }
      const fault = findFault(await bodyOf(c.req.raw), cardholder);
      return fault ? refuse(c, 400, fault) : answer(c, cardholder);
    });
  }

  async callNative(channel: string, args: unknown[]): Promise<Response> {
    const method = this.nativeMethods.get(channel);
    if (!method) {
      return Response.json({ code: 'channel-error', message: `No native method ${channel}` }, { status: 500 });
    }
    try {
      return Response.json({ result: (await method(...args)) ?? null });
    } catch (error) {
      const code = error instanceof NativeRefusal ? error.code : 'error';
      return Response.json({ code, message: error instanceof Error ? error.message : String(error) }, { status: 500 });
    }
  }

  findAnswer(method: string, path: string): CannedAnswer | undefined {
    return this.answers.find(
      ({ method: wanted, path: wantedPath, times }) =>
        (!wanted || wanted.toUpperCase() === method) && wantedPath === path && times !== 0,
    );
  }

  takeAnswer(method: string, path: string): CannedAnswer | undefined {
    const answer = this.findAnswer(method, path);
    if (answer?.times) answer.times -= 1;
    return answer;
  }
}

/** Refuses a request in the form in which the bank does; the app shows the text of `code`, not the reason. */
export const refuse = (c: Context, status: 400 | 401 | 403, reason: string, code = '') =>
  c.json({ meta: { code, message: reason } }, status);

/** Decoded where it is JSON, with all digits of long ids; of a form with files their names and sizes. */
export async function bodyOf(received: Request): Promise<unknown> {
  // Whoever answers the request reads it, too.
  const request = received.clone();
  if (request.headers.get('content-type')?.startsWith('multipart/')) {
    // React Native's types know only how to write a form.
    const form = (await request.formData()) as unknown as Iterable<[string, string | File]>;
    return Object.fromEntries(Array.from(form, ([field, value]) => [field, describe(value)]));
  }
  const text = await request.text();
  try {
    return parseJson(text);
  } catch {
    return text;
  }
}

const describe = (value: string | File) =>
  typeof value === 'string' ? value : { name: value.name, type: value.type, size: value.size };
