import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { openBalanceTransferOffer } from '../controllers/openBalanceTransferOffer';
import { balanceTransferTexts as texts } from '../texts/balanceTransferTexts';
import { CreditOfferDrawerTile } from './CreditOfferDrawerTile';

/** Invites those who have an offer to move here what they owe elsewhere. */
export const BalanceTransferDrawerTile = observer(function BalanceTransferDrawerTile() {
  useTrackedPage('Eligible for Balance Transfer', { screenName: 'Secure Home', loggedIn: true });
  return (
    <CreditOfferDrawerTile
      learnMoreLabel={texts.learnMore}
      learnMoreTestID="balanceTransferDrawerLearnMoreButton"
      onLearnMore={() => openBalanceTransferOffer('Secure Home')}
    >
      {texts.transferAndSave}
    </CreditOfferDrawerTile>
  );
});
