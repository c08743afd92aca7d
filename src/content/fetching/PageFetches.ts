import { contentStore } from '../contentStore';
import type { SubCapabilityId } from '../SubCapabilityId';
import { NoDocumentError } from './fetchDocument';
import { fetchPage } from './fetchPage';
import { wordsMayChange } from './wordsMayChange';

interface PageFetch {
  answer: Promise<unknown>;
  status: 'asked' | 'answered' | 'shown';
}

/** What a session has asked the content server for, and whose answers it waits for no more. */
export class PageFetches {
  static readonly lifetime = 'session';

  /** Without what was lost for want of a signal: whoever needs it asks again. */
  private readonly fetches = new Map<SubCapabilityId, PageFetch>();
  /** Somebody has waited long when they were opened. Once in a session is enough. */
  private readonly overdue = new Set<SubCapabilityId>();
  /** Somebody may still have them open, with the words of then. */
  private readonly opened = new Set<SubCapabilityId>();

  /** Asks anew: the account may belong to another site than the one that was asked first. */
  fetch(page: SubCapabilityId): Promise<unknown> {
    const answer = fetchPage(page).then(result => {
      if (result.isRight() || result.value instanceof NoDocumentError) fetching.status = 'answered';
      else if (this.fetches.get(page) === fetching) this.fetches.delete(page);
    });
    const fetching: PageFetch = { answer, status: 'asked' };
    this.fetches.set(page, fetching);
    return answer;
  }

  fetchOnce(page: SubCapabilityId): Promise<unknown> {
    return this.fetches.get(page)?.answer ?? this.fetch(page);
  }

  /** Asks for what is missing of these pages. Gives the answers to wait for, undefined when there are none. */
  missingAnswers(pages: readonly SubCapabilityId[]): Promise<unknown> | undefined {
    const missing = pages.filter(page => [undefined, 'asked'].includes(this.fetches.get(page)?.status));
    for (const page of missing) void this.fetchOnce(page);
    const awaited = missing.filter(page => !this.overdue.has(page));
    return awaited.length > 0 ? Promise.all(awaited.map(page => this.fetchOnce(page))) : undefined;
  }

  /** Shows what has come for these pages. What is late must not change under somebody who agrees to it. */
  show(pages: readonly SubCapabilityId[], waitedMs: number) {
    const mayChange = wordsMayChange.isBeforeConsent();
    for (const page of pages) {
      const fetching = this.fetches.get(page);
      if (waitedMs > 1000) this.overdue.add(page);
      if (fetching?.status === 'answered' && (mayChange || !this.opened.has(page))) {
        contentStore.reloadPage(page);
        fetching.status = 'shown';
      }
      this.opened.add(page);
    }
  }
}
