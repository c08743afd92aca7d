import { useState } from 'react';
import { TimeLimit } from '@/core/session/TimeLimit';
import { everySecond } from '@/core/util/everySecond';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { useOnShow } from '@/navigation/useOnShow';
import { showTimeoutWarning } from './showTimeoutWarning';

/** Leads back to the sign-in page when somebody has left the page open, with all that they have typed. */
export function useTimeLimit() {
  const [limit] = useState(startTimeLimit);
  useOnShow(() => everySecond(limit.tick));
}

function startTimeLimit() {
  const limit: TimeLimit = new TimeLimit({
    warn: secondsLeft => void showTimeoutWarning(secondsLeft).then(limit.restart),
    end: () => void SignInRoutes.goSignIn(),
  });
  return limit;
}
