import { TimeoutError, withTimeLimit } from './withTimeLimit';

/**
 * Sets something up that others need: the first caller starts it, and all wait for it, for 30 s at most. After a
 * failure the next caller tries again; what hangs is not waited for twice.
 */
export function startOnce<T>(setUp: () => Promise<T>): () => Promise<T> {
  let started: Promise<T> | undefined;
  return () => {
    started ??= withTimeLimit(setUp()).catch(error => {
      if (!(error instanceof TimeoutError)) started = undefined;
      throw error;
    });
    return started;
  };
}
