import { router } from './Router';

/** For tests of where something leads: pages without content, opened at the first of them. */
export function startWithEmptyPages(...paths: string[]) {
  const [firstRoute, ...others] = paths.map(path => ({ path, title: path }));
  const loadPages = async () => ({ routes: [firstRoute, ...others], shell: () => () => null });
  return router.start({ firstRoute, loadPages, redirect: async () => undefined }, firstRoute.path);
}
