import { shareAsync } from 'expo-sharing';
import { CrashLog } from '@/core/crash/CrashLog';
import { keepTemporaryFilesDuring, writeTemporaryFile } from './temporaryFiles';

/** Lets people keep a file: the phone asks where, a browser downloads it. */
export async function saveFile(name: string, bytes: Uint8Array): Promise<void> {
  try {
    await keepTemporaryFilesDuring(() => shareAsync(writeTemporaryFile(name, bytes)));
  } catch {
    // Without the error, which can quote the file's name.
    void CrashLog.recordError('Error while saving a file');
  }
}
