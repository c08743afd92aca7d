import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { api } from '@/core/network/api';
import { listOf, nested, optionalNested, orElse, type RecordOf, record, text } from '@/core/records/record';

const MessageHeader = record('MessageHeader', {
  messageId: text(),
  from: text(),
  to: text(),
  createTimeStamp: text(),
  subject: text(),
});

/** A paper of the bank's that belongs to a message. */
const EmbeddedDocument = record('EmbeddedDocument', {
  documentId: text(),
  displayText: orElse(text(), 'View Document'),
});

/** A file that was sent along. */
export const MessageAttachment = record('MessageAttachment', { attachmentId: text(), fileName: text() });
export type MessageAttachment = RecordOf<typeof MessageAttachment>;

const MessageBody = record('MessageBody', { content: text(), embeddedDocument: optionalNested(EmbeddedDocument) });

export const MessageDetailEntry = record('MessageDetailEntry', {
  messageHeader: nested(MessageHeader),
  messageBody: nested(MessageBody),
  attachments: listOf(MessageAttachment),
});
export type MessageDetailEntry = RecordOf<typeof MessageDetailEntry>;

const MessageDetailResponse = record('MessageDetailResponse', { messages: listOf(MessageDetailEntry) });

/** The messages of a conversation, the newest first. From then on they count as read. */
export async function getConversation(messageIds: readonly string[]) {
  const answer = await PerformanceMonitor.timeAction('SMC Detail Message', () =>
    api.get('/smc/messages', MessageDetailResponse, {
      headers: ApiUrlBuilder.buildAuthHeaderMap,
      query: { ids: messageIds.join() },
    }),
  );
  return answer.map(({ messages }) => messages);
}
