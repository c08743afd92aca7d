import { api } from '../network/api';
import { LocalStorageService } from '../storage/LocalStorageService';
import { shareRunning } from '../util/shareRunning';
import { clientPropertiesHeaders, clientPropertiesUrl } from './getClientProperties';

/** Brings the list of the brands that this app may offer up to date; whatever goes wrong, the stored one stays. */
export const fetchBrandConfig = shareRunning(async () => {
  const answer = await api.get(`${clientPropertiesUrl}/properties`, ({ body }) => body, {
    headers: clientPropertiesHeaders,
    query: { filter: 'isMobileAppEnabled' },
    tag: 'getBrandConfigApi()',
  });
  answer.ifRight(LocalStorageService.saveBrandConfig);
});
