import { useState } from 'react';
import { useLatestCallback } from '@/core/util/useLatestCallback';

export interface RefreshProps {
  /** Asks the bank for everything anew; the loader stays until that has ended. */
  onRefresh(): Promise<unknown>;
}

export function useRefreshing({ onRefresh }: RefreshProps) {
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = useLatestCallback(async () => {
    setRefreshing(true);
    try {
      await onRefresh();
    } finally {
      setRefreshing(false);
    }
  });
  return { isRefreshing, refresh };
}
