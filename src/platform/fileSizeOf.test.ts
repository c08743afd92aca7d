import { File, Paths } from 'expo-file-system';
import { getFileSizeInBytes } from '@/core/util/files';

it('does not take a file that cannot be read for an empty one', async () => {
  const file = new File(Paths.cache, 'receipt.txt');
  file.create({ overwrite: true });
  file.write('twelve bytes');

  expect(await getFileSizeInBytes(file.uri)).toBe(12);
  expect(await getFileSizeInBytes(`${file.uri}.gone`)).toBeUndefined();
  expect(await getFileSizeInBytes('')).toBeUndefined();
});
