import type { NavigationState, PartialState } from '@react-navigation/native';
import type { OpenPage } from './OpenPage';
import type { PageTree } from './PageTree';

type State = PartialState<NavigationState>;

const stackOf = (pages: readonly OpenPage[]) => pages.map(({ key }) => ({ name: 'page', key }));

/** The open pages as React Navigation describes them. Keys stay, so that it keeps what is already on the screen. */
export function toNavigationState({ cover, tabs, tabIndex }: PageTree<OpenPage>): State {
  if (!tabs) return { index: cover.length - 1, routes: stackOf(cover) };
  const tabRoutes = tabs.map((pages, index) => ({
    name: `tab-${index}`,
    key: `tab-${index}`,
    state: pages.length > 0 ? { index: pages.length - 1, routes: stackOf(pages) } : undefined,
  }));
  const shell = { name: 'tabs', key: 'tabs', state: { index: tabIndex, routes: tabRoutes } };
  return { index: cover.length, routes: [shell, ...stackOf(cover)] };
}

/** The keys of everything in a state. */
export function keysIn(state: State | NavigationState | undefined): string[] {
  return (state?.routes ?? []).flatMap(route => [route.key ?? '', ...keysIn(route.state)]);
}
