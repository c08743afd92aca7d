import { action, makeObservable, observableShallow } from 'mobx';
import type { ReactElement } from 'react';

export interface OverlayOptions {
  /**
   * What the system's back button does: close the overlay (as its close icon would, with an action of its own),
   * or nothing, for what has to be waited for.
   */
  onBack?: 'close' | 'ignore' | (() => void);
  /** The page it belongs to; the overlay closes with it. Without one it outlives page changes. */
  owner?: string;
  /** Stays when everything is cleared at log-out: the log-out notice itself. */
  staysAtLogOut?: boolean;
  /** Lets touches outside its own views reach the page, as the keyboard's Done bar does. */
  passesTouches?: boolean;
}

export interface OverlayEntry extends OverlayOptions {
  readonly key: string;
  readonly element: ReactElement;
  /** Takes exactly this overlay down; harmless when it is gone already. */
  remove(): void;
}

/** All that lies above the pages: loaders, dialogs, sheets, lists, bubbles, the Done bar. The last one is on top. */
class OverlayRegistryStore {
  entries: readonly OverlayEntry[] = [];
  private lastKey = 0;

  constructor() {
    makeObservable(this, { entries: observableShallow, insert: action, remove: action, removeWhere: action });
  }

  insert(element: ReactElement, options: OverlayOptions = {}): OverlayEntry {
    this.lastKey += 1;
    const key = `overlay-${this.lastKey}`;
    const entry: OverlayEntry = { ...options, key, element, remove: () => this.remove(key) };
    this.entries = [...this.entries, entry];
    return entry;
  }

  remove(key: string) {
    this.removeWhere(entry => entry.key === key);
  }

  removeWhere(isGone: (entry: OverlayEntry) => boolean) {
    if (this.entries.some(isGone)) this.entries = this.entries.filter(entry => !isGone(entry));
  }

  removeAllAtLogOut() {
    this.removeWhere(entry => !entry.staysAtLogOut);
  }

  /** True when an overlay took the system's back button, so that the page below must not see it. */
  handleBack(): boolean {
    const top = this.entries.findLast(entry => !entry.passesTouches);
    if (!top) return false;
    if (typeof top.onBack === 'function') top.onBack();
    else if (top.onBack !== 'ignore') top.remove();
    return true;
  }
}

export const OverlayRegistry = new OverlayRegistryStore();
