import { shownEulaVersion } from '@/content/legalTexts';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';

export const EulaAcceptance = {
  /** Nobody stays signed in across a new agreement. */
  accept() {
    // Not waited for: whoever asks secure storage for them from now on is served after this.
    void SecureStorageService.deleteRefreshToken();
    void SecureStorageService.deleteUserIdHash();
    void SecureStorageService.deleteUserId();
    LocalStorageService.saveEulaVersion(shownEulaVersion());
    LocalStorageService.saveEulaAcceptedData({ timeStamp: Date.now(), eulaContentId: 'content id from CMS' });
  },
};
