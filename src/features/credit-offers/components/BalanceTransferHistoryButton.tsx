import { observer } from 'mobx-react-lite';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { BalanceTransferRoutes } from '@/navigation/destinations/BalanceTransferRoutes';
import { offerTexts as texts } from '../texts/balanceTransferTexts';

export const BalanceTransferHistoryButton = observer(function BalanceTransferHistoryButton() {
  return (
    <SecondaryButton size="large" testID="balanceTransferHistoryButton" onPress={openHistory}>
      {texts.history}
    </SecondaryButton>
  );
});

function openHistory() {
  const action = 'Balance Transfer is Available';
  AdobeAnalyticsServices.adobeTrackAction('Balance Transfer Home', action, { loggedIn: true });
  return BalanceTransferRoutes.pushHistory();
}
