import { useContext, useEffect } from 'react';
import { showPageExitDialog } from '@/components/dialogs/showPageExitDialog';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import type { Question } from './OpenPage';
import { router } from './Router';
import { PageContext, useSystemBack } from './useSystemBack';

const askToLeave = async () => (await showPageExitDialog('leavePage')) === 'leave';

/**
 * Asks before a page is left with something that would get lost, whichever way leads out: its own icon, the system's
 * back, another tab or a link from outside. Gives what the page's icon does.
 *
 *     const leave = useLeaveQuestion(form);
 *
 * `goOn` is for pages that lead on to another one than that from which they were opened.
 */
export function useLeaveQuestion(form: { hasChanges: boolean }, ask: Question = askToLeave, goOn?: () => unknown) {
  const page = useContext(PageContext);
  const isFree = useLatestCallback(async () => !form.hasChanges || ask());
  useEffect(() => {
    page?.takeQuestion(isFree);
    return () => page?.takeQuestion(undefined);
  }, [page, isFree]);

  const leave = useLatestCallback(async () => {
    if (await isFree()) await (goOn ? goOn() : router.pop());
  });
  // A page with nothing to lose can be swiped away, unless it has taken the place of all others.
  const isAlone = goOn !== undefined && !router.canPop();
  useSystemBack(form.hasChanges || isAlone ? leave : undefined);
  return leave;
}
