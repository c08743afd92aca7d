import { brands } from '../brands';
import { type Cardholder, sandboxCode, sandboxPassword } from '../cardholders';
import type { SandboxCopy } from '../SandboxCopy';

const codeLifetimeMs = 5 * 60_000;
const allowedTries = 5;

/** A sign-in that waits for its one-time code. */
interface OpenSignIn {
  cardholder: Cardholder;
  codeExpiresAt: number;
  wrongCodes: number;
}

/** The identity SDK, which signs cardholders in, and the phone's own check of a face or finger. */
export function addIdentity(bank: SandboxCopy) {
  const wrongPasswords = new Map<Cardholder, number>();
  let open: OpenSignIn | undefined;

  const signedIn = (cardholder: Cardholder) => {
    open = undefined;
    return { resultType: 'SUCCESS', screenName: 'Success_Screen', tokens: bank.issueTokens(cardholder.userName) };
  };

  bank.native('OktaServiceApi.initialize', () => true);

  bank.native('OktaServiceApi.authorization', (isSignIn: boolean, { identifier = '', passcode = '' }) => {
    if (!isSignIn) return { resultType: 'SUCCESS' };
    const [userName, site] = identifier.split('@');
    const cardholder = bank.cardholders.find(candidate => candidate.userName === userName);
    // To make trying easy, everybody has a card of every brand.
    if (!cardholder || !brands.some(({ id }) => id === site)) return refusal('errors.E0000004');

    const contact = { email: cardholder.email, phoneNumber: cardholder.phone };
    const tries = wrongPasswords.get(cardholder) ?? 0;
    if (tries >= allowedTries) return { ...refusal('errors.E0000119'), ...contact };
    if (passcode !== sandboxPassword) {
      wrongPasswords.set(cardholder, tries + 1);
      return { ...refusal('errors.E0000004'), ...contact };
    }
    wrongPasswords.delete(cardholder);
    if (!cardholder.needsCode) return signedIn(cardholder);
    open = { cardholder, codeExpiresAt: Date.now() + codeLifetimeMs, wrongCodes: 0 };
    return { resultType: 'SUCCESS', screenName: 'Select_Authentication_Screen', ...contact };
  });

  bank.native('OktaServiceApi.selectAuthenticator', (kind: string) => {
    if (!open || !['email', 'phone'].includes(kind)) return refusal('idx.session.expired');
    open.codeExpiresAt = Date.now() + codeLifetimeMs;
    return { resultType: 'SUCCESS' };
  });

  bank.native('OktaServiceApi.verify', (code: string) => {
    if (!open || Date.now() > open.codeExpiresAt) return refusal('idx.session.expired');
    if (open.wrongCodes >= allowedTries) return refusal('oie.tooManyRequests');
    if (code === sandboxCode) return signedIn(open.cardholder);
    open.wrongCodes += 1;
    return refusal('api.authn.error.PASSCODE_INVALID');
  });

  bank.native('native.checkUserBiometric', () => ({ isAuthenticated: true, isTokenAvailable: true }));

  bank.native('OktaServiceApi.refreshTokens', (refreshToken: string) => {
    const cardholder = bank.refreshTokens.get(refreshToken);
    if (!cardholder) return refusal('idx.session.expired');
    bank.refreshTokens.delete(refreshToken);
    return { resultType: 'SUCCESS', tokens: bank.issueTokens(cardholder.userName) };
  });

  bank.native('OktaServiceApi.revokeAccess', (accessToken: string) => {
    bank.tokens.delete(accessToken);
    return { resultType: 'SUCCESS' };
  });
}

const refusal = (errorType: string) => ({ resultType: 'FAILURE', errorType });
