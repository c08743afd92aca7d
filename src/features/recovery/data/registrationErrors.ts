import { errorMessages } from '@/content/contentLists';
import { ClientTextPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { commonTexts } from '@/content/tables/commonTexts';
import { ApiFailure } from '@/core/network/ApiFailure';
import type { HttpResponse } from '@/core/network/http';
import { toText } from '@/core/records/conversions';
import { jsonAt, parseJson } from '@/core/records/json';

/** What the bank's list of error texts calls the two steps of signing up. */
type Step = 'Register Look-Up' | 'Create Account';

/**
 * The bank says "no" with status 200 and a code. The code alone decides what happens; the list only has the words,
 * those with `otherTagId` for a code without an entry of its own.
 */
export function registrationFailure(code: string, step: Step, usualWords: string, otherTagId?: string): ApiFailure {
  const entries = errorMessages.value;
  const entry =
    entries.find(({ errorCode, features }) => errorCode?.includes(code) && features.includes(step)) ??
    entries.find(({ tagId }) => tagId === otherTagId);
  const words = entry?.errorMessage || usualWords;
  // Entries marked so have no placeholders, and may hold braces.
  const isFinal = /-t/i.test(entry?.errorCode ?? '');
  return new ApiFailure(isFinal ? words : ClientTextPlaceholders.fill(words), code, 200);
}

/** For an answer that says neither yes nor a known no. */
export const registrationGlitch = ({ status }: HttpResponse) =>
  new ApiFailure(commonTexts.technicalGlitchError, undefined, status);

/** The code with which the bank answers; "" for any status but 200, whatever the body says. */
export const responseCodeOf = ({ status, body }: HttpResponse): string =>
  (status === 200 && toText(jsonAt(parseJson(body), 'response', 0, 'responseCode'))) || '';
