import { brandCommonTexts as texts } from '@/content/tables/brandCommonTexts';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { showAppErrorDialog } from './showAppErrorDialog';

/** While the account moves to another card the bank takes no changes; true when that has been told. */
export function refuseDuringCardUpgrade(tell = showNotice): boolean {
  const isUpgrading = !!controllerOf(SharedDataRepository).value?.accountSettings.isProductTradeInProgress;
  if (isUpgrading) tell();
  return isUpgrading;
}

const showNotice = () =>
  showAppErrorDialog(texts.cardUpgradeInProgressMessage, { title: texts.cardUpgradeInProgressTitle });
