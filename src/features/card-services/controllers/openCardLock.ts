import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { controllerOf } from '@/core/scopes/useController';
import { SettingsRoutes } from '@/navigation/destinations/SettingsRoutes';
import { CardLockController } from './CardLockController';

/** Opens the page where cards are locked, with their state as it is now. */
export async function openCardLock({ showAll }: { showAll: boolean }) {
  const { cards } = controllerOf(CardLockController);
  const answer = await withLoader(cards.load);
  if (!answer.isRight()) return showErrorDialogWithHaptics(answer.value.message, 'Error');
  void SettingsRoutes.pushLockAndUnlockCards({ cards: answer.value, showAll });
  controllerOf(AlertBannerManager).removeFirstDismissible();
}
