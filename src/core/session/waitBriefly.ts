import { withTimeLimit } from '../util/withTimeLimit';
import { session } from './Session';

/**
 * Waits for what is good to know, but not for longer than 3 s. It belongs to the session, as requests do: after a log-out
 * the promise never settles, so that nothing goes on in the account of whoever signs in next.
 */
export async function waitBriefly(work: Promise<unknown>): Promise<void> {
  const { signal } = session.scope;
  await withTimeLimit(work, 3000).catch(() => undefined);
  if (signal.aborted) await new Promise(() => undefined);
}
