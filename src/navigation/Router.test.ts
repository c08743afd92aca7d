import type { Route } from './Route';
import { Router } from './Router';

const paths = [
  '/',
  '/card-activation',
  '/home',
  '/home/activity',
  '/home/activity/details',
  '/payment',
  '/payment/info',
];
const routes: Route[] = [
  ...paths.map(path => ({ path, title: path })),
  { path: '/settings/wallet', title: 'Wallet', coversTabs: true },
  { path: '/home/activity/plan', title: 'Plan', needsExtra: true },
];

async function start(location: string, redirects: Record<string, string> = {}) {
  const router = new Router();
  const redirect = async (target: string) => redirects[target];
  await router.start({ routes, redirect, loadShell: async () => () => null }, location);
  return router;
}

/** What lies where: the stacks of the tabs, the one on show in brackets, then what covers them. */
function picture({ tree }: Router): string {
  const draw = (pages: readonly { location: string }[]) => pages.map(page => page.location).join(' ');
  const tabs = (tree.tabs ?? []).map((pages, index) => (index === tree.tabIndex ? `[${draw(pages)}]` : draw(pages)));
  return [...tabs.filter(Boolean), draw(tree.cover)].filter(Boolean).join(' | ');
}

describe('go', () => {
  it.each([
    ['/home/activity/details', '[/home /home/activity /home/activity/details]'],
    ['/home/activity/plan', '/'],
    ['/nowhere', '/'],
    ['/payment/info?from=home', '[/payment /payment/info?from=home]'],
  ])('%s from the first page leads to %s', async (location, expected) => {
    const router = await start('/');
    await router.go(location);
    expect(picture(router)).toBe(expected);
  });

  it('replaces the pages of one tab, keeps the other tabs, and drops all of them outside', async () => {
    const router = await start('/home/activity');
    await router.go('/payment/info');
    expect(picture(router)).toBe('/home /home/activity | [/payment /payment/info]');
    await router.go('/payment');
    await router.selectTab(0);
    expect(picture(router)).toBe('[/home /home/activity] | /payment');
    await router.go('/');
    expect(picture(router)).toBe('/');
  });

  it('keeps a page alive that is there already and hands it the new extra', async () => {
    const router = await start('/home/activity');
    const [home] = router.tree.tabs?.[0] ?? [];
    await router.go('/home', 'new');
    expect(router.tree.tabs?.[0]).toEqual([home]);
    expect(home?.extra).toBe('new');
  });
});
