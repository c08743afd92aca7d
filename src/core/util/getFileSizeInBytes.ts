import { fileSizeOf } from '@/platform/fileSizeOf';
import { CrashLog } from '../crash/CrashLog';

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
