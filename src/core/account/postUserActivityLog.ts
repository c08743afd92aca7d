import { CurrentBrand } from '../brand/CurrentBrand';
import { ApiUrlBuilder } from '../network/ApiUrlBuilder';
import { ignoreAnswer } from '../network/answers';
import { api } from '../network/api';
import { addEventData } from '../network/DeviceDataStore';
import { LocalStorageService } from '../storage/LocalStorageService';
import { SecureStorageService } from '../storage/SecureStorageService';

interface SignedInContact {
  email: string;
  phoneNumber: string;
}

/**
 * Tells the bank what happens to an account's credentials, such as "LOGINFAIL". Nobody waits for it or sees its
 * answer. A signed-in cardholder's own doing goes out in their name, with their contact data; give the access token where
 * the phone does not keep it.
 */
export function postUserActivityLog(
  eventType: string,
  userName: string,
  contact?: SignedInContact,
  accessToken?: string,
) {
  const { userActivityAuthRefine } = LocalStorageService.readClientCapabilities();
  const path = contact ? `/${userActivityAuthRefine}` : '/useractivitylog/refine';
  const activity = { ...contact, username: `${userName}@${CurrentBrand.publicSiteName}`, eventType };
  return api.post(path, addEventData(activity), ignoreAnswer, {
    headers: async () =>
      ApiUrlBuilder.buildCommonHeaders(
        contact && (accessToken ?? (await SecureStorageService.getAccessToken()) ?? undefined),
      ),
    tag: 'userActivityLog',
  });
}
