import { sha512 } from '@/platform/crypto';
import { issuedTokens } from '@/platform/OktaServiceApi';
import { CurrentBrand, defaultBrandKey } from '../brand/CurrentBrand';
import { CrashLog } from '../crash/CrashLog';
import { jsonAt } from '../records/json';
import { TimeoutError } from '../util/withTimeLimit';
import { BrandSecrets, brandsWithSecrets, nullIfLost, type SecretName, withSecrets } from './BrandSecrets';
import { createTimeBasedUuid } from './createTimeBasedUuid';
import { entriesForTokens, readToken, replaceRefreshToken } from './tokenEntries';

/**
 * The current brand's credentials. Secure storage can fail at any time, on a locked phone for one: failures are
 * reported, and reads then answer as if nothing were stored. Where that would end a session or face sign-in, undefined
 * says that the phone has not answered in time.
 */
export const SecureStorageService = {
  /** Null when nobody is signed in. Requests that start together share one read. */
  getAccessToken(brandKey = CurrentBrand.brandKey): Promise<string | null | undefined> {
    const read = () =>
      guarded(
        secrets => readToken(secrets, 'oktaAccessToken').catch(undefinedIfLate),
        null,
        'getAccessToken Exception',
        brandKey,
      );
    const reading = accessTokenReadings.get(brandKey) ?? read().finally(() => accessTokenReadings.delete(brandKey));
    accessTokenReadings.set(brandKey, reading);
    return reading;
  },

  /** Null when the phone has none, undefined when it does not say. */
  getRefreshToken: (brandKey?: string): Promise<string | null | undefined> =>
    guarded(secrets => readToken(secrets, 'oktaRefreshToken'), undefined, undefined, brandKey),

  /**
   * Stores the identity provider's reply to a sign-in or refresh: all of it or nothing, which gives false.
   * A refresh may come without a new refresh token; `keepRefreshToken` then keeps the one there is. If a new one comes,
   * that is used up, and the new one takes its place whatever becomes of the rest.
   */
  saveTokens(reply: unknown, { keepSessionId = false, keepRefreshToken = false } = {}): Promise<boolean> {
    return guarded(async secrets => {
      await secrets.undoInterruptedReplace();
      const kept = keepRefreshToken ? await readToken(secrets, 'oktaRefreshToken').catch(nullIfLost) : null;
      const [, issued] = issuedTokens({ tokens: jsonAt(reply, 'tokens') });
      // First of all: the app may be killed at any moment.
      if (kept && issued) await replaceRefreshToken(secrets, issued);
      const entries = await entriesForTokens(reply, kept);
      await secrets.replace(keepSessionId ? entries : { ...entries, sessionId: createTimeBasedUuid() });
      return true;
    }, false);
  },

  /**
   * Signs out on this phone: only the user name stays, and the refresh token for biometric sign-in unless that is to
   * go, too.
   */
  clearTokens: ({ alsoRefreshToken = false } = {}): Promise<void> =>
    guarded(async secrets => {
      // Whatever stands in its way, the tokens must go.
      await secrets.undoInterruptedReplace().catch(() => undefined);
      await secrets.delete(...namesOfSession, ...(alsoRefreshToken ? (['oktaRefreshToken'] as const) : []));
      await secrets.write('sessionId', createTimeBasedUuid());
    }, undefined),

  /**
   * True when `next` is stored, be it since a save that seemed to fail. Changes nothing, and gives false, when there is
   * another one than `used` by now, or none. Undefined when the phone does not say.
   */
  replaceRefreshToken: (used: string, next: string, brandKey: string): Promise<boolean | undefined> =>
    guarded(
      async secrets => {
        const stored = await readToken(secrets, 'oktaRefreshToken');
        if (stored === used) await replaceRefreshToken(secrets, next);
        return stored === used || stored === next;
      },
      undefined,
      undefined,
      brandKey,
    ),

  deleteRefreshToken: () => remove('oktaRefreshToken'),

  /** Goes with every request, so that the bank can follow one visit. */
  getSessionId: () => readText('sessionId'),
  renewSessionId: () => write('sessionId', createTimeBasedUuid()),

  readUserId: () => readUnlessLate('userId'),
  hasUserId: async (): Promise<boolean> => Boolean(await readUnlessLate('userId')),
  readUserIdHash: () => readUnlessLate('userIdHash'),
  saveUserId: (userName: string): Promise<void> =>
    guarded(
      async secrets => {
        const userId = userName.toLowerCase();
        await secrets.apply({ userIdHash: await sha512(userId), userId });
      },
      undefined,
      'Secure Storage',
    ),
  deleteUserId: () => remove('userId', 'Secure Storage'),
  deleteUserIdHash: () => remove('userIdHash', 'Secure Storage'),

  /** The card's name and last digits, shown before the account is loaded. */
  readCashbackHeader: () => readText('cashbackHeader'),
  saveCashbackHeader: (header: string) => write('cashbackHeader', header),

  /** Outlasts the session, as the doubt about a payment does. */
  readUnclearPayment: () => readUnlessLate('unclearPayment'),
  saveUnclearPayment: (payment: string) => write('unclearPayment', payment),
  deleteUnclearPayment: () => remove('unclearPayment'),

  saveLoginCookie: (cookie: string) => write('loginCookie', cookie),
  readUserPreferenceCookie: () => readText('userPreferenceCookie'),
  deleteUserPreferenceCookie: () => remove('userPreferenceCookie'),

  /** For a brand that the cardholder has removed. */
  deleteBrandSecureKeys: (brandKey: string): Promise<void> =>
    guarded(secrets => secrets.deleteAll(), undefined, undefined, brandKey),

  /** Of all brands, also of those that an app deleted long ago left on the phone. */
  wipeSecureStorage: (): Promise<void> =>
    guarded(async () => {
      const brandKeys = new Set([...(await brandsWithSecrets.all()), defaultBrandKey]);
      await Promise.all([...brandKeys].map(brandKey => new BrandSecrets(brandKey).deleteAll()));
      await brandsWithSecrets.clear();
    }, undefined),
};

const namesOfSession = [
  'oktaAccessToken',
  'oktaTokenType',
  'oktaExpiresIn',
  'oktaIdToken',
  'oktaScope',
  'cashbackHeader',
  'loginCookie',
  'beforeInterruption',
] as const;

const accessTokenReadings = new Map<string, Promise<string | null | undefined>>();

async function guarded<T>(
  work: (secrets: BrandSecrets) => Promise<T>,
  fallback: T,
  reason?: string,
  brandKey?: string,
): Promise<T> {
  try {
    return await withSecrets(work, brandKey);
  } catch (error) {
    void CrashLog.recordError(reason ?? String(error), error);
    return fallback;
  }
}

function undefinedIfLate(error: unknown): undefined {
  if (!(error instanceof TimeoutError)) throw error;
  void CrashLog.recordError(String(error), error);
}

const readText = (name: SecretName) => guarded(async secrets => (await secrets.read(name)) ?? '', '');
/** Undefined when the phone does not answer in time, which says nothing about the entry. */
const readUnlessLate = (name: SecretName) =>
  guarded<string | undefined>(secrets => secrets.read(name).then(value => value ?? '', undefinedIfLate), '');
const write = (name: SecretName, value: string) => guarded(secrets => secrets.write(name, value), undefined);
const remove = (name: SecretName, reason?: string) => guarded(secrets => secrets.delete(name), undefined, reason);
