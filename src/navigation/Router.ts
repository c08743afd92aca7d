import { action, computed, makeObservable, observableRef } from 'mobx';
import type { ComponentType } from 'react';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { session } from '@/core/session/Session';
import { type BackHandler, OpenPage } from './OpenPage';
import { allPages, canPop, type PageTree, topPage, withoutPages, withPage, withStack } from './PageTree';
import { parentsOf, pathOf, type Route, tabOf, tabPaths } from './Route';

export interface RouterSetup {
  routes: readonly Route[];
  redirect: Redirect;
  /** Loads the frame around the tabs when the first of them is opened. */
  loadShell(): Promise<ComponentType>;
}

/** Says where a navigation must lead instead; nothing lets it through. */
export type Redirect = (location: string, route?: Route) => Promise<string | undefined>;

const redirectLimit = 5;
const doubleTapMs = 500;

/**
 * The ways through the app. Every navigation passes the redirects first, and they run one after the other.
 * One that fails leaves the page as it is.
 */
export class Router {
  tree: PageTree<OpenPage> = { cover: [], tabIndex: 0 };
  Shell?: ComponentType;
  private onBack?: BackHandler;
  private setup!: RouterSetup;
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

  /**
   * Shows a page with its parents below it. In a tab they replace that tab's pages and the other tabs keep theirs;
   * outside the tabs they replace everything. Pages that are already there stay alive.
   */
  async go(location: string, extra?: unknown): Promise<void> {
    await this.navigate(location, route => this.prepareStack(route, location, extra));
  }

  /** Opens one page on top; the promise has the value it is popped with, undefined when it went in another way. */
  async push<T>(location: string, extra?: unknown): Promise<T | undefined> {
    const page = await this.navigate(location, route => this.preparePage(route, location, extra));
    return page?.closed as Promise<T | undefined>;
  }

  /** The same in place of the page on show. */
  async replace<T>(location: string, extra?: unknown): Promise<T | undefined> {
    const page = await this.navigate(location, route => this.preparePage(route, location, extra, topPage(this.tree)));
    return page?.closed as Promise<T | undefined>;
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

  /** The system's back button; false when there is nothing to go back to and the app is to be left. */
  handleBack(): boolean {
    const steps = [topPage(this.tree)?.onBack, () => this.pop(), this.onBack];
    return steps.some(step => step && step() !== false);
  }

  /** What the shell does with the system's back where nothing is left to pop. */
  takeBack(onBack?: BackHandler) {
    this.onBack = onBack;
  }

  /** Shows a tab with the pages that were left open there. */
  async selectTab(index: number): Promise<void> {
    const location = this.tree.tabs?.[index]?.at(-1)?.location ?? tabPaths[index];
    await this.navigate(location, async route => {
      const pages = this.tree.tabs?.[index] ?? [];
      if (pages.length === 0) return this.prepareStack(route, location);
      return () => this.showTree(withStack(this.tree, index, pages));
    });
  }

  /** Forgets all pages at once, without waiting for navigations that are on their way. */
  closeAll() {
    this.lastNavigation = Promise.resolve();
    this.showTree({ cover: [], tabIndex: 0 });
  }

  /** Puts a dialog or sheet over everything; the promise has the value it is closed with. */
  readonly show = OverlayRegistry.show;

  /** Follows pages that the system closed by itself, as the swipe back does. */
  keepPages(stays: (page: OpenPage) => boolean) {
    if (!allPages(this.tree).every(stays)) this.showTree(withoutPages(this.tree, page => !stays(page)));
  }

  private navigate<T>(location: string, prepare: (route: Route) => Promise<() => T>): Promise<T | undefined> {
    const { scope } = session;
    const navigation = this.lastNavigation
      .then(async () => {
        const target = await this.passRedirects(location);
        const route = this.routeOf(target);
        const isRedirected = target !== location;
        const show = await (isRedirected ? this.prepareStack(route, target) : prepare(route));
        // Nobody is led back into an account that was closed meanwhile.
        const shown = scope === session.scope ? show() : undefined;
        return isRedirected ? undefined : (shown as T);
      })
      .catch(error => {
        console.warn(`[router] [Exception]: ${error} on ${location}`);
        return undefined;
      });
    this.lastNavigation = navigation;
    return navigation;
  }

  private async passRedirects(location: string): Promise<string> {
    let target = location;
    for (let count = 0; count <= redirectLimit; count += 1) {
      const next = await this.setup.redirect(target, this.findRoute(target));
      if (next === undefined || next === target) return target;
      target = next;
    }
    throw new Error(`more than ${redirectLimit} redirects`);
  }

  private findRoute(location: string): Route | undefined {
    return this.setup.routes.find(({ path }) => path === pathOf(location));
  }

  private routeOf(location: string): Route {
    const route = this.findRoute(location);
    if (!route) throw new Error('no such page');
    return route;
  }

  /** Loads what is to be shown; the result shows it. */
  private async prepareStack(target: Route, location: string, extra?: unknown) {
    const place = tabOf(target);
    const parents = parentsOf(target, this.setup.routes);
    const Page = await loadPage(target, extra);
    const ParentPages = await Promise.all(parents.map(async route => route.load?.()));
    if (place !== undefined) this.Shell ??= await this.setup.loadShell();

    return () => {
      const open = place === undefined ? this.tree.cover : (this.tree.tabs?.[place] ?? []);
      const below = parents.flatMap((route, index) => {
        const parent = open.findLast(page => page.route === route);
        if (!parent && route.needsExtra) return [];
        return parent ?? new OpenPage(route, route.path, ParentPages[index]);
      });
      const page = open.findLast(other => other.location === location) ?? new OpenPage(target, location, Page);
      page.takeExtra(extra);
      this.showTree(withStack(this.tree, place, [...below, page]));
      return page;
    };
  }

  private async preparePage(route: Route, location: string, extra: unknown, replaced?: OpenPage) {
    const place = tabOf(route);
    if (place !== undefined && !this.tree.tabs) return this.prepareStack(route, location, extra);
    const top = topPage(this.tree);
    // A second tap while the page is sliding in.
    if (!replaced && top?.location === location && Date.now() - top.openedAtMs < doubleTapMs) return () => top;
    const Page = await loadPage(route, extra);
    return () => {
      const page = new OpenPage(route, location, Page, extra);
      page.returnTab = replaced?.returnTab ?? this.tree.tabIndex;
      // The first page of another tab stays, or the way back would lead to an empty tab.
      const isLeft = (other: OpenPage) => other === replaced && (this.canPop() || tabOf(other.route) === place);
      this.showTree(withPage(withoutPages(this.tree, isLeft), place, page));
      return page;
    };
  }

  private showTree(tree: PageTree<OpenPage>) {
    const left = new Set(allPages(this.tree));
    for (const page of allPages(tree)) left.delete(page);
    if (topPage(tree) !== topPage(this.tree)) OverlayRegistry.removeAtPageChange();
    this.tree = tree;
    for (const page of left) page.close();
  }
}

function loadPage(route: Route, extra: unknown) {
  if (route.needsExtra && extra === undefined) throw new Error('the page cannot be shown without its extra');
  return route.load?.();
}

export const router = new Router();
