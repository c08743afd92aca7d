import { toText } from '@/core/records/conversions';
import { isJsonObject, jsonAt } from '@/core/records/json';
import { type RecordOf, raw, record, text } from '@/core/records/record';
import { startOnce } from '@/core/util/startOnce';
import { withTimeLimit } from '@/core/util/withTimeLimit';
import { buildSettings } from './buildSettings';
import { nativeHost } from './nativeHost';
import { nullError } from './nativeHostTypes';

/** What the identity SDK answers. Hardly any answer has all of it; what is missing is an empty text. */
export const IdentityReply = record('IdentityReply', {
  /** "SUCCESS" or "FAILURE". */
  resultType: text(),
  /** The next step of a sign-in: "Success_Screen", or "Select_Authentication_Screen" for a one-time code. */
  screenName: text(),
  /** As they came. */
  tokens: raw(),
  email: text(),
  phoneNumber: text(),
  /** One of `OktaError`, or a code of the bank's. */
  errorType: text(),
  message: text(),
});
export type IdentityReply = RecordOf<typeof IdentityReply>;

/** The access token and the refresh token that a reply brings; an empty text for one that it does not. */
export const issuedTokens = ({ tokens }: Pick<IdentityReply, 'tokens'>): string[] =>
  ['accessToken', 'refreshToken'].map(kind => toText(jsonAt(tokens, kind)) ?? '');

interface Credentials {
  /** The user name in lower case, "@" and the brand's public site name. */
  identifier: string;
  passcode: string;
  rememberMe: boolean;
}

/** The identity SDK. It remembers by itself which sign-in a one-time code belongs to. */
export const OktaServiceApi = {
  /** Begins with the app; every other call has to wait for it. */
  initialize: startOnce(() => nativeHost.call('OktaServiceApi.initialize', [buildSettings.apiEnvironment])),

  /** Signs in, or only opens a way to recover a lost password. */
  authorization: (isSignIn: boolean, request: Partial<Credentials> = {}) => ask('authorization', isSignIn, request),

  /** Lets a one-time code be sent. */
  selectAuthenticator: (kind: 'email' | 'phone') => ask('selectAuthenticator', kind),
  verify: (code: string) => ask('verify', code),

  /** Finds the owner of a lost password, and where a one-time code can reach them. */
  validateUsername: (identifier: string) => ask('validateUsername', { identifier }),
  /** Only after the one-time code. */
  resetPassword: (passcode: string) => ask('resetPassword', { passcode }),

  refreshTokens: (refreshToken: string) => ask('refreshTokens', refreshToken),

  /** Takes access tokens and refresh tokens. */
  async revokeAccess(token: string) {
    const { resultType } = await ask('revokeAccess', token);
    console.info(`Okta:: RevokeToken Response::::${resultType}`);
  },
};

/** A refresh token is good for one answer, so a late one counts as long as the present access token lives. */
const longestWaitsMs: Readonly<Record<string, number>> = { refreshTokens: 3 * 60_000 };

async function ask(method: string, ...args: unknown[]): Promise<IdentityReply> {
  await OktaServiceApi.initialize().catch(() => undefined);
  const answer = nativeHost.call(`OktaServiceApi.${method}`, args);
  const reply = await withTimeLimit(answer, longestWaitsMs[method]).catch(error => {
    answer.then(revokeTokens).catch(() => undefined);
    throw error;
  });
  if (!isJsonObject(reply)) throw nullError();
  return IdentityReply.decode(reply);
}

/** For an answer that came too late: nobody knows its tokens, and they would stay alive. */
async function revokeTokens(reply: unknown) {
  const tokens = issuedTokens({ tokens: jsonAt(reply, 'tokens') }).filter(Boolean);
  await Promise.all(tokens.map(OktaServiceApi.revokeAccess));
}
