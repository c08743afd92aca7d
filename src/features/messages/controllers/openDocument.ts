import { errorTexts, showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import type { ApiFailure } from '@/core/network/ApiFailure';
import type { Either } from '@/core/result/Either';
import { session } from '@/core/session/Session';
import { parseUrl } from '@/core/util/parseUrl';
import { isPhoneOrMail, isPrivatePage } from '@/navigation/links/ExternalLinkLauncher';
import { saveFile } from '@/platform/saveFile';
import { showDocument } from '../components/showDocument';
import type { MessageAttachment } from '../data/conversation';
import { downloadAttachment, downloadDocument, downloadLinkedDocument, kindOf } from '../data/documents';

/** Shows what came with a message. What the app cannot show goes to one that can. */
export const openAttachment = (attachment: MessageAttachment) =>
  open(
    () => downloadAttachment(attachment),
    bytes => saveFile(attachment.fileName, bytes),
  );

export const openEmbeddedDocument = (documentId: string) => open(() => downloadDocument(documentId), showDocument);

/**
 * Follows a link of a message: documents of the bank and its partners are shown here, and `follow` knows what to do with
 * all else.
 */
export async function openLink(href: string, follow: (href: string) => void) {
  const url = parseUrl(href);
  if (!url || isPhoneOrMail(url) || !isPrivatePage(url)) return follow(href);
  await open(
    () => downloadLinkedDocument(url),
    () => follow(href),
  );
}

async function open(
  download: () => Promise<Either<ApiFailure, Uint8Array>>,
  openElsewhere: (bytes: Uint8Array) => unknown,
) {
  const { scope } = session;
  const answer = await withLoader(download);
  // Other servers than the bank's answer after a log-out, too.
  if (session.scope !== scope) return;
  if (!answer.isRight()) return showErrorDialogWithHaptics(answer.value.message, errorTexts.title);
  (kindOf(answer.value) ? showDocument : openElsewhere)(answer.value);
}
