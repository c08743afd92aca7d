import { writeTemporaryFile } from '@/platform/temporaryFiles';
import { type AttachmentFile, attach, megabytesText, remainingBytes } from './attachments';
import { InfectedFilesFailure } from './sending';

const megabyte = 1024 * 1024;
const attached = (size: number): AttachmentFile => ({ uri: '', name: 'Scan.jpg', size });

const pick = (name: string, size: number) => ({ uri: writeTemporaryFile(name, new Uint8Array(size)), name });

it.each([
  ['Report.PDF', 10, [], expect.objectContaining({ name: 'Report.PDF', size: 10 })],
  ['archive.tar.gz', 10, [], 'invalidFormat'],
  ['IMG_0001.heic', 10, [], 'invalidFormat'],
  ['pdf', 10, [], 'invalidFormat'],
  [' scan.JPG', 10, [attached(1)], 'duplicateFile'],
  ['all.pdf', 5 * megabyte, [], 'sizeLimit'],
  ['nearly.pdf', 5 * megabyte - 1, [], expect.objectContaining({ size: 5 * megabyte - 1 })],
  ['rest.pdf', 3 * megabyte, [attached(2 * megabyte)], 'sizeLimit'],
])('%s with %i bytes', async (name, size, others, expected) => {
  expect(await attach(pick(name, size), others)).toEqual(expected);
});

it('refuses a file that cannot be read instead of sending the message without it', async () => {
  expect(await attach({ uri: 'file:///gone.pdf', name: 'gone.pdf' }, [])).toBe('systemError');
});

it.each([
  [0, '5mb'],
  [megabyte, '4mb'],
  [5 * megabyte - 4_000_000, '3.8mb'],
  [5 * megabyte - 1, '0mb'],
])('with %i bytes attached, %s are left', (size, left) => {
  expect(megabytesText(remainingBytes([attached(size)]))).toBe(left);
});

it.each([
  ['Infected files [a.pdf]', 'A.pdf', true],
  ['infected files [data.pdf, b (1).pdf ]', 'b (1).pdf', true],
  ['infected files [scan[1].pdf,x.pdf]', 'scan[1].pdf', true],
  ['infected files [data.pdf]', 'a.pdf', false],
  ['infected files [a-pdf]', 'a.pdf', false],
  ['infected files', 'a.pdf', false],
])('"%s" is about %s: %s', (message, name, isMeant) => {
  expect(new InfectedFilesFailure(message).isAbout(name)).toBe(isMeant);
});
