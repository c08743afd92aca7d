import { makeAutoObservable, reaction, runInAction } from 'mobx';
import { AppState, type AppStateStatus, Platform } from 'react-native';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { withLoader } from '@/components/loader/withLoader';
import { commonTexts } from '@/content/tables/commonTexts';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { revokeAndClearSession } from '@/core/session/SessionService';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { isStorageMigrated } from '@/core/storage/migrateStorage';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { shareRunning } from '@/core/util/shareRunning';
import { signOut } from '@/navigation/signOut';
import { sha512 } from '@/platform/crypto';
import { dueUpdateUrl } from './appUpdate';

/** Whoever has been away for so long may have left the phone to somebody else. */
const longestAbsenceMs = 60_000;

/**
 * The sign-in form. It outlives its page, and follows the card that is on. It does without `FormState`, which would add
 * to the JavaScript that every start waits for.
 */
export class LoginController {
  static readonly lifetime = 'app';

  username = '';
  password = '';
  /** Whether the next visit finds the user name in its field. */
  rememberUsername = false;
  usernameError?: string = undefined;
  passwordError?: string = undefined;
  /** How often something was missing in the form. */
  refusals = 0;
  /** The phone is finding out whose face or finger it is. */
  isPhoneLooking = false;
  private isUsernameFocused = false;
  /** The remembered name, while it would get between what somebody types. */
  private lateUsername = '';
  /** Only the start of the app asks for face or finger by itself: whoever logs out wants to stay out. */
  private suppressBiometricAutoPrompt = false;
  private biometricTriggerPending = true;
  private awaySinceMs?: number = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
    AppState.addEventListener('change', this.noticeAbsence);
    const followBrand = () => Promise.all([this.refreshForBrand(), this.findBiometricToken()]);
    reaction(() => CurrentBrand.brandKey, followBrand, { fireImmediately: true });
  }

  /** Leaves nothing that was typed for another card, and shows the user name that the phone remembers for this one. */
  async refreshForBrand() {
    this.fill('');
    this.rememberUsername = false;
    this.isUsernameFocused = false;
    this.lateUsername = '';
    const { brandKey } = CurrentBrand;
    const userId = await SecureStorageService.readUserId();
    if (!userId || brandKey !== CurrentBrand.brandKey) return;
    runInAction(() => {
      this.rememberUsername = true;
      // On a slow phone somebody may have begun to type, or be about to.
      if (this.isUsernameFocused) this.lateUsername = userId;
      else this.username ||= userId;
    });
  }

  /**
   * What face or finger open this card with. A backup brings to a new phone that they do, but never the token: it takes
   * a password then to offer them anew. A phone that does not answer has it, for all we know.
   */
  async findBiometricToken() {
    if (!LocalStorageService.isBiometricEnabled) return null;
    const { brandKey } = CurrentBrand;
    const token = await SecureStorageService.getRefreshToken();
    const isMissing = token === null && isStorageMigrated();
    if (isMissing && brandKey === CurrentBrand.brandKey) LocalStorageService.setBiometricEnabled(false);
    return token;
  }

  /** Face or finger open this card. The bank can stop that for a while, on iPhones only together with the whole app. */
  get canUseBiometrics(): boolean {
    const { closingNotice, androidBiometricDisabled } = controllerOf(AlertBannerManager);
    const isStopped = closingNotice !== undefined || (Platform.OS !== 'ios' && androidBiometricDisabled);
    return LocalStorageService.isBiometricEnabled && !isStopped;
  }

  async startWithBiometrics() {
    const isDue = !this.suppressBiometricAutoPrompt && this.canUseBiometrics && !dueUpdateUrl();
    this.suppressBiometricAutoPrompt = true;
    if (isDue) await (await import('@/later')).startWithBiometrics();
  }

  /** Says once in a run what another user name does. */
  async beginUsername() {
    this.isUsernameFocused = true;
    if (this.biometricTriggerPending && LocalStorageService.isBiometricEnabled) {
      this.biometricTriggerPending = false;
      (await import('@/later')).warnOfOtherUsername();
    }
  }

  endUsername() {
    this.isUsernameFocused = false;
    if (this.rememberUsername) this.username ||= this.lateUsername;
    this.lateUsername = '';
  }

  /** For what people type. */
  async setUsername(username: string) {
    this.username = username;
    this.usernameError = undefined;
    if (!LocalStorageService.isBiometricEnabled) return;
    // Biometric sign-in belongs to one person: whoever signs in with another name switches it off.
    const { brandKey } = CurrentBrand;
    const hash = await sha512(username.toLowerCase());
    const owner = await SecureStorageService.readUserIdHash();
    if (owner === undefined || owner === hash || brandKey !== CurrentBrand.brandKey) return;
    await revokeAndClearSession();
  }

  setPassword(password: string) {
    this.password = password;
    this.passwordError = undefined;
  }

  setPhoneLooking(isLooking: boolean) {
    this.isPhoneLooking = isLooking;
  }

  setRememberUsername(isRemembered: boolean) {
    this.rememberUsername = isRemembered;
    // Biometric sign-in needs to know whose it is.
    if (!isRemembered && !LocalStorageService.isBiometricEnabled) void SecureStorageService.deleteUserId();
  }

  /** Says below each empty field what is missing there. */
  checkFields(): boolean {
    // On phones a tap on "Log in" leaves the focus where it is.
    this.endUsername();
    this.usernameError = this.username ? undefined : commonTexts.loginInvalidUsernameError;
    this.passwordError = this.password ? undefined : commonTexts.loginInvalidPasswordError;
    if (this.usernameError === undefined && this.passwordError === undefined) return true;
    this.refusals += 1;
    return false;
  }

  private noticeAbsence(state: AppStateStatus) {
    if (state !== 'active') {
      this.awaySinceMs ??= Date.now();
      return;
    }
    if (this.awaySinceMs !== undefined && Date.now() - this.awaySinceMs >= longestAbsenceMs) this.password = '';
    this.awaySinceMs = undefined;
  }

  /** For a name that nobody has typed here. The password is always typed anew. */
  fill(username: string) {
    this.username = username;
    this.password = '';
    this.usernameError = undefined;
    this.passwordError = undefined;
  }
}

/** Signs in with what was typed. A second tap joins the first. */
export const submitLogin = shareRunning(async () => {
  const { username, password } = controllerOf(LoginController);
  // The account was opened, but not its home.
  if (session.isOpen) await signOut();
  const takeNextStep = await withLoader(async () => {
    const { signInWithPassword } = await import('@/later');
    // The identity provider tells capitals apart, people do not.
    return signInWithPassword(username.toLowerCase(), password);
  });
  await takeNextStep?.();
});
