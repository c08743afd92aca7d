import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { controllerOf } from '@/core/scopes/useController';
import { BalanceTransferRoutes } from '@/navigation/destinations/BalanceTransferRoutes';
import { balanceTransferTexts as texts } from '../texts/balanceTransferTexts';
import { BalanceTransferController } from './BalanceTransferController';

/**
 * Every way to balance transfers: asks the bank for its offers, and shows the first or says that there is none. By the
 * name of their page the bank's measurements know where people come from.
 */
export async function openBalanceTransferOffer(pageName = '') {
  const answer = await withLoader(controllerOf(BalanceTransferController).offers.load);
  if (!answer.isRight()) return showErrorDialogWithHaptics(answer.value.message, texts.title);
  // The banner invites people to come here.
  controllerOf(AlertBannerManager).closeForSession('balance-transfer-eligible-alert');
  const isEligible = answer.value.length > 0;
  const action = isEligible ? 'Eligible for Balance Transfer' : 'inEligible for Balance Transfer';
  AdobeAnalyticsServices.adobeTrackAction(pageName, action, { loggedIn: true });
  await (isEligible ? BalanceTransferRoutes.pushOfferInfo() : BalanceTransferRoutes.pushNoOffer());
}
