import { tabPaths } from './Route';

/**
 * All open pages. Before sign-in there is one stack, `cover`; after it the tabs lie below that stack, which is
 * then mostly empty. The last page of a stack is on top. A tab that nobody has visited has no pages.
 */
export interface PageTree<Page extends { returnTab?: number }> {
  readonly cover: readonly Page[];
  readonly tabs?: readonly (readonly Page[])[];
  readonly tabIndex: number;
}

/** Where a page goes: the index of a tab, or undefined for the stack above everything. */
export type Place = number | undefined;

type Page = { returnTab?: number };

export const topPage = <P extends Page>({ cover, tabs, tabIndex }: PageTree<P>): P | undefined =>
  cover.at(-1) ?? tabs?.[tabIndex]?.at(-1);

export const allPages = <P extends Page>({ cover, tabs = [] }: PageTree<P>): P[] => [...tabs.flat(), ...cover];

/** Something is left to see when the page on show is closed. */
export function canPop<P extends Page>({ cover, tabs, tabIndex }: PageTree<P>): boolean {
  if (cover.length > 0) return cover.length > 1 || tabs !== undefined;
  const pages = tabs?.[tabIndex] ?? [];
  return pages.length > 1 || (pages[0]?.returnTab ?? tabIndex) !== tabIndex;
}

/** Puts a whole stack in place; what covered it goes. */
export function withStack<P extends Page>(tree: PageTree<P>, place: Place, pages: readonly P[]): PageTree<P> {
  if (place === undefined) return { cover: pages, tabIndex: 0 };
  const tabs = tree.tabs ?? tabPaths.map(() => []);
  return { cover: [], tabs: tabs.map((stack, index) => (index === place ? pages : stack)), tabIndex: place };
}

/** Adds one page on top and shows it: in its own tab, unless something covers the tabs. */
export function withPage<P extends Page>(tree: PageTree<P>, place: Place, page: P): PageTree<P> {
  const { cover, tabs } = tree;
  if (place === undefined || !tabs || cover.length > 0) return { ...tree, cover: [...cover, page] };
  return { cover, tabs: tabs.map((stack, index) => (index === place ? [...stack, page] : stack)), tabIndex: place };
}

/** Takes pages out. When the one on show is among them, the tab from which it was opened is shown again. */
export function withoutPages<P extends Page>(tree: PageTree<P>, isGone: (page: P) => boolean): PageTree<P> {
  const top = topPage(tree);
  const stays = (page: P) => !isGone(page);
  return {
    cover: tree.cover.filter(stays),
    tabs: tree.tabs?.map(pages => pages.filter(stays)),
    tabIndex: top && isGone(top) ? (top.returnTab ?? tree.tabIndex) : tree.tabIndex,
  };
}
