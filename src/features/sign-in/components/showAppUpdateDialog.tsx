import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { commonTexts } from '@/content/tables/commonTexts';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';
import { dueUpdateUrl } from '../controllers/appUpdate';

/** Leads to the store, where the app has a newer version. */
export async function showAppUpdateDialog() {
  const answer = await showDialog<'update' | 'close'>(
    choose => (
      <BaseDialog
        backdrop="notice"
        title={commonTexts.appUpdateAlertTitle}
        onClose={() => choose('close')}
        buttons={<PrimaryButton onPress={() => choose('update')}>{commonTexts.appUpdateCta}</PrimaryButton>}
      />
    ),
    // Browsers open another site only right after a tap.
    { backAnswer: 'close', answersAtOnce: 'covering' },
  );
  if (answer === 'update') await ExternalLinkLauncher.openLink(dueUpdateUrl() ?? '');
}
