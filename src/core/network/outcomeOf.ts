import type { Either } from '../result/Either';
import type { ApiFailure } from './ApiFailure';

/** Nothing came back, or a gateway has given up waiting: the bank itself has not answered. */
export const isUnanswered = ({ status }: ApiFailure) => status === undefined || status === 502 || status === 504;

/** The bank itself has said no. */
export const isRefused = ({ status = 0 }: ApiFailure) => status >= 400 && status < 500;

/**
 * What has become of a request that must not happen twice, because it moves money or orders something. Only a "no" of
 * the bank is a no: after any other failure it may have done it. Then `look` asks the bank anew whether it is there now
 * and was not there before; undefined means that this cannot be told.
 *
 * Call it below the loader of the request. After "refused" show the failure's message; after "unknown" say so, take
 * back the consent, keep nothing of what was known, and never send again by itself.
 */
export async function outcomeOf<T>(
  answer: Either<ApiFailure, T>,
  look: () => Promise<boolean | undefined>,
): Promise<'done' | 'refused' | 'unknown'> {
  if (answer.isRight()) return 'done';
  if (isRefused(answer.value)) return 'refused';
  const isThere = await look();
  if (isThere) return 'done';
  return isThere === false && !isUnanswered(answer.value) ? 'refused' : 'unknown';
}
