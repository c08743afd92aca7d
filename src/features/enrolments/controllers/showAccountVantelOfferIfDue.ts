import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { AccountVantelRoutes } from '@/navigation/destinations/AccountVantelRoutes';
import { showAccountVantelOffer } from '../components/showAccountVantelOffer';

const actions = {
  learnMore: 'Enroll in Account Vantel Prompt Learn More',
  cancel: 'Enroll In Account Vantel Prompt Cancel',
};

/** Offers payment protection after a sign-in, once. For some days a banner then reminds those who go without it. */
export async function showAccountVantelOfferIfDue() {
  const { isAccountVantelPromptDue, accountVantelType, accountVantelTypeLabel } = controllerOf(AccountDetailsNotifier);
  if (!isAccountVantelPromptDue) return;
  LocalStorageService.setEnrollAccountVantelShown();
  LocalStorageService.setAccountVantelProtectedDate(Date.now());
  const choice = await showAccountVantelOffer({
    type: accountVantelType,
    label: accountVantelTypeLabel,
    closesOutside: true,
  });
  if (choice) AdobeAnalyticsServices.adobeTrackAction('Secure Home', actions[choice], { loggedIn: true });
  if (choice !== 'learnMore') return;
  controllerOf(AlertBannerManager).removeFirstDismissible();
  await AccountVantelRoutes.pushAccountVantelPro();
}
