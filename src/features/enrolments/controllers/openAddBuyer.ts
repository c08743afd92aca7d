import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { AccountSettings } from '@/core/models/AccountSettings';
import { controllerOf } from '@/core/scopes/useController';
import { SettingsRoutes } from '@/navigation/destinations/SettingsRoutes';
import { cannotAddBuyerTexts as texts } from '../texts/authorizedBuyerTexts';

/** Leads to the form for a new buyer, or says why the account cannot have one. */
export function openAddBuyer() {
  const account = controllerOf(SharedDataRepository).value?.accountSettings;
  const obstacle = account && obstacleOf(account);
  if (!obstacle) return SettingsRoutes.pushAddAuthorizedBuyer();
  showAppErrorDialog(texts[obstacle], { title: texts.title });
}

/** With this code the bank says that the address has changed a short time ago. */
const addressChangedCode = 8221;

export function obstacleOf(account: AccountSettings): 'notEligible' | 'tooNew' | 'addressChanged' | undefined {
  if (account.getAutoPayCancelledReason.toLowerCase() === 'drg') return 'notEligible';
  if (!account.addAuthBuyerAllowed) {
    if (account.accountTooNew || account.accountOpenedToday) return 'tooNew';
    const isAddressTooNew = account.addAuthBuyerAllowedMsg === addressChangedCode && account.addressChangeTooNew;
    return isAddressTooNew ? 'addressChanged' : 'notEligible';
  }
  return account.isZeroCreditLimit ? 'notEligible' : undefined;
}
