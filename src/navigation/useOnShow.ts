import { reaction } from 'mobx';
import { useContext, useEffect } from 'react';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { topPage } from './PageTree';
import { router } from './Router';
import { PageContext } from './useSystemBack';

/**
 * Does something each time the page comes on show: when it opens, and when what lay above it has gone. What `begin`
 * gives is done when it is left or covered.
 */
export function useOnShow(begin: () => (() => void) | undefined) {
  const page = useContext(PageContext);
  const beginLatest = useLatestCallback(begin);
  useEffect(() => {
    let end: (() => void) | undefined;
    const stop = reaction(
      () => topPage(router.tree) === page,
      isOnShow => {
        end?.();
        end = isOnShow ? beginLatest() : undefined;
      },
      { fireImmediately: true },
    );
    return () => {
      stop();
      end?.();
    };
  }, [page, beginLatest]);
}
