import { writeTemporaryFile } from '@/platform/temporaryFiles';
import { attachmentTypeOf, getFileSizeInBytes, shortenFileName } from './pickedFiles';

it('does not take a file that cannot be read for an empty one', async () => {
  const uri = writeTemporaryFile('receipt.txt', new Uint8Array(12));

  expect(await getFileSizeInBytes(uri)).toBe(12);
  expect(await getFileSizeInBytes(`${uri}.gone`)).toBeUndefined();
  expect(await getFileSizeInBytes('')).toBeUndefined();
});

it.each([
  ['REPORT.PDF', 'doc'],
  ['clip.old.MOV', 'video'],
  ['archive.zip', 'defaultType'],
])('takes %s for the type %s', (name, type) => {
  expect(attachmentTypeOf(name)).toBe(type);
});

it.each([
  ['my.photo×2.jpg', 5, 'my.ph.jpg'],
  ['a×b.png', 20, 'axb.png'],
  ['photo', 5, ''],
])('shortens the file name %s to %i characters', (name, maxLength, shortened) => {
  expect(shortenFileName(name, maxLength)).toBe(shortened);
});
