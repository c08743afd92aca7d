import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { controllerOf } from '@/core/scopes/useController';
import { CardLockController } from '@/features/card-services/controllers/CardLockController';
import { SettingsRoutes } from '@/navigation/destinations/SettingsRoutes';

/** Opens the page where cards are locked, with their state as it is now. */
export async function openCardLock() {
  const { cards } = controllerOf(CardLockController);
  const answer = await withLoader(cards.load);
  if (!answer.isRight()) return showErrorDialogWithHaptics(answer.value.message, 'Error');
  void SettingsRoutes.pushLockAndUnlockCards({ cards: answer.value, showAll: false });
  controllerOf(AlertBannerManager).removeFirstDismissible();
}
