import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { brandCommonTexts as texts } from '@/content/tables/brandCommonTexts';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';

/** While the account moves to another card its rewards stay as they are; true when a banner has told that. */
export function refuseDuringTrade(): boolean {
  const isTrading = !!controllerOf(SharedDataRepository).value?.accountSettings.isProductTradeInProgress;
  if (isTrading) {
    controllerOf(AlertBannerManager).addAlert({
      alertId: 'product-trade-alert',
      alertType: 'importantAlert',
      alertTitle: texts.midUpgradeAlertTitle,
      content: texts.midUpgradeAlertMessage,
    });
  }
  return isTrading;
}
