import { when } from 'mobx';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { fetchHomeContent, fetchOtherContent, showHomeContent } from '@/content/fetching/prefetchBrandContent';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { loadUserProperties } from '@/core/brand/clientProperties';
import { technicalGlitch } from '@/core/network/ApiFailure';
import { jsonAt } from '@/core/records/json';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { SessionService, type StoredRefreshToken } from '@/core/session/SessionService';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { pageIsComplete } from '@/core/util/pageIsComplete';
import { DashboardShellRoutes, type SignInExtra } from '@/navigation/destinations/DashboardShellRoutes';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { signOut } from '@/navigation/signOut';
import { type IdentityReply, issuedTokens } from '@/platform/OktaServiceApi';
import { showLoginError } from '../components/showLoginError';
import { findNetworkFailure } from '../data/askIdentityProvider';
import { describeLogin } from '../data/describeLogin';
import { LoginController } from './LoginController';

/** What is left to do when the loader has gone, such as to say what went wrong. */
export type NextStep = (() => unknown) | undefined;

/**
 * Leads from the identity provider's yes to the open account. Call it below a loader: the home is drawn there while the
 * sign-in can still fail. `usedToken` is what somebody has come in with by face or finger.
 */
export async function openAccount(
  reply: IdentityReply,
  signIn: SignInExtra,
  usedToken?: StoredRefreshToken,
): Promise<NextStep> {
  const accessToken = jsonAt(reply.tokens, 'accessToken');
  if (typeof accessToken !== 'string' || !accessToken) return () => giveUp(signIn);

  controllerOf(AlertBannerManager).clear();
  // The site of the card, until the account has named its own: under any other an account might open that is not meant.
  const ownSite = LocalStorageService.infoBox.get<string>(siteKeyOf(signIn.username));
  BrandRepository.setPrivateSiteName(ownSite ?? CurrentBrand.publicSiteName);
  session.begin(accessToken);
  const { scope } = session;
  const isLoggedOut = () => session.scope !== scope;
  // Somebody may come back to the phone after too long. Then they are logged out, and the bank's answers never come.
  const isReady = await Promise.race([prepareAccount(reply, signIn, usedToken), when(isLoggedOut)]);
  if (isLoggedOut()) return undefined;
  if (!isReady) {
    const networkFailure = await findNetworkFailure();
    return () => giveUp(signIn, networkFailure?.message);
  }
  clearForm();
  // Only now: whatever opens with the session may count on the account's data and tokens.
  session.open();
  // An app that was killed had no log-out to forget them at.
  LocalStorageService.setWrongPasswordCount(0);
  void describeLogin(signIn.loginType).then(details =>
    AdobeAnalyticsServices.adobeTrackAction('Secure Home', 'Login Success', { loggedIn: true, ...details }),
  );
  // It has time until the home says what is owed.
  void controllerOf(AccountSummaryCache)
    .get()
    .then(pageIsComplete)
    .then(() => (isLoggedOut() ? undefined : fetchOtherContent()));
  return undefined;
}

/**
 * Under this key the phone knows the site that an account has named as its own. The number tells the people who share a
 * card on this phone apart, but nobody who they are.
 */
function siteKeyOf(username: string): string {
  const mark = [...username.toLowerCase()].reduce((sum, character) => (sum * 31 + character.charCodeAt(0)) % 65_521, 0);
  return `privateSiteName_${CurrentBrand.publicSiteName}_${mark}`;
}

/** False when the tokens cannot be stored, or when the bank does not say whose account it is and what the card offers. */
async function prepareAccount(
  reply: IdentityReply,
  signIn: SignInExtra,
  usedToken?: StoredRefreshToken,
): Promise<boolean> {
  // The figures take longest, so they go first: there are only a few connections at a time.
  void controllerOf(AccountSummaryCache).get();
  const account = controllerOf(SharedDataRepository).get();
  const { brandKey, privateSiteName } = CurrentBrand;
  // Nobody gets in without the first ones, and by its key the bank knows every brand.
  const client = LocalStorageService.hasNoClientCapabilities ? brandKey : privateSiteName;
  const properties = loadUserProperties(brandKey, client);
  const isStored = usedToken ? storeRenewedTokens(reply, usedToken) : storeTokens(reply, signIn.username);
  if (!(await isStored)) return false;
  await rememberUser(signIn.username);
  // What was stored when the card was added does as well.
  if (LocalStorageService.hasNoClientCapabilities && !(await properties).isRight()) return false;

  const home = await DashboardShellRoutes.homeData();
  void home?.load();
  await showHomeContent();
  await DashboardShellRoutes.goHome(signIn);

  const answer = await account;
  const site = answer.isRight() && answer.value.privateSiteName;
  if (!site) return false;
  // What the account's own client has switched on must be stored last.
  if (site !== client) void properties.then(() => loadUserProperties(brandKey, site));
  if (site !== privateSiteName) {
    BrandRepository.setPrivateSiteName(site);
    LocalStorageService.infoBox.set(siteKeyOf(signIn.username), site);
    home?.startOver();
    await fetchHomeContent();
  }
  return true;
}

/** As `storeTokens`, for whoever comes in by face or finger: without the new refresh token they never would again. */
async function storeRenewedTokens(reply: IdentityReply, usedToken: StoredRefreshToken): Promise<boolean> {
  const isStored = await SecureStorageService.saveTokens(reply, { keepRefreshToken: true });
  // Not waited for: the phone may need some time, and people want to know.
  if (!isStored) void SessionService.keepOnlyRefreshToken(Promise.resolve(reply), usedToken);
  return isStored;
}

/** False when the phone cannot keep the tokens. Those that nobody keeps, new or old, must not stay alive. */
async function storeTokens(reply: IdentityReply, username: string): Promise<boolean> {
  const replaced = await SecureStorageService.getRefreshToken();
  const isStored = (await keepBiometricsToOwner(username)) && (await SecureStorageService.saveTokens(reply));
  const issued = issuedTokens(reply);
  if (!isStored) issued.forEach(SessionService.revokeToken);
  else if (replaced && !issued.includes(replaced)) SessionService.revokeToken(replaced);
  return isStored;
}

/**
 * Face or finger open only the account of the one who has switched them on: they end when somebody else signs in. False
 * when the phone does not say in time who that was.
 */
async function keepBiometricsToOwner(username: string): Promise<boolean> {
  if (!LocalStorageService.isBiometricEnabled) return true;
  const owner = await SecureStorageService.readUserId();
  if (owner === undefined) return false;
  if (username.toLowerCase() !== owner) LocalStorageService.setBiometricEnabled(false);
  return true;
}

/** The identity provider knows the name, whatever becomes of the account. */
async function rememberUser(username: string) {
  // The phone has it, but could not read it.
  if (!username) return;
  const { rememberUsername } = controllerOf(LoginController);
  if (rememberUsername || LocalStorageService.isBiometricEnabled) await SecureStorageService.saveUserId(username);
}

function clearForm() {
  const login = controllerOf(LoginController);
  const { rememberUsername } = login;
  if (rememberUsername) AdobeAnalyticsServices.adobeTrackAction('Secure Home', 'Remember Device', { loggedIn: true });
  login.fill(rememberUsername ? login.username : '');
}

async function giveUp({ username, loginType }: SignInExtra, message = technicalGlitch) {
  // The bank may have refused the name under which it was asked.
  LocalStorageService.infoBox.delete(siteKeyOf(username));
  // Not waited for: secure storage may be what hangs, and people want to know.
  void signOut();
  await SignInRoutes.goSignIn();
  showLoginError(message, loginType);
}
