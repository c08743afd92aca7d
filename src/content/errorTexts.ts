import type { ErrorTexts } from '@/core/network/ApiErrorMapper';
import { errorMessages } from './contentLists';
import { commonTexts } from './tables/commonTexts';

/** The bank's current words for what goes wrong. */
export const errorTexts: ErrorTexts = {
  get glitchText() {
    return commonTexts.apiGlitchErrorMessage;
  },
  get networkText() {
    return commonTexts.networkException;
  },
  get errorMessages() {
    return errorMessages.value;
  },
};
