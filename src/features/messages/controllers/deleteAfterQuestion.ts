import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { errorTexts, showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { technicalGlitch } from '@/core/network/ApiFailure';
import { controllerOf } from '@/core/scopes/useController';
import { deleteMessages, type SecureMessage, SecureMessages } from '../data/secureMessages';
import { deletionTexts as texts } from '../texts/messageCenterTexts';

type Conversation = Pick<SecureMessage, 'threadId' | 'messageIds'>;

/** Deletes whole conversations if the cardholder means it; true when they are gone. */
export async function deleteAfterQuestion(conversations: readonly Conversation[]) {
  // The bank deletes messages, and does not always tell which ones a conversation has.
  if (conversations.some(({ messageIds }) => messageIds.length === 0)) {
    showErrorDialogWithHaptics(technicalGlitch, errorTexts.title);
    return false;
  }
  const isMeant = await showAlertCard<boolean>(
    {
      type: 'bottomSheet',
      title: texts.title,
      message: conversations.length > 1 ? texts.questionForMany : texts.question,
      buttons: [
        { answer: true, label: texts.delete, testID: 'bottomSheetDialogPrimaryButton' },
        { answer: false, label: texts.cancel, look: 'secondary', testID: 'smcCancelDialogCTAButton' },
      ],
      closeAnswer: false,
      closesOutside: true,
      closeTestID: 'bottomSheetOnClose',
    },
    { name: 'SMC-Delete Confirmation Dialog' },
  );
  if (!isMeant) return false;
  const answer = await withLoader(() => deleteMessages(conversations.flatMap(({ messageIds }) => messageIds)));
  if (!answer.isRight()) {
    showErrorDialogWithHaptics(answer.value.message, errorTexts.title);
    return false;
  }
  const list = controllerOf(SecureMessages);
  const isDeleted = ({ threadId }: SecureMessage) => conversations.some(gone => gone.threadId === threadId);
  if (list.value) list.show(list.value.filter(message => !isDeleted(message)));
  return true;
}
