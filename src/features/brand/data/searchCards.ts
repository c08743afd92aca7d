import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { api } from '@/core/network/api';
import { listOf, type RecordOf, record, text } from '@/core/records/record';

const CardSearchResult = record('CardSearchResult', {
  /** The card's name. */
  title: text(),
  thumbnailUrl: text(),
  learnMoreUrl: text(),
});
export type CardSearchResult = RecordOf<typeof CardSearchResult>;

const CardSearchCategory = record('CardSearchCategory', { result: listOf(CardSearchResult) });
const CardSearchResponse = record('CardSearchResponse', { searchCategory: listOf(CardSearchCategory) });

/** Looks for cards on the bank's public web site, which knows them all, also those that this app does not serve. */
export async function searchCards(keyword: string) {
  const answer = await PerformanceMonitor.timeAction('Card Search', () =>
    api.post(
      `${EnvironmentEndpoints.publicSiteBaseUrl}/content/tesselfinancial/us/en/credit-card-sign-in-search.tfglobalsearch.json`,
      {
        // iPhones write another apostrophe than the bank, and keyboards add a blank.
        keyword: keyword.trim().replaceAll('’', "'"),
        boosted: { offset: '0', limit: '2', guessTotal: '10' },
        searchCategory: [
          {
            resultTypeTag: 'tesselfinancial:result-type/credit-card',
            offset: '0',
            limit: '50',
            guessTotal: '1000',
          },
        ],
      },
      CardSearchResponse,
      { headers: () => ApiUrlBuilder.buildPublicHeaders({ full: true }), tag: 'searchCard()' },
    ),
  );
  return answer.map(({ searchCategory }) => searchCategory[0]?.result ?? []);
}
