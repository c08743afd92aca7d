import { type Agreement, agreements } from '@/content/fetching/agreements';
import { PageFetches } from '@/content/fetching/PageFetches';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { withLoader } from '../loader/withLoader';

/**
 * To be called before a page or sheet opens on which people agree to something: its words may be those of the last time,
 * or built-in ones. Whoever logs out meanwhile is asked nothing more: then the promise never settles.
 */
export async function showTodaysWords(agreement: Agreement) {
  const { signal } = session.scope;
  const fetches = controllerOf(PageFetches);
  const pages = agreements[agreement];
  const answers = fetches.waitFor(pages);
  if (answers) await withLoader(() => answers);
  if (signal.aborted) await new Promise(() => undefined);
  fetches.show(pages);
}
