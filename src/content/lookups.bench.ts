import { Box } from '@/core/storage/Box';
import { contentStore } from './contentStore';
import { globalPages } from './fetching/contentPages';
import { pageTexts, text } from './pageTexts';
import { SubCapabilityId } from './SubCapabilityId';

// Run with `npm run bench:lookups`.
it('measures how long texts take to be found', () => {
  const words = Array.from({ length: 60 }, (_, index) => ({ id: `text-${index}`, plainText: `Text ${index}` }));
  for (const page of globalPages) {
    const item = { subCapabilityId: SubCapabilityId[page], text: words, cta: words, images: [] };
    Box.open('aemGlobalBox').set(SubCapabilityId[page], { data: { screenByPath: { item } } });
  }
  const texts = pageTexts('loginPage', { last: text('text-59', '') });
  let found = '';

  const loadingMs = time(() => contentStore.loadGlobalContent());
  const thousandLookupsMs =
    time(() => {
      for (let count = 0; count < 50_000; count += 1) found = texts.last;
    }) / 50;

  expect(found).toBe('Text 59');
  process.stdout.write(
    `${globalPages.length} pages loaded in ${loadingMs} ms, 1,000 texts in ${thousandLookupsMs} ms\n`,
  );
});

function time(work: () => void): number {
  const startedAt = performance.now();
  work();
  return performance.now() - startedAt;
}
