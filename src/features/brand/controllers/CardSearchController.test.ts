import { waitFor } from '@testing-library/react-native';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { CardSearchController } from './CardSearchController';

const sandbox = startSandbox();
const path = '/content/tesselfinancial/us/en/credit-card-sign-in-search.tfglobalsearch.json';

const answerWith = (titles: string[], options = {}) =>
  sandbox.answer({
    path,
    body: { searchCategory: [{ result: titles.map(title => ({ title })) }] },
    times: 1,
    ...options,
  });
const titles = (search: CardSearchController) => search.shownResults.map(({ title }) => title);

it.each([
  { total: 2, shown: [2] },
  { total: 3, shown: [3] },
  { total: 5, shown: [3, 5] },
  { total: 6, shown: [3, 6] },
  { total: 10, shown: [3, 6, 10] },
])('shows $total results in steps of $shown', async ({ total, shown }) => {
  const search = new CardSearchController();
  await answerWith(Array.from({ length: total }, (_, index) => `Card ${index}`));
  await search.setText('card');

  const steps = [search.shownResults.length];
  while (search.canShowMore) {
    search.showMore();
    steps.push(search.shownResults.length);
  }
  expect(steps).toEqual(shown);
});

it('looks for what people mean, not for the apostrophe and the blank of their keyboard', async () => {
  const search = new CardSearchController();
  await search.setText('J ');
  await search.setText('Joe’s ');
  expect(await sandbox.received(path)).toMatchObject([{ body: { keyword: "Joe's" } }]);
});

it('shows nothing of an older word while it looks for a new one', async () => {
  const search = new CardSearchController();
  await answerWith(['Old']);
  await search.setText('old');
  await answerWith(['New'], { delayMs: 200 });

  const newer = search.setText('new');
  await waitFor(() => expect(search.found?.status).toBe('loading'));
  await newer;
});

it('drops a late answer to an older word', async () => {
  const search = new CardSearchController();
  await answerWith(['Old'], { delayMs: 200 });
  const older = search.setText('ol');
  await waitFor(async () => expect(await sandbox.received(path)).toHaveLength(1));
  await answerWith(['New']);
  await search.setText('new');
  await older;

  expect(titles(search)).toEqual(['New']);
});

it('tells no signal from nothing found, and an answer that came after the field was emptied from both', async () => {
  const search = new CardSearchController();
  await sandbox.answer({ path, status: 0, times: 1 });
  await search.setText('harbor');
  expect(search.found?.status).toBe('failed');

  await sandbox.answer({ path, body: { totalResultsCount: 0 }, times: 1 });
  await search.setText('harbour');
  expect(search.found?.value).toEqual([]);

  await answerWith(['Late'], { delayMs: 20 });
  const late = search.setText('late');
  search.clear();
  await late;
  expect(search).toMatchObject({ found: undefined, isSearching: false });
});

it('asks the public web site for the card, and only from the second letter on', async () => {
  const search = new CardSearchController();
  await search.setText('h');
  await search.setText('ha');

  const requests = await sandbox.received(path);
  expect(requests).toHaveLength(1);
  expect(requests[0].body).toEqual({
    keyword: 'ha',
    boosted: { offset: '0', limit: '2', guessTotal: '10' },
    searchCategory: [
      { resultTypeTag: 'tesselfinancial:result-type/credit-card', offset: '0', limit: '50', guessTotal: '1000' },
    ],
  });
  expect(requests[0].headers).toMatchObject({ 'x-user-request-channel': 'MOBILE', prefs: 'bm' });
});
