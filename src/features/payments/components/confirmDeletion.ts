import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { deleteAccountTexts } from '../texts/paymentInfoTexts';

/** Asks before something goes for good; false when people want to keep it. The question may hold HTML. */
export async function confirmDeletion(title: string, question: string): Promise<boolean> {
  const answer = await showAlertCard<'delete' | 'keep'>(
    {
      type: 'bottomSheet',
      title,
      message: question,
      buttons: [{ answer: 'delete', label: deleteAccountTexts.paymentInfoDeleteAccountDialogCta }],
      closeAnswer: 'keep',
      closeTestID: 'headerKey',
    },
    { name: 'Bottom Sheet Dialog' },
  );
  return answer === 'delete';
}
