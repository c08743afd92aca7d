import { action, makeObservable, observableShallow, reaction } from 'mobx';
import type { ReactElement } from 'react';
import { session } from '@/core/session/Session';

export interface OverlayOptions {
  /** What the system's back button does, as the close icon would. Without it people have to wait or answer. */
  onBack?(): void;
  /**
   * How long it stays when nobody closes it: until another page is shown, until log-out, or for ever, as the
   * log-out notice does.
   */
  lasts?: 'page' | 'session' | 'always';
  /** Lets touches outside its own views reach the page, as the keyboard's Done bar does. */
  passesTouches?: boolean;
  /** Whatever comes later lies below it. */
  staysOnTop?: boolean;
  /** Under which name monitoring hears of it. */
  name?: string;
  /** Told when it is gone, whatever took it down. */
  onRemoved?(): void;
}

export interface OverlayEntry extends OverlayOptions {
  readonly key: string;
  readonly element: ReactElement;
  /** For what it shows, as a page has it. */
  readonly isOnShow: { get(): boolean };
  /** Nobody waits for it any more, it only fades away: the page is in use again. */
  readonly isLeaving?: boolean;
  letGo(): void;
  /** Takes exactly this overlay down; harmless when it is gone already. */
  remove(): void;
}

/** All that lies above the pages: loaders, dialogs, sheets, lists, bubbles, the Done bar. The last one is on top. */
class OverlayRegistryStore {
  entries: readonly OverlayEntry[] = [];
  private lastKey = 0;

  constructor() {
    makeObservable<OverlayRegistryStore, 'letGo' | 'removeWhere'>(
      this,
      { entries: observableShallow, insert: action, letGo: action, removeWhere: action },
      { autoBind: true },
    );
  }

  /** Something is under way from which nobody may be led away. */
  get isBusy(): boolean {
    return this.entries.some(({ onBack, passesTouches }) => !onBack && !passesTouches);
  }

  /** Something lies above the page that would go with it. */
  get hasDialog(): boolean {
    return this.entries.some(({ lasts = 'page', passesTouches }) => lasts === 'page' && !passesTouches);
  }

  insert(element: ReactElement, options: OverlayOptions = {}): OverlayEntry {
    this.lastKey += 1;
    const key = `overlay-${this.lastKey}`;
    const entry: OverlayEntry = {
      ...options,
      key,
      element,
      isOnShow: { get: () => true },
      letGo: () => this.letGo(key),
      remove: () => this.removeWhere(other => other.key === key),
    };
    this.entries = [...this.entries, entry].sort((a, b) => Number(!!a.staysOnTop) - Number(!!b.staysOnTop));
    return entry;
  }

  removeAtPageChange() {
    this.removeWhere(({ lasts = 'page' }) => lasts === 'page');
  }

  removeAtLogOut() {
    this.removeWhere(({ lasts }) => lasts !== 'always');
  }

  /** True when an overlay took the system's back button, so that the page below must not see it. */
  handleBack(): boolean {
    const top = this.entries.findLast(entry => !entry.isLeaving && (entry.onBack || !entry.passesTouches));
    top?.onBack?.();
    return top !== undefined;
  }

  private letGo(key: string) {
    const asLeaving = { isLeaving: true, passesTouches: true };
    this.entries = this.entries.map(entry => (entry.key === key ? { ...entry, ...asLeaving } : entry));
  }

  private removeWhere(isGone: (entry: OverlayEntry) => boolean) {
    const gone = this.entries.filter(isGone);
    if (gone.length === 0) return;
    this.entries = this.entries.filter(entry => !gone.includes(entry));
    for (const { onRemoved } of gone) onRemoved?.();
  }
}

export const OverlayRegistry = new OverlayRegistryStore();

reaction(
  () => session.scope,
  () => OverlayRegistry.removeAtLogOut(),
);

/** For views that lie below something else: `inert` is the browser's word for it, phones know `aria-hidden`. */
export const outOfReach = { inert: true, 'aria-hidden': true };
