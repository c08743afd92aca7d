import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { listAnswer } from '@/core/network/answers';
import { api, apiPath } from '@/core/network/api';
import type { HttpResponse } from '@/core/network/http';
import { record, text } from '@/core/records/record';
import type { MessageAttachment } from './conversation';

// Each gives the bytes of a file. Where the signal is weak, that takes its time.
const timeoutMs = 120_000;

export const downloadAttachment = ({ attachmentId }: MessageAttachment) =>
  api.download(apiPath`/smc/attachments/${attachmentId}`, { headers: ApiUrlBuilder.buildAuthHeaderMap, timeoutMs });

export const downloadDocument = (documentId: string) =>
  api.get('/smc/download-document', documentOf, {
    headers: ApiUrlBuilder.buildAuthHeaderMap,
    query: { documentId },
    timeoutMs,
  });

/** A file to which a message links. Only the bank may learn who wants it. */
export const downloadLinkedDocument = ({ href }: URL) =>
  api.download(href, {
    headers: href.startsWith(ApiUrlBuilder.apiUri('/')) ? ApiUrlBuilder.buildAuthHeaderMap : async () => ({}),
    timeoutMs,
    tag: 'downloadLinkedDocument',
  });

const DocumentDownloadResponse = record('DocumentDownloadResponse', { binData: text() });

function documentOf(response: HttpResponse): Uint8Array {
  const [document] = listAnswer(DocumentDownloadResponse)(response);
  if (!document) throw new TypeError('There is no document');
  const characters = atob(document.binData);
  const bytes = new Uint8Array(characters.length);
  for (let place = 0; place < bytes.length; place += 1) bytes[place] = characters.charCodeAt(place);
  return bytes;
}

/** What the app can show of a file, by its content: names can say anything, and documents come without one. */
export function kindOf(bytes: Uint8Array): 'pdf' | 'picture' | undefined {
  const start = String.fromCharCode(...bytes.subarray(0, 1024));
  if (start.includes('%PDF')) return 'pdf';
  return ['\x89PNG', '\xFF\xD8\xFF', 'BM'].some(sign => start.startsWith(sign)) ? 'picture' : undefined;
}
