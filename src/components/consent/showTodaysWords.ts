import { type Agreement, agreements } from '@/content/fetching/agreements';
import { PageFetches } from '@/content/fetching/PageFetches';
import { controllerOf } from '@/core/scopes/useController';
import { waitBriefly } from '@/core/session/unlessLoggedOut';
import { withLoader } from '../loader/withLoader';

/**
 * To be called before a page or sheet opens on which people agree to something: its words may be those of the last time,
 * or built-in ones. Whoever logs out meanwhile is asked nothing more.
 */
export async function showTodaysWords(agreement: Agreement) {
  const fetches = controllerOf(PageFetches);
  const pages = agreements[agreement];
  const beganMs = Date.now();
  const answers = fetches.missingAnswers(pages);
  if (answers) await withLoader(() => waitBriefly(answers));
  fetches.show(pages, Date.now() - beganMs);
}
