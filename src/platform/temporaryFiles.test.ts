import { Directory, File, Paths } from 'expo-file-system';
import {
  clearTemporaryFiles,
  clearTemporaryFilesAtLogOut,
  keepTemporaryFilesDuring,
  writeTemporaryFile,
} from './temporaryFiles';

/** The names of what lies in the temporary folder. */
const left = () => Paths.cache.list().map(entry => entry.name);

beforeEach(() => {
  for (const folder of ['DraftFiles', 'ImageCache']) new Directory(Paths.cache, folder).create({ idempotent: true });
  new File(Paths.cache, 'statement.pdf').create({ overwrite: true });
});

it('deletes statements when the app is left, but no file of an unsent message', () => {
  clearTemporaryFiles();

  expect(left()).toEqual(['DraftFiles', 'ImageCache']);
});

it('leaves a statement alone while the phone’s share dialog has it', async () => {
  await keepTemporaryFilesDuring(async () => clearTemporaryFiles());
  expect(left()).toContain('statement.pdf');

  clearTemporaryFiles();
  expect(left()).not.toContain('statement.pdf');
});

it('leaves nothing of a cardholder after the log-out', () => {
  clearTemporaryFilesAtLogOut();

  expect(left()).toEqual(['ImageCache']);
});

it.each([
  ['../../letter.pdf', '__.._letter.pdf'],
  // Android opens no file with such an address.
  ['Letter [1]|^.docx', 'Letter _1___.docx'],
])('keeps a file that a message calls %s where it can be opened', (name, kept) => {
  writeTemporaryFile(name, new Uint8Array());

  expect(left()).toContain(kept);
});
