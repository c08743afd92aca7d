import { CrashLog } from '@/core/crash/CrashLog';
import { cutText } from '@/core/util/formatting/cutText';
import { fileSizeOf } from '@/platform/fileSizeOf';

const extensions = {
  image: ['jpeg', 'png', 'jpg', 'bmp'],
  video: ['mp4', 'avi', 'mov'],
  doc: ['doc', 'docx', 'xls', 'xlsx', 'pdf'],
};

type KnownType = keyof typeof extensions;
export type AttachmentFileType = KnownType | 'defaultType';

export function attachmentTypeOf(fileName: string): AttachmentFileType {
  const extension = fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase();
  const types = Object.keys(extensions) as KnownType[];
  return types.find(type => extensions[type].includes(extension)) ?? 'defaultType';
}

/** Cuts the name in front of its extension; a name without one gives "". */
export function shortenFileName(fileName: string, maxLength: number): string {
  const dot = fileName.lastIndexOf('.');
  if (dot < 0) return '';
  const base = fileName.slice(0, dot).replaceAll('×', 'x');
  return cutText(base, maxLength) + fileName.slice(dot);
}

/** Undefined for a file that cannot be read: nobody knows whether it is small enough to be sent. */
export async function getFileSizeInBytes(uri: string): Promise<number | undefined> {
  try {
    return await fileSizeOf(uri);
  } catch {
    // Without the error, which can quote the file's name.
    void CrashLog.recordError('Exception getFileSizeInBytes');
    return undefined;
  }
}
