import { act, render, screen } from '@testing-library/react-native';
import { BrokenPage } from '@/components/errors/BrokenPage';
import { session } from '@/core/session/Session';
import { signInRoute } from '@/features/sign-in/signInRoute';
import { router } from '@/navigation/Router';
import { startSandbox } from '../../sandbox/startSandbox';
import { App } from './App';
import { galleryParts } from './gallery/galleryParts';
import { routes, shell } from './pages';

// People try the app in a browser, which forgives what ends it on a phone. Here every page is drawn as phones do.

const sandbox = startSandbox();

/** By path: what a page cannot be drawn without. All others get an empty object. */
const extras: Record<string, unknown> = {};

const pages = routes.filter(({ page }) => page).map(({ path }) => path);
const gallery = Object.keys(galleryParts).map(part => `/gallery?part=${part}`);

beforeEach(() => {
  const loadPages = async () => ({ routes, shell });
  return router.start({ firstRoute: signInRoute, loadPages, redirect: async () => undefined }, '/');
});
afterEach(() => session.end());

it('draws every page and every part of the gallery', async () => {
  expect(await faultsIn([...pages, ...gallery])).toEqual([]);
}, 30_000);

it('draws every page for a cardholder', async () => {
  await sandbox.signIn();
  session.open();
  expect(await faultsIn(pages)).toEqual([]);
}, 30_000);

async function faultsIn(locations: readonly string[]): Promise<string[]> {
  render(<App />);
  const faults: string[] = [];
  for (const location of locations) {
    await act(() => router.go(location, extras[location] ?? {}));
    if (router.location !== location) faults.push(`${location} does not open`);
    if (screen.UNSAFE_queryByType(BrokenPage)) faults.push(`${location} cannot be drawn`);
    faults.push(...looseTexts(screen.root).map(text => `${location} has "${text}" outside of a Text`));
  }
  return faults;
}

interface DrawnPart {
  type: unknown;
  children: (DrawnPart | string)[];
}

function looseTexts({ type, children }: DrawnPart): string[] {
  if (type === 'Text') return [];
  return children.flatMap(child => (typeof child === 'string' ? [child] : looseTexts(child)));
}
