import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiErrorMapper, type CheckOptions, errorBodyOf } from '@/core/network/ApiErrorMapper';
import { ApiFailure } from '@/core/network/ApiFailure';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { confirmedBy } from '@/core/network/answers';
import { type ApiOptions, api } from '@/core/network/api';
import { ErrorResponseModel } from '@/core/network/errorAnswers';
import type { FilePart } from '@/core/network/formWithFiles';
import type { HttpResponse } from '@/core/network/http';
import { listOf, type RecordOf, record, text } from '@/core/records/record';
import { left } from '@/core/result/Either';

/** A file that the bank has taken, and to which a message can refer. */
const UploadedAttachment = record('UploadedAttachment', { fileName: text(), dataId: text(), id: text() });
export type UploadedAttachment = RecordOf<typeof UploadedAttachment>;

const AttachmentUploadResponse = record('AttachmentUploadResponse', { files: listOf(UploadedAttachment) });

export async function uploadAttachments(files: readonly Omit<FilePart, 'name'>[]) {
  const parts = files.map((file, index) => ({ ...file, name: `file${index + 1}` }));
  const answer = await api.upload('/smc/attachments/scan', parts, AttachmentUploadResponse, {
    headers: ApiUrlBuilder.buildAuthHeaderMap,
    // 5 MB take their time where the signal is weak.
    timeoutMs: 120_000,
  });
  return answer.map(({ files: uploaded }) => uploaded);
}

export interface OutgoingMessage {
  subject: string;
  content: string;
  attachments: readonly UploadedAttachment[];
}

const department = 'CUSTOMER SERVICE';

export const sendMessage = ({ subject, content, attachments }: OutgoingMessage) =>
  PerformanceMonitor.timeAction('SMC Compose Message', () =>
    api.post(
      '/smc/messages',
      {
        subject: subject.trim(),
        department,
        type: 'Request',
        content,
        messageId: null,
        threadId: null,
        ...(attachments.length > 0 && { attachments }),
      },
      confirmedBy(),
      optionsFor(attachments),
    ),
  );

export function sendReply(
  { subject, content, attachments }: OutgoingMessage,
  { messageId, threadId }: { messageId: string; threadId: string },
) {
  const body = JSON.stringify({ subject, department, type: 'Reply', content, messageId: null, threadId, attachments });
  // The id is a number there, and as such would lose digits here. Typed quotation marks are escaped, so this is the key.
  const bodyWithId = body.replace('"messageId":null', `"messageId":${messageId}`);
  return api.put('/smc/messages', bodyWithId, confirmedBy(), optionsFor(attachments));
}

const optionsFor = (attachments: readonly UploadedAttachment[]): ApiOptions => ({
  query: attachments.length > 0 ? { attachments: 'true' } : undefined,
  check: checkForInfectedFiles,
});

/** The bank refuses a message because of some of its files. */
export class InfectedFilesFailure extends ApiFailure {
  /** "Infected files [one.pdf, two.pdf]" */
  isAbout(fileName: string): boolean {
    const name = fileName.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
    return new RegExp(`[[,]\\s*${name}\\s*[\\],]`, 'i').test(this.message);
  }
}

/** The app has texts of its own for refusals, but only the bank's tells which files it means. */
function checkForInfectedFiles(response: HttpResponse, options: CheckOptions) {
  const { message } = ErrorResponseModel.decode(errorBodyOf(response)).meta;
  return response.status !== 200 && /^infected files/i.test(message)
    ? left(new InfectedFilesFailure(message, undefined, response.status))
    : ApiErrorMapper.checkResponse(response, options);
}
