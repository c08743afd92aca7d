import { controllerOf } from '@/core/scopes/useController';
import { parseUrl } from '@/core/util/parseUrl';
import { IdentityReply } from '@/platform/OktaServiceApi';
import { showLoginError } from '../components/showLoginError';
import type { PkceGenerator } from '../data/createPkce';
import { requestToken } from '../data/requestToken';
import { SignInPaperlessCalls } from '../data/SignInPaperlessCalls';
import { LoginController } from './LoginController';
import { type NextStep, openAccount } from './openAccount';

interface WebSignIn {
  username: string;
  pkce: PkceGenerator;
  /** Ties the exchange to the visit of the web page. */
  cookie: string;
  /** What was chosen there, if anything. */
  isPaperless?: boolean;
  wantsAgreementEmail?: boolean;
}

/**
 * Goes on where somebody has signed in on the bank's web page, which leads back to the app with a code. Call it below
 * a loader. Nothing in the app opens that page yet.
 */
export async function signInWithRedirect(redirect: string, signIn: WebSignIn): Promise<NextStep> {
  const { username, pkce, cookie, isPaperless, wantsAgreementEmail } = signIn;
  const code = extractCode(redirect, pkce);
  if (!code) return undefined;
  const answer = await requestToken(code, pkce.codeVerifier, cookie);
  if (!answer.isRight()) return () => showLoginError(answer.value.message, 'password');
  const { tokens, visit } = answer.value;
  if (isPaperless !== undefined) void SignInPaperlessCalls.updatePaperless(isPaperless, visit);
  if (wantsAgreementEmail) void SignInPaperlessCalls.sendAgreementEmail(visit);
  controllerOf(LoginController).fill(username);
  const reply = { ...IdentityReply.empty, tokens };
  return openAccount(reply, { username, loginType: 'password', isMFALogin: false });
}

/** Undefined for an answer to somebody else's question. */
function extractCode(redirect: string, { state }: PkceGenerator): string | undefined {
  const query = parseUrl(redirect)?.searchParams;
  return query?.get('state') === state ? (query.get('code') ?? undefined) : undefined;
}
