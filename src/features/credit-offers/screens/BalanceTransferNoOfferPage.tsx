import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { router } from '@/navigation/Router';
import { NoBalanceTransferOffer } from '../components/NoBalanceTransferOffer';
import { balanceTransferTexts as texts } from '../texts/balanceTransferTexts';

export const BalanceTransferNoOfferPage = observer(function BalanceTransferNoOfferPage() {
  useTrackedPage('Balance Transfer No Offer', { loggedIn: true });
  return (
    <SettingsBackgroundPage title={texts.title} onBack={() => router.pop()}>
      <NoBalanceTransferOffer />
    </SettingsBackgroundPage>
  );
});
