import { useEffect } from 'react';
import type { Fetched } from '@/core/network/Fetched';

/**
 * Asks for what is not known or counts no more, while a view shows it. After a failure only the next view asks again by
 * itself: whoever opens a page may have a signal by now. Use it in an observer.
 */
export function useFetched<T>({ status, value, get }: Fetched<T>): T | undefined {
  useEffect(() => void get(), [get]);
  useEffect(() => {
    if (status === 'new') void get();
  }, [status, get]);
  return value;
}
