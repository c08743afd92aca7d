import { withTimeLimit } from '../util/withTimeLimit';
import { session } from './Session';

/**
 * For a wait that is no request of the account: like those it never ends after a log-out, so that nothing goes on in the
 * account of whoever signs in next.
 */
export async function unlessLoggedOut<T>(work: Promise<T>): Promise<T> {
  const { signal } = session.scope;
  const result = await work;
  return signal.aborted ? new Promise<never>(() => undefined) : result;
}

/** Waits for what is good to know, but not for longer than 3 s. */
export const waitBriefly = (work: Promise<unknown>): Promise<unknown> =>
  unlessLoggedOut(withTimeLimit(work, 3000).catch(() => undefined));
