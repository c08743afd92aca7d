import { contentStore } from '../contentStore';
import type { SubCapabilityId } from '../SubCapabilityId';
import { fetchPage } from './fetchPage';

/** What a session has asked the content server for, and whose answers it waits for no more. */
export class PageFetches {
  static readonly lifetime = 'session';

  private readonly fetches = new Map<SubCapabilityId, Promise<unknown>>();
  private readonly answered = new Set<SubCapabilityId>();
  private readonly shown = new Set<SubCapabilityId>();

  /** Asks anew: the account may belong to another site than the one that was asked first. */
  fetch(page: SubCapabilityId): Promise<unknown> {
    this.answered.delete(page);
    const fetching = fetchPage(page).then(() => {
      if (this.fetches.get(page) === fetching) this.answered.add(page);
    });
    this.fetches.set(page, fetching);
    return fetching;
  }

  fetchOnce(page: SubCapabilityId): Promise<unknown> {
    return this.fetches.get(page) ?? this.fetch(page);
  }

  /** The answers that are still missing for these pages; undefined when there are none. */
  missingAnswers(pages: readonly SubCapabilityId[]): Promise<unknown> | undefined {
    const missing = pages.filter(page => !this.answered.has(page) && !this.shown.has(page));
    if (missing.length === 0) return undefined;
    return Promise.all(missing.map(page => this.fetchOnce(page)));
  }

  /** Shows what has come for these pages, once: what is late must not change under somebody who agrees to it. */
  show(pages: readonly SubCapabilityId[]) {
    for (const page of pages) {
      if (!this.shown.has(page)) contentStore.reloadPage(page);
      this.shown.add(page);
    }
  }
}
