import { action, compareStructural, computed, makeObservable, observableRef } from 'mobx';
import type { ComponentType } from 'react';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { session } from '@/core/session/Session';
import { type BackHandler, OpenPage } from './OpenPage';
import { allPages, canPop, type PageTree, topPage, withoutPages, withPage, withStack } from './PageTree';
import { parentsOf, pathOf, type Route, tabOf, tabPaths } from './Route';

export interface RouterSetup {
  /** The page with which the app starts. All others are loaded together when the first of them is opened. */
  firstRoute: Route;
  loadPages(): Promise<Pages>;
  redirect: Redirect;
}

export interface Pages {
  routes: readonly Route[];
  /** Gives the frame around the tabs. */
  shell(): ComponentType;
}

/** Says where a navigation must lead instead; nothing lets it through. */
type Redirect = (location: string, route?: Route) => Promise<string | undefined>;

const redirectLimit = 5;

/**
 * The ways through the app. Every navigation passes the redirects first, and they run one after the other.
 * One that fails leaves the page as it is.
 */
export class Router {
  tree: PageTree<OpenPage> = { cover: [], tabIndex: 0 };
  Shell?: ComponentType;
  private onBack?: BackHandler;
  private setup!: RouterSetup;
  private pages?: Pages;
  private lastNavigation: Promise<unknown> = Promise.resolve();

  constructor() {
    makeObservable<Router, 'showTree'>(this, { tree: observableRef, location: computed, showTree: action });
  }

  /** Opens the first page. */
  async start(setup: RouterSetup, location: string) {
    this.setup = setup;
    await this.go(location);
    if (!topPage(this.tree)) await this.go('/');
  }

  /** The address of the page on show. */
  get location(): string {
    return topPage(this.tree)?.location ?? '';
  }

  /** The page on show, and those to which the way back leads. */
  get shownPages(): readonly OpenPage[] {
    const { cover, tabs, tabIndex } = this.tree;
    return cover.length > 0 ? cover : (tabs?.[tabIndex] ?? []);
  }

  /**
   * Shows a page with its parents below it. In a tab they replace that tab's pages and the other tabs keep theirs;
   * outside the tabs they replace everything. Pages that are already there stay alive.
   */
  async go(location: string, extra?: unknown): Promise<void> {
    await this.navigate(location, route => this.openStack(route, location, extra));
  }

  /**
   * Opens one page on top; the promise has the value it is popped with, undefined when it went in another way or when
   * somebody else had opened it already.
   */
  async push<T>(location: string, extra?: unknown): Promise<T | undefined> {
    const page = await this.navigate(location, route => this.openPage(route, location, extra));
    return page?.answer() as Promise<T | undefined>;
  }

  /** Opens one page in place of the one on show; the promise is that of `push`. */
  async replace<T>(location: string, extra?: unknown): Promise<T | undefined> {
    const page = await this.navigate(location, route => this.openPage(route, location, extra, topPage(this.tree)));
    return page?.answer() as Promise<T | undefined>;
  }

  /** For what comes by itself: it would go at once with a page that is about to be covered. */
  async untilSettled() {
    await this.lastNavigation;
  }

  canPop(): boolean {
    return canPop(this.tree);
  }

  /** Closes the page on show at once; false when nothing lies below it. */
  pop(value?: unknown): boolean {
    const top = topPage(this.tree);
    if (!top || !this.canPop()) return false;
    top.close(value);
    this.keepPages(page => page !== top);
    return true;
  }

  /**
   * The system's back button; false when there is nothing to go back to and the app is to be left. With `staysInApp` no
   * account is closed either.
   */
  handleBack(staysInApp = false): boolean {
    const steps = [topPage(this.tree)?.onBack, () => this.pop(), staysInApp ? undefined : this.onBack];
    return steps.some(step => step && step() !== false);
  }

  /**
   * Asks what has to be asked before the pages on show are left for others, as for a form that is not sent yet; true
   * when the way is free. Whoever leads away from them without the page's own doing calls it first. With `location`
   * it asks for all pages that will be gone there, and shows those again for which somebody stays.
   */
  async isFreeToLeave(location?: string): Promise<boolean> {
    const { tabs = [] } = this.tree;
    const place = location && tabOf({ path: pathOf(location) });
    const replaced = location ? tabs.filter((_pages, index) => place === undefined || place === index) : [];
    for (const pages of new Set([this.shownPages, ...replaced])) {
      const asking = pages.findLast(page => page.questionBeforeLeaving);
      if ((await asking?.questionBeforeLeaving?.()) === false) {
        if (pages !== this.shownPages) await this.selectTab(tabs.indexOf(pages));
        return false;
      }
    }
    return true;
  }

  /** What the shell does with the system's back where nothing is left to pop. */
  takeBack(onBack?: BackHandler) {
    this.onBack = onBack;
  }

  /** Shows a tab with the pages that were left open there. */
  async selectTab(index: number): Promise<void> {
    const location = this.tree.tabs?.[index]?.at(-1)?.location ?? tabPaths[index];
    await this.navigate(location, route => {
      const pages = this.tree.tabs?.[index] ?? [];
      if (pages.length === 0) this.openStack(route, location);
      else this.showTree(withStack(this.tree, index, pages));
    });
  }

  /** Forgets the signed-in pages at once, without waiting for navigations that are on their way. */
  closeTabs() {
    this.lastNavigation = Promise.resolve();
    if (this.tree.tabs) this.closeAll();
  }

  /** Takes all pages off the screen at once: a navigation would let them slide away in plain sight. */
  closeAll() {
    this.showTree({ cover: [], tabIndex: 0 });
  }

  /** Follows pages that the system closed by itself, as the swipe back does. */
  keepPages(stays: (page: OpenPage) => boolean) {
    if (!allPages(this.tree).every(stays)) this.showTree(withoutPages(this.tree, page => !stays(page)));
  }

  private navigate<T>(location: string, open: (route: Route) => T): Promise<T | undefined> {
    const { scope } = session;
    const navigation = this.lastNavigation
      .then(async () => {
        const target = await this.passRedirects(location);
        const route = await this.findRoute(target);
        if (!route) throw new Error('no such page (see src/app/pages.ts)');
        // Nobody is led back into an account that was closed meanwhile, nor waits for a page of it.
        const isClosed = () => scope !== session.scope;
        if (isClosed()) return undefined;
        await this.prepare(route);
        if (isClosed()) return undefined;
        if (target === location) return open(route);
        this.openStack(route, target);
        return undefined;
      })
      .catch(error => {
        console.warn(`[router] [Exception]: ${error} on ${location}`);
        return undefined;
      });
    this.lastNavigation = navigation;
    return navigation;
  }

  /** What is open already stays as it is. */
  private async prepare(route: Route) {
    const isOpen = (other: Route) => allPages(this.tree).some(page => page.route === other);
    // A link can open pages below it, too, to which people then go back.
    const stack = [...parentsOf(route, this.pages?.routes ?? []), route];
    await Promise.all(stack.map(async other => isOpen(other) || other.prepare?.()));
  }

  private async passRedirects(location: string): Promise<string> {
    let target = location;
    for (let count = 0; count <= redirectLimit; count += 1) {
      const next = await this.setup.redirect(target, await this.findRoute(target));
      if (next === undefined || next === target) return target;
      target = next;
    }
    throw new Error(`more than ${redirectLimit} redirects`);
  }

  async findRoute(location: string): Promise<Route | undefined> {
    const { firstRoute, loadPages } = this.setup;
    if (pathOf(location) === firstRoute.path) return firstRoute;
    this.pages = await loadPages();
    return this.pages.routes.find(({ path }) => path === pathOf(location));
  }

  private openStack(target: Route, location: string, extra?: unknown): OpenPage {
    const place = tabOf(target);
    const Page = pageOf(target, extra);
    const open = place === undefined ? this.tree.cover : (this.tree.tabs?.[place] ?? []);
    const below = parentsOf(target, this.pages?.routes ?? []).flatMap(route => {
      const parent = open.findLast(page => page.route === route);
      if (!parent && route.needsExtra) return [];
      return parent ?? new OpenPage(route, route.path, route.page());
    });
    const page = open.findLast(other => other.location === location) ?? new OpenPage(target, location, Page);
    page.takeExtra(extra);
    if (place !== undefined) this.Shell ??= this.pages?.shell();
    const pages = [...below, page];
    // From here back leads to the parent, wherever a page was opened from.
    for (const shown of pages) shown.returnTab = undefined;
    this.showTree(withStack(this.tree, place, pages));
    return page;
  }

  private openPage(route: Route, location: string, extra: unknown, replaced?: OpenPage): OpenPage {
    const place = tabOf(route);
    if (place !== undefined && !this.tree.tabs) return this.openStack(route, location, extra);
    const top = topPage(this.tree);
    // The second of two taps, which comes late when a slow phone is still drawing the page.
    if (!replaced && top?.location === location && compareStructural(top.extra, extra)) return top;
    const page = new OpenPage(route, location, pageOf(route, extra), extra);
    page.returnTab = replaced?.returnTab ?? this.tree.tabIndex;
    // The first page of another tab stays, or the way back would lead to an empty tab.
    const isLeft = (other: OpenPage) => other === replaced && (this.canPop() || tabOf(other.route) === place);
    this.showTree(withPage(withoutPages(this.tree, isLeft), place, page));
    return page;
  }

  private showTree(tree: PageTree<OpenPage>) {
    const left = new Set(allPages(this.tree));
    for (const page of allPages(tree)) left.delete(page);
    if (topPage(tree) !== topPage(this.tree)) OverlayRegistry.removeAtPageChange();
    this.tree = tree;
    for (const page of left) page.close();
  }
}

function pageOf(route: Route, extra: unknown) {
  if (route.needsExtra && extra === undefined) throw new Error('the page cannot be shown without its extra');
  return route.page();
}

export const router = new Router();
