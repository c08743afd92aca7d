import { SecureStorageService } from './SecureStorageService';

/** The access token of the signed-in cardholder. It changes while the app is used: read it for each request. */
export const AccessTokenReader = {
  /** Null when nobody is signed in. */
  accessToken: (): Promise<string | null> => SecureStorageService.getAccessToken(),
};
