import { session } from '@/core/session/Session';
import { LoaderService } from './LoaderService';

/**
 * Covers the app while something is under way: nothing can be tapped, and the system's back does nothing. What to do
 * with the answer, a dialog for instance, comes after it.
 */
export async function withLoader<T>(work: () => Promise<T>): Promise<T> {
  const { scope } = session;
  LoaderService.showLoader();
  try {
    return await work();
  } finally {
    // Log-out has taken this loader down already; one that is up by now belongs to somebody else.
    if (session.scope === scope) LoaderService.hideLoader();
  }
}
