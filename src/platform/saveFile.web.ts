import { writeTemporaryFile } from './temporaryFiles';

/** Lets people keep a file: the phone asks where, a browser downloads it. */
export async function saveFile(name: string, bytes: Uint8Array): Promise<void> {
  const link = document.createElement('a');
  link.href = writeTemporaryFile(name, bytes);
  link.download = name;
  link.click();
}
