import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { PageFrame } from '@/components/frames/PageFrame';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { useController } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { BalanceTransferHomeTile } from '@/features/credit-offers/components/BalanceTransferHomeTile';
import { BalanceTransferController } from '@/features/credit-offers/controllers/BalanceTransferController';
import { AccountVantelTile } from '@/features/enrolments/components/AccountVantelTile';
import { PaperlessHomeTile } from '@/features/enrolments/components/PaperlessHomeTile';
import { isPaperless } from '@/features/enrolments/controllers/changePaperless';
import { NewPayments } from '@/features/payments/controllers/NewPayments';
import { useBiometricKind } from '@/features/profile/controllers/useBiometricKind';
import { HomePromoPlansSection } from '@/features/promo-plans/components/HomePromoPlansSection';
import { RewardsSummaryRepository } from '@/features/rewards/data/rewardsSummary';
import type { SignInExtra } from '@/navigation/destinations/DashboardShellRoutes';
import type { PageProps } from '@/navigation/Route';
import { useOnShow } from '@/navigation/useOnShow';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { BiometricTile } from '../components/BiometricTile';
import { CardLockTile } from '../components/CardLockTile';
import { HomeHeader } from '../components/HomeHeader';
import { showOutage, trackOutage } from '../components/homeDialogs';
import { NewPaymentNotice } from '../components/NewPaymentNotice';
import { PaymentTile } from '../components/PaymentTile';
import { RecentTransactions } from '../components/RecentTransactions';
import { RewardsTile } from '../components/RewardsTile';
import { SecureHomeController } from '../controllers/SecureHomeController';

/** The first look after sign-in: one section for each thing to know. When one may be missing, that stands here. */
export const SecureHomePage = observer(function SecureHomePage({ extra }: PageProps<unknown>) {
  const home = useController(SecureHomeController);
  const { shouldShowPromoPlans, shouldShowAccountVantelTile } = useController(AccountDetailsNotifier);
  const summary = useController(AccountSummaryCache).value;
  const biometricKind = useBiometricKind();
  const brand = LocalStorageService.readClientCapabilities();
  useEffect(() => void home.load(), [home]);

  return (
    <>
      <PageFrame testID="secureHomePage" entry="shortRise" header={<HomeHeader />} onRefresh={home.refresh}>
        {useController(NewPayments).hasAny ? <NewPaymentNotice /> : null}
        <PaymentTile />
        <RecentTransactions />
        {brand.derivedCardLockUnlockEnabled ? <CardLockTile /> : null}
        {brand.isRewardsEnabled && brand.displayRewardsAmount ? <RewardsTile /> : null}
        {useController(BalanceTransferController).hasOffers ? <BalanceTransferHomeTile /> : null}
        {shouldShowAccountVantelTile ? <AccountVantelTile /> : null}
        {summary && !isPaperless(summary) ? <PaperlessHomeTile /> : null}
        {biometricKind && !LocalStorageService.isBiometricEnabled ? <BiometricTile kind={biometricKind} /> : null}
        {shouldShowPromoPlans ? <HomePromoPlansSection /> : null}
      </PageFrame>
      {session.isOpen ? <Greeting extra={extra} /> : null}
    </>
  );
});

/** What the home reports and asks by itself. The page is drawn earlier, while the sign-in can still fail. */
const Greeting = observer(function Greeting({ extra }: PageProps<unknown>) {
  const home = useController(SecureHomeController);
  const figures = useController(AccountSummaryCache);
  const rewards = useController(RewardsSummaryRepository);
  const { isRewardsEnabled } = LocalStorageService.readClientCapabilities();
  // The survey knows the home by another name when people come back to it.
  const [surveyName, setSurveyName] = useState('Secure Home');
  const isCardUpgraded = useController(SharedDataRepository).value?.accountSettings.isProductTradeInProgress;

  useEffect(() => {
    void figures.get().then(answer => answer.fold(showOutage, () => undefined));
  }, [figures]);
  useOnShow(() => {
    home.loadMissing();
  });
  useEffect(() => {
    if (!isRewardsEnabled) return;
    const report = () => trackOutage('rewards/transactions');
    void rewards.get().then(answer => answer.fold(report, () => undefined));
  }, [rewards, isRewardsEnabled]);
  useEffect(() => {
    if (isSignIn(extra)) void home.reportSignIn(extra);
  }, [home, extra]);
  useEffect(() => {
    if (isCardUpgraded) void home.tellOfCardUpgrade();
  }, [home, isCardUpgraded]);
  useTrackedPage('Secure Home', { loggedIn: true });
  useOnShow(() => () => setSurveyName('/home'));
  useSurveyScreen(surveyName);
  return null;
});

/** Links bring extras of their own. */
const isSignIn = (extra: unknown): extra is SignInExtra =>
  typeof extra === 'object' && extra !== null && 'loginType' in extra;
