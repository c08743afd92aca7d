import { createContext, useContext, useEffect } from 'react';
import type { BackHandler, OpenPage } from './OpenPage';
import { router } from './Router';

/** The page in which a view stands; the shell stands in none. */
export const PageContext = createContext<OpenPage | undefined>(undefined);

/**
 * Takes over the system's back button and gesture while a page is on show. The page asks what it has to ask and
 * leaves with `router.pop()`. Without a handler, back closes the page.
 */
export function useSystemBack(handler?: BackHandler) {
  const target = useContext(PageContext) ?? router;
  useEffect(() => {
    target.takeBack(handler);
    return () => target.takeBack(undefined);
  }, [target, handler]);
}
