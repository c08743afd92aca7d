import type { ErrorTexts } from '@/core/network/ApiErrorMapper';
import { technicalGlitch } from '@/core/network/ApiFailure';
import { errorMessages } from './contentLists';
import { commonTexts } from './tables/commonTexts';

/** The bank's current words for what goes wrong. A failure always has some, or it would be told by a title alone. */
export const errorTexts: ErrorTexts = {
  get glitchText() {
    return commonTexts.apiGlitchErrorMessage || technicalGlitch;
  },
  get networkText() {
    return commonTexts.networkException || technicalGlitch;
  },
  get errorMessages() {
    return errorMessages.value;
  },
};
