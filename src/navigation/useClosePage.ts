import { useContext } from 'react';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { router } from './Router';
import { PageContext } from './useSystemBack';

/**
 * Gives what closes the page around it, with a value for whoever has opened it. What lies above goes, too. Unlike
 * `router.pop` it never closes another page: an answer can come when this one has gone or is covered.
 */
export function useClosePage<Value>() {
  const page = useContext(PageContext);
  return useLatestCallback((value?: Value) => {
    const { cover, tabs = [] } = router.tree;
    const stack = page && [cover, ...tabs].find(pages => pages.includes(page));
    if (!stack || !router.canPop()) return;
    const closed = stack.slice(stack.indexOf(page));
    page.close(value);
    router.keepPages(other => !closed.includes(other));
  });
}
