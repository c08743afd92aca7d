import { type Either, left, right } from '../result/Either';
import type { ApiFailure } from './ApiFailure';
import type { Fetched } from './Fetched';
import type { OnceOnly } from './UnclearChanges';

/** Nothing came back, or a gateway has given up waiting: the bank itself has not answered. */
export const isUnanswered = ({ status }: ApiFailure) => status === undefined || status === 502 || status === 504;

/** The bank itself has said no. */
export const isRefused = ({ status = 0 }: ApiFailure) => status >= 400 && status < 500;

/**
 * What has become of a request that must not happen twice, because it moves money or orders something. Only a "no" of
 * the bank is a no, or a request that never left the phone, and comes back as the failure that it is: after any other
 * failure the bank may have done it. Then `shown` is asked anew, in which the change will show, and `isThere` says
 * whether it does and did not before; undefined means that this cannot be told. `others` show it, too.
 *
 * Call it below the loader of the request. After "unknown" say so, take back the consent, and never send again by
 * itself: all of them are asked for some minutes more, and the pages follow. With its `kind`, `askBeforeAnother` asks
 * before the next one.
 */
export async function outcomeOf<T, Shown>(
  answer: Either<ApiFailure, T>,
  shown: Fetched<Shown>,
  isThere: (value: Shown) => boolean | undefined,
  others: readonly Fetched<unknown>[] = [],
  kind?: OnceOnly,
): Promise<Either<ApiFailure, 'done' | 'unknown'>> {
  if (answer.isRight()) return right('done');
  const failure = answer.value;
  const wasRefused = isRefused(failure) || failure.isUnsent;
  // What the app knew may be wrong by now, or the bank would not have refused.
  for (const other of others) void other.load();
  const look = shown.load();
  // After an unclear try the bank also refuses what it has done already.
  if (wasRefused && !shown.unclear.hadAny) return left(failure);
  const found = (await look).fold(() => undefined, isThere);
  if (found) return right('done');
  if (wasRefused || (found === false && !isUnanswered(failure))) return left(failure);
  void shown.unclear.lookFor(isThere, others, kind);
  return right('unknown');
}
