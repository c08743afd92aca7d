import { when } from 'mobx';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { waitForNewHomeContent } from '@/content/fetching/prefetchBrandContent';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { postUserActivityLog } from '@/core/account/postUserActivityLog';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { ConnectivityChecker } from '@/core/network/ConnectivityChecker';
import type { Fetched } from '@/core/network/Fetched';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { shareRunning } from '@/core/util/shareRunning';
import { wait } from '@/core/util/wait';
import { CardLockController } from '@/features/card-services/controllers/CardLockController';
import { askAfterSignIn } from '@/features/enrolments/controllers/signInPrompts';
import { loadUnreadMessageCount } from '@/features/messages/data/unreadMessageCount';
import { SchedulePaymentRepository } from '@/features/payments/data/scheduledPayments';
import { showEnrollmentPrompt } from '@/features/profile/controllers/biometrics';
import { CatalogItemRepository } from '@/features/rewards/data/catalogItem';
import { RewardCertificatesRepository } from '@/features/rewards/data/rewardCertificates';
import { RewardsPropertiesRepository } from '@/features/rewards/data/rewardsProperties';
import { RewardsSummaryRepository } from '@/features/rewards/data/rewardsSummary';
import { TransactionsRepository } from '@/features/transactions/data/transactions';
import type { SignInExtra } from '@/navigation/destinations/DashboardShellRoutes';
import { isHomeOnShow } from '@/navigation/isHomeOnShow';
import { router } from '@/navigation/Router';
import { showCardUpgrade, showNoConnection } from '../components/homeDialogs';

/**
 * Asks the bank for all that the home shows. It keeps nothing of it: every figure has one place, so that whatever
 * changes there shows here, too.
 */
export class SecureHomeController {
  static readonly lifetime = 'session';

  private greeting?: Promise<void> = undefined;

  /**
   * Asks for what nobody has asked for yet. It only reads, so that a sign-in can begin with it before the session is
   * open; the page then joins in.
   */
  readonly load = shareRunning(async () => {
    this.loadMissing();
    await PerformanceMonitor.timeAction('Secure Home', () =>
      Promise.all([controllerOf(AccountSummaryCache).get(), controllerOf(SharedDataRepository).get()]),
    );
  });

  /** For an account that belongs to another client than the one in whose name it was asked for. */
  startOver() {
    const account: Fetched<unknown> = controllerOf(SharedDataRepository);
    for (const part of this.parts) if (part !== account) part.drop();
    this.loadMissing();
    void loadUnreadMessageCount();
  }

  /** Asks for what is not known yet, or could not be told before. */
  loadMissing() {
    for (const part of this.parts) void part.get();
  }

  /** Asks for everything anew. */
  readonly refresh = async () => {
    const { parts } = this;
    await Promise.all(parts.map(part => part.load()));
    const hasFailed = parts.every(({ failure }) => failure);
    if (hasFailed && !(await ConnectivityChecker.isConnected())) showNoConnection();
  };

  /** Tells the bank of a sign-in, once its account is there, and asks what people are asked then. */
  readonly reportSignIn = (signIn: SignInExtra) => (this.greeting ??= this.greet(signIn));

  /** For whoever waits for another card; the questions after a sign-in come first. */
  readonly tellOfCardUpgrade = shareRunning(async () => {
    const { signal } = session.scope;
    const { location } = router;
    await this.greeting;
    const isStillHere = !signal.aborted && router.location === location;
    if (isStillHere) await showCardUpgrade();
  });

  /** What the bank itself wants to know after a sign-in comes here, one question after the other. */
  async checkEsignPrompt() {
    if (!LocalStorageService.isEecaDialogShown) return;
    LocalStorageService.setEecaDialogShown(false);
    await askAfterSignIn();
  }

  private async greet({ username, loginType, isMFALogin }: SignInExtra) {
    const { signal } = session.scope;
    // Questions slide over no form, and after a log-out none comes.
    const untilHomeIsOnShow = async () => {
      do {
        await new Promise<void>(resolve => when(isHomeOnShow, resolve, { signal }));
        // The page that has just closed may have something to tell there first, and a tap may lead on from there.
        await wait(0);
        await router.untilSettled();
      } while (signal.aborted || !isHomeOnShow());
    };
    const [account, summary] = await Promise.all([
      controllerOf(SharedDataRepository).get(),
      controllerOf(AccountSummaryCache).get(),
    ]);
    if (!account.isRight() || !summary.isRight()) return;
    const { email, phones } = account.value;
    const passwordEvent = isMFALogin ? 'MFASUCCESS' : 'LOGINSUCCESS';
    const eventType = loginType === 'biometric' ? 'BIOMETRICLOGINSUCCESS' : passwordEvent;
    void postUserActivityLog(eventType, username, { email, phoneNumber: phones[0]?.number ?? '' });
    await untilHomeIsOnShow();
    if (LocalStorageService.shouldShowBiometricPrompt) await showEnrollmentPrompt();
    await waitForNewHomeContent();
    await untilHomeIsOnShow();
    LocalStorageService.setEecaDialogShown(true);
    await this.checkEsignPrompt();
  }

  private get parts(): Fetched<unknown>[] {
    const { isRewardsEnabled, enableRewardsCertPresentment } = LocalStorageService.readClientCapabilities();
    const rewards = [controllerOf(RewardsSummaryRepository), controllerOf(CatalogItemRepository)];
    const certificates = [controllerOf(RewardsPropertiesRepository), controllerOf(RewardCertificatesRepository)];
    return [
      controllerOf(AccountSummaryCache),
      controllerOf(SharedDataRepository),
      controllerOf(SchedulePaymentRepository),
      controllerOf(TransactionsRepository),
      controllerOf(CardLockController).cards,
      ...(isRewardsEnabled ? rewards : []),
      ...(enableRewardsCertPresentment ? certificates : []),
    ];
  }
}
