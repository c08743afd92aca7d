import { useState } from 'react';
import { TimeLimit } from '@/core/session/TimeLimit';
import { everySecond } from '@/core/util/everySecond';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { router } from '@/navigation/Router';
import { useOnShow } from '@/navigation/useOnShow';
import { timeLimitTexts } from '../texts/timeLimitTexts';
import { showTimeoutWarning } from './showTimeoutWarning';

/** Of the page that was opened last. Whoever comes back from there to another one was not away from that either. */
let latest: TimeLimit;
/** That of the page on show. */
let shownRequest: string;

/**
 * Leads back to the sign-in page when somebody has left the page open, with all that they have typed. `request` is what
 * the warning asks for.
 */
export function useTimeLimit(request = timeLimitTexts.request) {
  useState(() => (latest = startTimeLimit()));
  useOnShow(() => {
    shownRequest = request;
    const limit = latest;
    // What lay above it may have been open for hours.
    limit.tick();
    return everySecond(limit.tick);
  });
}

function startTimeLimit() {
  const limit: TimeLimit = new TimeLimit({
    warn: secondsLeft => void showTimeoutWarning(secondsLeft, shownRequest).then(limit.restart),
    end: () => {
      // With the cover of an app that comes back: whoever picks up the phone must not see the page even go.
      router.closeAll();
      void SignInRoutes.goSignIn();
    },
  });
  return limit;
}
