import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { openCreditLimitIncrease } from '../controllers/openCreditLimitIncrease';
import { moreCreditTexts as texts } from '../texts/creditLimitTexts';
import { CreditOfferDrawerTile } from './CreditOfferDrawerTile';

/** Invites people to ask for a higher credit limit. */
export const CreditLimitIncreaseTile = observer(function CreditLimitIncreaseTile() {
  useTrackedPage('Request Credit Limit Increase', { loggedIn: true });
  return (
    <CreditOfferDrawerTile
      learnMoreLabel={texts.learnMore}
      learnMoreTestID="learnMoreCreditKey"
      onLearnMore={openCreditLimitIncrease}
    >
      {texts.needMoreCredit}
    </CreditOfferDrawerTile>
  );
});
