import { Directory, File, Paths } from 'expo-file-system';
import { createTimeBasedUuid } from '@/core/storage/createTimeBasedUuid';

// What has been picked for a message that is not sent yet. It stays when the app is left, and goes with the log-out.

/** Takes a picked file over and gives its new address. */
export async function takeDraftFile(uri: string): Promise<string> {
  const folder = new Directory(Paths.cache, 'DraftFiles');
  folder.create({ idempotent: true });
  // Two pictures can have one name, and none of them is ours to trust.
  const file = new File(folder, createTimeBasedUuid());
  await new File(uri).move(file);
  return file.uri;
}

export const readDraftFile = (uri: string): Promise<Uint8Array> => new File(uri).bytes();

export function deleteDraftFile(uri: string) {
  try {
    new File(uri).delete();
  } catch {
    // The log-out deletes the whole folder.
  }
}
