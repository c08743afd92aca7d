import { computed, when } from 'mobx';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { isJsonObject, jsonAt } from '@/core/records/json';
import { integer, type RecordOf, record } from '@/core/records/record';
import { Box } from '@/core/storage/Box';
import { BoxNames } from '@/core/storage/BoxNames';
import { htmlText, words } from './documents/fields';
import { ContentPaths } from './fetching/ContentPaths';
import { fetchItem, reportProblem } from './fetching/fetchDocument';
import { watchSite } from './fetching/watchSite';
import { wordsMayChange } from './fetching/wordsMayChange';
import { issuer } from './issuer';

/** What texts fill in for the brand: its phone numbers, its bank, its rewards. */
export const ClientVariables = record('ClientVariables', {
  clientCsPhone: words(),
  clientCsPhoneHtml: htmlText('clientCsPhoneHtml'),
  /** The card's product name. */
  clientSeoKeywords: words(),
  rewardsInfoRewardProgramCurrencyPluralLowerCase: words(),
  bankName: words(),
  clientCsAddress: words(),
  clientCsCityStateZip: words(),
  bankPhoneTddTty: words(),
  accountVantelBannerSuppressDays: integer(),
});
export type ClientVariables = RecordOf<typeof ClientVariables>;

export const clientVariablesKey = 'clientContentAem';

const defaultClientVariables: ClientVariables = {
  ...ClientVariables.empty,
  clientCsPhone: issuer.customerCarePhone,
  clientSeoKeywords: issuer.cardName,
  rewardsInfoRewardProgramCurrencyPluralLowerCase: 'dollars',
  bankName: issuer.bankName,
  bankPhoneTddTty: issuer.tddTtyPhone,
  accountVantelBannerSuppressDays: 5,
};

const current = computed(
  () => {
    const stored = Box.open(BoxNames.clientContentBoxName()).get(clientVariablesKey);
    const item = jsonAt(stored, 'data', 'clientVariableByPath', 'item');
    return isJsonObject(item) ? ClientVariables.decode(item) : defaultClientVariables;
  },
  { keepAlive: true },
);

/** The current brand's; the default brand's until they have been fetched once. */
export const clientVariables = (): ClientVariables => current.get();

export const hasClientVariables = () => clientVariables() !== defaultClientVariables;

const problems = {
  refused: 'Error occurred while fetching client content from AEM : ',
  late: 'Timeout while fetching client content from AEM',
  failed: 'failed to get client content data from AEM',
};

/**
 * Brings the current brand's phone numbers and names up to date. Before sign-in the server knows the brand by its
 * key, afterwards by its private site name.
 */
export async function fetchClientVariables(scope: 'global' | 'brandSpecific') {
  const box = Box.open(BoxNames.clientContentBoxName());
  const isItsSite = watchSite();
  const url = ContentPaths.clientVariablesUrl(
    scope === 'global' ? CurrentBrand.brandKey : CurrentBrand.privateSiteName,
  );
  const answer = await fetchItem(url, 'clientVariableByPath');
  await when(wordsMayChange.isNow);
  answer.fold(
    error => reportProblem(error, problems, url),
    document => isItsSite() && box.set(clientVariablesKey, document),
  );
}
