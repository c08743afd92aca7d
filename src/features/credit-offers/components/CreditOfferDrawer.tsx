import { observer } from 'mobx-react-lite';
import { useController } from '@/core/scopes/useController';
import { BalanceTransferController } from '../controllers/BalanceTransferController';
import { BalanceTransferDrawerTile } from './BalanceTransferDrawerTile';

/** The one credit offer that the payment tile of the home has for this account, if any. */
export const CreditOfferDrawer = observer(function CreditOfferDrawer() {
  return useController(BalanceTransferController).hasOffers ? <BalanceTransferDrawerTile /> : null;
});
