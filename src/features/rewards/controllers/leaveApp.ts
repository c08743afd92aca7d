import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { showPageExitDialog } from '@/components/dialogs/showPageExitDialog';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';
import { trackRewards } from './trackRewards';

const choices = {
  leave: 'Leave Button',
  stay: 'Stay on Page Button',
  close: 'Close Icon',
};

/** Asks before a partner's site opens; true when the cardholder wants to go there. */
export async function askToLeaveApp(): Promise<boolean> {
  const choice = await showPageExitDialog('redeemLeave');
  if (choice) trackRewards(`Leaving App for Third Party Site ${choices[choice]}`);
  return choice === 'leave';
}

/** Leads to a partner's site in the browser, if the cardholder wants to; true when they are there. */
export async function visitPartner(url: string): Promise<boolean> {
  if (!(await askToLeaveApp())) return false;
  const isOpen = await ExternalLinkLauncher.openLink(url);
  if (!isOpen) showSiteError();
  return isOpen;
}

/** For the bank, somebody who goes on to redeem elsewhere has redeemed. */
export function trackRedemptionElsewhere() {
  const { displayRewardsAmount } = LocalStorageService.readClientCapabilities();
  trackRewards('Reward Redemption Completed', { rewardRedemptionType: displayRewardsAmount ? 'Catalog' : 'MTL' });
}

/** The partner's site could not be opened. */
export const showSiteError = () =>
  showAppErrorDialog(brandCommonTexts.rewardRedemptionIssueDesc, {
    title: brandCommonTexts.rewardRedemptionIssueTitle,
    primaryLabel: brandCommonTexts.rewardRedemptionCloseButton,
  });
