import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { builtInPictures } from './builtInPictures';

const source = join(__dirname, '../..');

it('has every picture that the page texts name', () => {
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter(file =>
    /(?<!\.test)\.tsx?$/.test(file),
  );
  const named = files.flatMap(
    file => readFileSync(join(source, file), 'utf8').match(/(?<=')assets\/images\/[^']+/g) ?? [],
  );

  // Films are drawn by `AnimationFileView`.
  const pictures = named.filter(path => !path.endsWith('.gif'));

  expect(pictures).not.toHaveLength(0);
  expect(pictures.filter(path => !builtInPictures[path])).toEqual([]);
});
