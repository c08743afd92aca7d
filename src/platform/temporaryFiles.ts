import { Directory, File, Paths } from 'expo-file-system';

// Statements and other papers that the app has put on the phone to show, print or share them.

/** Folders in which files of a cardholder stay until log-out: those of an unsent message, and what was picked for it. */
const personalFolders = ['DraftFiles', 'DocumentPicker', 'ImagePicker', 'Print'];

let openDialogs = 0;

/** Gives the address of a file with these bytes, for what takes nothing else. The file goes when the app is left. */
export function writeTemporaryFile(name: string, bytes: Uint8Array): string {
  // Names come with messages, too. They must not lead out of the folder, and Android refuses "[", "]", "|" and "^".
  const file = new File(Paths.cache, name.replace(/^\.+|[\\/[\]|^]/g, '_'));
  // Whoever still reads an older file of that name keeps its content.
  if (file.exists) file.delete();
  file.create();
  file.write(bytes);
  return file.uri;
}

/** For when the app is left. What an open system dialog works with stays, and so do all folders. */
export function clearTemporaryFiles() {
  if (openDialogs > 0) return;
  deleteWhere(entry => !(entry instanceof Directory));
}

/** Leaves nothing of a cardholder. */
export function clearTemporaryFilesAtLogOut() {
  deleteWhere(entry => !(entry instanceof Directory) || personalFolders.includes(entry.name));
}

/** Runs a system dialog that needs a temporary file: the phone counts the app as left while one is open. */
export async function keepTemporaryFilesDuring<T>(dialog: () => Promise<T>): Promise<T> {
  openDialogs += 1;
  try {
    return await dialog();
  } finally {
    openDialogs -= 1;
  }
}

function deleteWhere(isGone: (entry: ReturnType<Directory['list']>[number]) => boolean) {
  try {
    for (const entry of Paths.cache.list().filter(isGone)) entry.delete();
  } catch (error) {
    console.info(`Error while cleaning cache: ${error}`);
  }
}
