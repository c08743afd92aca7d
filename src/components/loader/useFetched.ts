import { useEffect } from 'react';
import type { Fetched } from '@/core/network/Fetched';

/** Asks for what nobody has asked for yet, or what counts no more, while a view shows it. Use it in an observer. */
export function useFetched<T>({ status, value, get }: Fetched<T>): T | undefined {
  useEffect(() => {
    if (status === 'new') void get();
  }, [status, get]);
  return value;
}
