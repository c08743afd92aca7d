import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { Box } from '@/core/storage/Box';
import { BoxNames } from '@/core/storage/BoxNames';
import { clientVariablesKey } from '../clientVariables';
import { ContentPaths } from './ContentPaths';
import { fetchList } from './fetchDocument';
import { reportProblem } from './reportProblem';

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
  const url = ContentPaths.clientVariablesUrl(
    scope === 'global' ? CurrentBrand.brandKey : CurrentBrand.privateSiteName,
  );
  const answer = await fetchList(url, 'clientVariableByPath');
  answer.fold(
    error => reportProblem(error, problems, url),
    document => box.set(clientVariablesKey, document),
  );
}
