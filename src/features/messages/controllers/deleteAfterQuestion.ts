import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { errorTexts, showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { type ApiFailure, technicalGlitch } from '@/core/network/ApiFailure';
import { isUnanswered } from '@/core/network/outcomeOf';
import { type Either, right } from '@/core/result/Either';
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
      closeTestID: 'bottomSheetOnClose',
    },
    { name: 'SMC-Delete Confirmation Dialog' },
  );
  if (!isMeant) return false;
  const answer = await withLoader(() => deleteConversations(conversations));
  if (!answer.isRight()) showErrorDialogWithHaptics(technicalGlitch, errorTexts.title);
  return answer.isRight();
}

async function deleteConversations(conversations: readonly Conversation[]): Promise<Either<ApiFailure, true>> {
  const list = controllerOf(SecureMessages);
  const isMeant = ({ threadId }: SecureMessage) => conversations.some(meant => meant.threadId === threadId);
  const areGone = (messages: readonly SecureMessage[]) => !messages.some(isMeant);
  const answer = await deleteMessages(conversations.flatMap(({ messageIds }) => messageIds));
  if (answer.isRight()) {
    if (list.value) list.show(list.value.filter(message => !isMeant(message)));
    return right(true);
  }
  // They may be gone although the answer got lost, and what is gone the bank refuses to delete.
  const listed = await list.load();
  if (listed.fold(() => false, areGone)) return right(true);
  if (listed.isRight() && isUnanswered(answer.value)) void list.unclear.lookFor(areGone);
  return answer;
}
