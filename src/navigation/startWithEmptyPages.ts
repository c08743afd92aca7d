import type { Route } from './Route';
import { router } from './Router';

export const emptyRoute = (path: string): Route => ({ path, page: () => () => null });

/** For tests of where something leads: pages without content, opened at the first of them. */
export function startWithEmptyPages(...pages: (string | Route)[]) {
  const [firstRoute, ...others] = pages.map(page => (typeof page === 'string' ? emptyRoute(page) : page));
  const loadPages = async () => ({ routes: [firstRoute, ...others], shell: () => () => null });
  return router.start({ firstRoute, loadPages, redirect: async () => undefined }, firstRoute.path);
}
