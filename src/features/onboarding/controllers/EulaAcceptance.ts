import { shownEulaVersion } from '@/content/legalTexts';
import { revokeAndClearSession } from '@/core/session/SessionService';
import { LocalStorageService } from '@/core/storage/LocalStorageService';

export const EulaAcceptance = {
  /** Nobody stays signed in across a new agreement. */
  accept() {
    // Not waited for: whoever asks secure storage from now on is served after this.
    void revokeAndClearSession();
    LocalStorageService.saveEulaVersion(shownEulaVersion());
    LocalStorageService.saveEulaAcceptedData({ timeStamp: Date.now(), eulaContentId: 'content id from CMS' });
  },
};
