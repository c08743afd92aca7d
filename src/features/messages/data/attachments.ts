import { LocalStorageService } from '@/core/storage/LocalStorageService';
import type { PickedFile } from '@/platform/pickFile';
import { attachmentTexts as texts } from '../texts/composeTexts';
import { takeDraftFile } from './draftFiles';
import { getFileSizeInBytes, shortenFileName } from './pickedFiles';

/** A file that goes along with a message. */
export interface AttachmentFile extends PickedFile {
  size: number;
}

/** Why a file cannot go along. */
export type AttachmentErrorType = 'invalidFormat' | 'duplicateFile' | 'sizeLimit' | 'systemError';

const totalBytes = 5 * 1024 * 1024;

/** What the bank takes. */
const mediaTypes = new Map([
  ['bmp', 'image/bmp'],
  ['doc', 'application/msword'],
  ['docx', 'application/vnd.openxmlformats-officedocument.wordprocessingml.document'],
  ['jpeg', 'image/jpeg'],
  ['jpg', 'image/jpeg'],
  ['pdf', 'application/pdf'],
  ['png', 'image/png'],
  ['xls', 'application/vnd.ms-excel'],
  ['xlsx', 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet'],
]);

export const mediaTypeOf = (name: string) => mediaTypes.get(/\.([^.]*)$/.exec(name)?.[1].toLowerCase() ?? '');

/** The name under which the bank keeps it. */
export const sentNameOf = ({ name }: PickedFile) =>
  shortenFileName(name, LocalStorageService.readClientCapabilities().smcAttachmentsNameLength);

export const remainingBytes = (files: readonly AttachmentFile[]) =>
  files.reduce((rest, { size }) => rest - size, totalBytes);

/** "3.8mb" */
export const megabytesText = (bytes: number) => Number((bytes / 1024 / 1024).toFixed(1)) + texts.megabytes;

export const canAttachMore = (files: readonly AttachmentFile[]) =>
  files.length < LocalStorageService.readClientCapabilities().smcAttachmentsMaxFiles;

export const isSameName = (name: string, other: string) => name.trim().toLowerCase() === other.trim().toLowerCase();

/** Takes a picked file over if it may go along with the others, or tells why it may not. */
export async function attach(
  { uri, name }: PickedFile,
  others: readonly AttachmentFile[],
): Promise<AttachmentFile | AttachmentErrorType> {
  if (!mediaTypeOf(name)) return 'invalidFormat';
  if (others.some(other => isSameName(other.name, name))) return 'duplicateFile';
  const size = await getFileSizeInBytes(uri);
  if (size === undefined) return 'systemError';
  if (size >= remainingBytes(others)) return 'sizeLimit';
  try {
    return { uri: await takeDraftFile(uri), name, size };
  } catch {
    return 'systemError';
  }
}
