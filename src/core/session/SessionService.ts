import { NativeHostError } from '@/platform/nativeHostTypes';
import { type IdentityReply, issuedTokens, OktaServiceApi } from '@/platform/OktaServiceApi';
import { SharedDataRepository } from '../account/SharedDataRepository';
import { CurrentBrand } from '../brand/CurrentBrand';
import { CrashLog } from '../crash/CrashLog';
import { controllerOf } from '../scopes/useController';
import { LocalStorageService } from '../storage/LocalStorageService';
import { SecureStorageService } from '../storage/SecureStorageService';
import { wait } from '../util/wait';
import { session } from './Session';

/** Requests that are on their way still carry the old token. */
const revocationDelayMs = 30_000;

/** `refused`: the bank does not take the present token any more either, so that the session is over. */
type Extension = 'extended' | 'failed' | 'refused';

/** The tokens of the signed-in cardholder. */
export const SessionService = {
  /** Gets new tokens. Only the bank's own "no" ends a session, not a moment without signal. */
  async extendSession(): Promise<Extension> {
    const { signal } = session.scope;
    const { brandKey } = CurrentBrand;
    const replaced = await SecureStorageService.getAccessToken();
    const usedUp = await SecureStorageService.getRefreshToken();
    const reply = await refreshTokens(usedUp);
    if (reply && (await keepTokens(reply, signal))) {
      revokeLater(replaced, signal);
      return 'extended';
    }
    if (reply && usedUp) void keepRefreshToken(reply, { usedUp, brandKey });
    // The next session has an account of its own.
    if (signal.aborted) return 'failed';

    const probe = await controllerOf(SharedDataRepository).load();
    if (!probe.isRight()) return [401, 403].includes(probe.value.status ?? 0) ? 'refused' : 'failed';
    if (reply?.resultType === 'FAILURE') await SecureStorageService.deleteRefreshToken();
    return 'failed';
  },

  /**
   * Takes what is of use of an answer that opens no account, as when it comes too late: the refresh token that was sent
   * for it may be used up by now.
   */
  async keepOnlyRefreshToken(answer: Promise<IdentityReply>, stored: StoredRefreshToken) {
    const reply = await answer.catch(() => undefined);
    if (!reply) return;
    SessionService.revokeToken(issuedTokens(reply)[0]);
    await keepRefreshToken(reply, stored);
  },

  /**
   * Signs out on this phone at once, and at the bank as soon as that can be reached. Only biometric sign-in has a use
   * for the refresh token.
   */
  dropTokens(): Promise<void> {
    const alsoRefreshToken = !LocalStorageService.isBiometricEnabled;
    revokeWhenRead(SecureStorageService.getAccessToken());
    if (alsoRefreshToken) revokeWhenRead(SecureStorageService.getRefreshToken());
    return SecureStorageService.clearTokens({ alsoRefreshToken });
  },

  /** Makes the phone forget a card that the cardholder has removed, and ends what is still signed in to it. */
  async forgetBrand(brandKey: string) {
    revokeWhenRead(SecureStorageService.getAccessToken(brandKey));
    revokeWhenRead(SecureStorageService.getRefreshToken(brandKey));
    LocalStorageService.clearBrandData(brandKey);
    await SecureStorageService.deleteBrandSecureKeys(brandKey);
  },

  /** Nobody waits for it, and it may fail: a token dies by itself before long. */
  revokeToken(token?: string | null) {
    if (!token) return;
    OktaServiceApi.revokeAccess(token).catch(error => CrashLog.log(`A token could not be revoked: ${error}`));
  },
};

/** For tokens that are being deleted: secure storage does one after the other, so that they are read before. */
function revokeWhenRead(reading: Promise<string | null | undefined>) {
  void reading.then(SessionService.revokeToken);
}

async function refreshTokens(refreshToken?: string | null): Promise<IdentityReply | undefined> {
  console.info('Extending session using refresh token...');
  if (!refreshToken) return undefined;
  try {
    return await OktaServiceApi.refreshTokens(refreshToken);
  } catch (error) {
    const kind = error instanceof NativeHostError ? 'PlatformException' : 'Exception';
    void CrashLog.recordError(`OKTA session extension ${kind}`, error);
    return undefined;
  }
}

/** False when there are none or they cannot be stored. Those that nobody stores must not stay alive. */
async function keepTokens(reply: IdentityReply, signal: AbortSignal): Promise<boolean> {
  const [accessToken] = issuedTokens(reply);
  if (reply.resultType === 'FAILURE' || !accessToken) return false;
  console.info('New tokens received, saving to secure storage...');
  let isSaved = false;
  // They come only once, and a phone that is being unlocked can store them a moment later.
  for (let tries = 0; !isSaved && !signal.aborted && tries < 5; tries += 1) {
    isSaved = await SecureStorageService.saveTokens(reply, { keepSessionId: true, keepRefreshToken: true });
    if (!isSaved) await wait(1000);
  }
  // A log-out can also have come while they were being stored.
  if (!isSaved || signal.aborted) SessionService.revokeToken(accessToken);
  return isSaved;
}

export interface StoredRefreshToken {
  usedUp: string;
  brandKey: string;
}

/** The one that is stored opens nothing any more, and the next sign-in by face or finger needs one. */
async function keepRefreshToken(reply: IdentityReply, stored: StoredRefreshToken) {
  const [, refreshToken] = issuedTokens(reply);
  if (!refreshToken) return;
  // Longer than a late write can keep others from its entry.
  for (let tries = 0; tries < 10; tries += 1) {
    const isKept = await SecureStorageService.replaceRefreshToken(stored.usedUp, refreshToken, stored.brandKey);
    if (isKept === false) SessionService.revokeToken(refreshToken);
    if (isKept !== undefined) return;
    await wait(1000);
  }
}

function revokeLater(token: string | null | undefined, signal: AbortSignal) {
  const revoke = () => {
    clearTimeout(timer);
    signal.removeEventListener('abort', revoke);
    SessionService.revokeToken(token);
  };
  const timer = setTimeout(revoke, revocationDelayMs);
  if (signal.aborted) revoke();
  else signal.addEventListener('abort', revoke);
}

/** Makes the phone forget who has the current card: user name, tokens and biometric sign-in. */
export async function revokeAndClearSession() {
  LocalStorageService.setBiometricEnabled(false);
  await Promise.all([
    SessionService.dropTokens(),
    SecureStorageService.deleteUserIdHash(),
    SecureStorageService.deleteUserId(),
  ]);
}
