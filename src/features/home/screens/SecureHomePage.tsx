import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AccountHeaderBanner } from '@/components/frames/AccountHeaderBanner';
import { PageFrame } from '@/components/frames/PageFrame';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { useController } from '@/core/scopes/useController';
import { HomePromoPlansSection } from '@/features/promo-plans/components/HomePromoPlansSection';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { PaymentTile } from '../components/PaymentTile';
import { SecureHomeController } from '../controllers/SecureHomeController';

/** The first look after sign-in, one section for each thing to know. A section that may be missing says so here. */
export const SecureHomePage = observer(function SecureHomePage() {
  const home = useController(SecureHomeController);
  const { shouldShowPromoPlans } = useController(AccountDetailsNotifier);
  useEffect(() => home.load(), [home]);
  useTrackedPage('Secure Home', { loggedIn: true });
  useSurveyScreen('Secure Home');
  return (
    <PageFrame testID="secureHomePage" header={<AccountHeaderBanner />} onRefresh={home.refresh}>
      <PaymentTile />
      {shouldShowPromoPlans ? <HomePromoPlansSection /> : null}
    </PageFrame>
  );
});
