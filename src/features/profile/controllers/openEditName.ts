import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { ClientTextPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillText } from '@/content/placeholders/fillValues';
import { commonTexts } from '@/content/tables/commonTexts';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { ProfileRoutes } from '@/navigation/destinations/ProfileRoutes';
import { blockedNameTexts as texts } from '../texts/profileTexts';

/** Lets people change their name, or says why they have to call for that. */
export async function openEditName() {
  const account = controllerOf(SharedDataRepository);
  await withLoader(account.load);
  const { isDerogatoryStatus, nameUpdateAllowed, accountTooNew } = account.value?.accountSettings ?? {};
  if (nameUpdateAllowed && !isDerogatoryStatus && !accountTooNew) return ProfileRoutes.pushEditName();

  const errorMsg = isDerogatoryStatus ? texts.derogatory : texts.recentChange;
  const message = fillText(ClientTextPlaceholders.fill(texts.description), { errorMsg });
  if (isDerogatoryStatus) {
    showAppErrorDialog(message, { title: texts.titleDerogatory, primaryLabel: commonTexts.dialogCloseCta });
  } else {
    showAppErrorDialog(message, { title: texts.title, neutralTitle: true });
  }
}
