import { observer } from 'mobx-react-lite';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { useController } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { BalanceTransferController } from '../controllers/BalanceTransferController';
import { BalanceTransferDrawerTile } from './BalanceTransferDrawerTile';
import { CreditLimitIncreaseTile } from './CreditLimitIncreaseTile';

/** The one credit offer that the payment tile of the home has for this account, if any. */
export const CreditOfferDrawer = observer(function CreditOfferDrawer() {
  const { hasOffers } = useController(BalanceTransferController);
  const isAccountKnown = useController(SharedDataRepository).value !== undefined;
  const { isCreditLimitUpdateAllowed, isTerminatedClient } = LocalStorageService.readClientCapabilities();
  if (!isAccountKnown) return null;
  if (hasOffers) return <BalanceTransferDrawerTile />;
  return isCreditLimitUpdateAllowed && !isTerminatedClient ? <CreditLimitIncreaseTile /> : null;
});
