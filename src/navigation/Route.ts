import type { ComponentType } from 'react';

/** What every page gets: the one value that came along with its navigation. */
export interface PageProps<Extra = undefined> {
  extra: Extra;
}

/** What a page shows of the bank's, asked for while somebody is still being signed in. */
interface EarlyData {
  /** Only reads; the page joins in later. */
  load(): unknown;
  /** For an account that belongs to another client than the one in whose name it was asked for. */
  startOver(): void;
}

/** One address of the app. The pages above an address are those whose paths it continues. */
export interface Route {
  path: string;
  /** Gives the page, whose code runs no sooner than that. */
  page(): ComponentType<PageProps<any>>;
  /** Under which name monitoring knows the page, when that is not its path. */
  name?: string;
  /** The page cannot be shown without its extra. */
  needsExtra?: boolean;
  /** Also before the first steps with the app are done. */
  isAlwaysOpen?: boolean;
  /** Brings today's words for what people agree to on this page, which opens after that. */
  prepare?(): Promise<unknown>;
  /** Spares the page a wait after a sign-in that leads to it. */
  earlyData?(): EarlyData;
  /** Fingers move something sideways on this page: on iPhones only those from the edge of the screen go back. */
  isSwiped?: boolean;
  /** Lies above the whole screen although its path begins like that of a tab. */
  coversTabs?: boolean;
}

/** The addresses of the signed-in tabs, in the order of their stacks. */
export const tabPaths = ['/home', '/payment', '/rewards', '/settings'];

const continues = (path: string, start: string) => path === start || path.startsWith(`${start}/`);

/** The tab in which a route lives, undefined for pages that cover the whole screen. */
export function tabOf({ path, coversTabs }: Pick<Route, 'path' | 'coversTabs'>): number | undefined {
  const index = tabPaths.findIndex(tabPath => continues(path, tabPath));
  return index < 0 || coversTabs ? undefined : index;
}

/** The pages that lie below a route when it is opened from nowhere, the lowest first. */
export function parentsOf(route: Route, routes: readonly Route[]): Route[] {
  return routes
    .filter(({ path }) => path !== route.path && continues(route.path, path))
    .filter(parent => tabOf(parent) === tabOf(route))
    .sort((a, b) => a.path.length - b.path.length);
}

export const pathOf = (location: string) => location.split('?')[0];
