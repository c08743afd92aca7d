import { session } from '@/core/session/Session';
import type { Route } from './Route';
import { Router } from './Router';
import { emptyRoute } from './startWithEmptyPages';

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
  ...paths.map(emptyRoute),
  { ...emptyRoute('/settings/wallet'), coversTabs: true },
  { ...emptyRoute('/home/activity/plan'), needsExtra: true },
  emptyRoute('/home/activity/plan/terms'),
];

async function start(location: string, redirects: Record<string, string> = {}) {
  const router = new Router();
  const redirect = async (target: string) => redirects[target];
  const loadPages = async () => ({ routes, shell: () => () => null });
  await router.start({ firstRoute: routes[0], loadPages, redirect }, location);
  return router;
}

/** What lies where: the pages of each tab, those of the tab on show in brackets, then what covers the tabs. */
function picture({ tree }: Router): string {
  const draw = (pages: readonly { location: string }[]) => pages.map(page => page.location).join(' ');
  const tabs = (tree.tabs ?? []).map((pages, index) => (index === tree.tabIndex ? `[${draw(pages)}]` : draw(pages)));
  return [...tabs, draw(tree.cover)].filter(Boolean).join(' | ');
}

/** Until the navigations that were just started have ended. */
const settle = () => new Promise(resolve => setTimeout(resolve));

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

describe('go', () => {
  it.each([
    ['/home/activity/details', '[/home /home/activity /home/activity/details]'],
    ['/payment/info?from=home', '[/payment /payment/info?from=home]'],
    ['/settings/wallet', '/settings/wallet'],
    ['/home/activity/plan', '/'],
    ['/home/activity/plan/terms', '[/home /home/activity /home/activity/plan/terms]'],
    ['/nowhere', '/'],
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

  it('keeps pages alive that are there already; only the one asked for gets the new extra', async () => {
    const router = await start('/home');
    await router.go('/home/activity/plan', 'plan');
    const [home, activity, plan] = router.tree.tabs?.[0] ?? [];

    await router.go('/home/activity/plan/terms', 'terms');
    expect(router.tree.tabs?.[0]).toEqual([home, activity, plan, expect.objectContaining({ extra: 'terms' })]);
    expect(plan?.extra).toBe('plan');

    await router.go('/home', 'home');
    expect(router.tree.tabs?.[0]).toEqual([home]);
    expect(home?.extra).toBe('home');
  });
});

describe('a pushed page', () => {
  it.each([
    ['/home/activity/details', '[/home /home/activity/details]'],
    ['/payment/info', '/home | [/payment/info]'],
    ['/settings/wallet', '[/home] | /settings/wallet'],
  ])('%s lies where it belongs and gives its value to whoever opened it', async (location, opened) => {
    const router = await start('/home');
    const value = router.push(location);
    await settle();
    expect(picture(router)).toBe(opened);

    router.pop('chosen');

    expect(await value).toBe('chosen');
    expect(picture(router)).toBe('[/home]');
    expect(router.canPop()).toBe(false);
  });

  it('leads back to its parent once somebody has gone to it', async () => {
    const router = await start('/home');
    void router.push('/payment/info');
    await router.go('/payment/info');
    router.pop();
    expect(picture(router)).toBe('/home | [/payment]');
  });

  it('gives nothing when it is left in another way', async () => {
    const router = await start('/home');
    const values = [router.push('/home/activity'), router.replace('/payment/info')];
    await settle();
    expect(picture(router)).toBe('/home | [/payment/info]');
    await router.go('/');
    expect(await Promise.all(values)).toEqual([undefined, undefined]);
  });

  it('opens once when it is tapped twice, and again for something else', async () => {
    const router = await start('/home');
    const open = (plan: string) => router.push('/home/activity/plan', { plan });
    const values = [open('a'), open('a')];
    await settle();
    expect(picture(router)).toBe('[/home /home/activity/plan]');

    void open('b');
    await settle();
    expect(picture(router)).toBe('[/home /home/activity/plan /home/activity/plan]');
    router.pop();
    router.pop(1);
    expect(await Promise.all(values)).toEqual([1, undefined]);
  });
});

it('opens a page when it is prepared, and so are those below it, but none that is open already', async () => {
  const router = await start('/home');
  const opened = ['/payment', '/payment/info'].map(path => routes.find(route => route.path === path)!);
  const prepared: string[] = [];
  for (const route of opened) {
    route.prepare = async () => {
      await settle();
      prepared.push(`${route.path}, ${picture(router)}`);
    };
  }
  await router.go('/payment/info');
  await router.selectTab(0);
  await router.selectTab(1);
  for (const route of opened) delete route.prepare;

  expect(prepared).toEqual(['/payment, [/home]', '/payment/info, [/home]']);
  expect(picture(router)).toBe('/home | [/payment /payment/info]');
});

it('prepares no page for an account that was closed meanwhile', async () => {
  const router = await start('/home');
  const route = routes.find(({ path }) => path === '/payment')!;
  const prepare = jest.fn();
  route.prepare = prepare;
  const opening = router.go('/payment');
  session.end();
  await opening;
  delete route.prepare;

  expect(prepare).not.toHaveBeenCalled();
});

it('follows at most five redirects, and stays where it is when they never end', async () => {
  const chain = { '/1': '/2', '/2': '/3', '/3': '/4', '/4': '/5', '/5': '/home' };
  const router = await start('/', { ...chain, '/0': '/1' });
  await router.go('/1');
  expect(picture(router)).toBe('[/home]');
  await router.go('/');
  await router.go('/0');
  expect(picture(router)).toBe('/');
});

it('asks the page, then the stack, then the shell what the system’s back means', async () => {
  const router = await start('/home');
  const asked: string[] = [];
  router.takeBack(() => void asked.push('shell'));
  await router.go('/home/activity');
  const page = router.tree.tabs?.[0]?.at(-1);

  page?.takeBack(() => void asked.push('page'));
  router.handleBack();
  page?.takeBack(undefined);
  router.handleBack();
  expect(picture(router)).toBe('[/home]');
  // The escape key closes pages, but no account.
  router.handleBack(true);
  expect(asked).toEqual(['page']);
  router.handleBack();

  expect(asked).toEqual(['page', 'shell']);
  router.takeBack(undefined);
  expect(router.handleBack()).toBe(false);
});
