import { findBrand } from '../brands';
import { type Cardholder, changePassword, hasHadPassword, sandboxCode, signInNameOf } from '../cardholders';
import type { SandboxCopy } from '../SandboxCopy';

const codeLifetimeMs = 5 * 60_000;
const allowedTries = 5;

/** A sign-in or a lost password that waits for its one-time code. */
interface OpenRequest {
  cardholder: Cardholder;
  isSignIn: boolean;
  isVerified: boolean;
  codeExpiresAt: number;
  wrongCodes: number;
}

/** The identity SDK, which signs cardholders in, and the phone's own check of a face or finger. */
export function addIdentity(bank: SandboxCopy) {
  /** By user name: it is the same for all cards. */
  const wrongPasswords = new Map<string, number>();
  let open: OpenRequest | undefined;

  const findCardholder = (identifier: string) => {
    const [userName, site] = identifier.split('@');
    return bank.findAccount(userName, site);
  };

  const openRequest = (cardholder: Cardholder, isSignIn: boolean) => {
    open = { cardholder, isSignIn, isVerified: false, codeExpiresAt: Date.now() + codeLifetimeMs, wrongCodes: 0 };
  };

  const signedIn = (cardholder: Cardholder) => {
    open = undefined;
    cardholder.signIns.push(new Date().toISOString());
    return { resultType: 'SUCCESS', screenName: 'Success_Screen', tokens: bank.issueTokens(cardholder.userName) };
  };

  bank.native('OktaServiceApi.initialize', () => true);

  bank.native('OktaServiceApi.authorization', (isSignIn: boolean, { identifier = '', passcode = '' }) => {
    if (!isSignIn) return { resultType: 'SUCCESS' };
    const cardholder = findCardholder(identifier);
    if (!cardholder) return refusal('errors.E0000004');

    const contact = contactOf(cardholder);
    const name = signInNameOf(cardholder);
    const tries = wrongPasswords.get(name) ?? 0;
    if (tries >= allowedTries) return { ...refusal('errors.E0000119'), ...contact };
    if (passcode !== cardholder.password) {
      wrongPasswords.set(name, tries + 1);
      return { ...refusal('errors.E0000004'), ...contact };
    }
    wrongPasswords.delete(name);
    cardholder.brandId ??= findBrand(identifier.split('@')[1])?.id;
    if (!cardholder.needsCode) return signedIn(cardholder);
    openRequest(cardholder, true);
    return { resultType: 'SUCCESS', screenName: 'Select_Authentication_Screen', ...contact };
  });

  bank.native('OktaServiceApi.validateUsername', ({ identifier = '' }) => {
    const cardholder = findCardholder(identifier);
    if (!cardholder) return refusal('errors.E0000004');
    openRequest(cardholder, false);
    return { resultType: 'SUCCESS', ...contactOf(cardholder) };
  });

  bank.native('OktaServiceApi.selectAuthenticator', (kind: string) => {
    if (!open || !['email', 'phone'].includes(kind)) return refusal('idx.session.expired');
    open.codeExpiresAt = Date.now() + codeLifetimeMs;
    return { resultType: 'SUCCESS' };
  });

  bank.native('OktaServiceApi.verify', (code: string) => {
    if (!open || Date.now() > open.codeExpiresAt) return refusal('idx.session.expired');
    if (open.wrongCodes >= allowedTries) return refusal('oie.tooManyRequests');
    if (code !== sandboxCode) {
      open.wrongCodes += 1;
      return refusal('api.authn.error.PASSCODE_INVALID');
    }
    if (open.isSignIn) return signedIn(open.cardholder);
    open.isVerified = true;
    return { resultType: 'SUCCESS' };
  });

  bank.native('OktaServiceApi.resetPassword', ({ passcode = '' }) => {
    if (!open?.isVerified) return refusal('idx.session.expired');
    const { cardholder } = open;
    if (hasHadPassword(cardholder, passcode)) return refusal('password.inHistory');
    changePassword(bank.cardholders, cardholder, passcode);
    wrongPasswords.delete(signInNameOf(cardholder));
    return { ...signedIn(cardholder), ...contactOf(cardholder) };
  });

  // What happens to somebody's credentials; the app does not look at the answer.
  bank.http.post('/api/ac/v1/useractivitylog/refine', c => c.json({}));
  bank.api.post('/useractivity/authenticate/refine', c => c.json({}));

  // None, so that nobody is offered to sign in by them: `POST /__sandbox/answers` can give the phone "face" or "fingerprint".
  bank.native('native.biometricKinds', () => []);
  bank.native('native.checkUserBiometric', () => ({ isAuthenticated: true }));

  bank.native('OktaServiceApi.refreshTokens', (refreshToken: string) => {
    const cardholder = bank.refreshTokens.get(refreshToken);
    if (!cardholder) return refusal('idx.session.expired');
    bank.refreshTokens.delete(refreshToken);
    return { resultType: 'SUCCESS', tokens: bank.issueTokens(cardholder.userName) };
  });

  bank.native('OktaServiceApi.revokeAccess', (token: string) => {
    bank.tokens.delete(token);
    bank.refreshTokens.delete(token);
    return { resultType: 'SUCCESS' };
  });
}

const contactOf = ({ email, phone: phoneNumber }: Cardholder) => ({ email, phoneNumber });

const refusal = (errorType: string) => ({ resultType: 'FAILURE', errorType });
