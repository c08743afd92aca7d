import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { brandCommonTexts as texts } from '@/content/tables/brandCommonTexts';
import { controllerOf } from '@/core/scopes/useController';

/** As elsewhere, but a banner tells it: the rewards can still be looked at. */
export const refuseDuringUpgrade = () =>
  refuseDuringCardUpgrade(() =>
    controllerOf(AlertBannerManager).addAlert({
      alertId: 'product-trade-alert',
      alertType: 'importantAlert',
      alertTitle: texts.midUpgradeAlertTitle,
      content: texts.midUpgradeAlertMessage,
    }),
  );
