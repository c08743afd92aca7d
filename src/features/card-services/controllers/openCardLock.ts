import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { controllerOf } from '@/core/scopes/useController';
import { type LockUnlockCardsArgs, SettingsRoutes } from '@/navigation/destinations/SettingsRoutes';
import { cardLockTexts as texts } from '../texts/cardLockTexts';
import { CardLockController } from './CardLockController';

/** Opens the page where cards are locked, with their state as it is now. */
export const openCardLock = () => openLockPage();

/** Opens it with this card in front. */
export const openLockOf = (accountId: string) => openLockPage({ accountId });

async function openLockPage(args?: LockUnlockCardsArgs) {
  const answer = await withLoader(controllerOf(CardLockController).cards.load);
  if (!answer.isRight()) return showErrorDialogWithHaptics(answer.value.message, texts.errorTitle);
  void SettingsRoutes.pushLockAndUnlockCards(args);
  controllerOf(AlertBannerManager).removeFirstDismissible();
}
