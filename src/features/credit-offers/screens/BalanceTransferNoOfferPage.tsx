import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { router } from '@/navigation/Router';
import { balanceTransferTexts as texts } from '../balanceTransferTexts';
import { NoBalanceTransferOffer } from '../components/NoBalanceTransferOffer';

export const BalanceTransferNoOfferPage = observer(function BalanceTransferNoOfferPage() {
  useTrackedPage('Balance Transfer No Offer', { loggedIn: true });
  return (
    <SettingsBackgroundPage title={texts.title} onBack={() => router.pop()}>
      <NoBalanceTransferOffer />
    </SettingsBackgroundPage>
  );
});
