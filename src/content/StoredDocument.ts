import { createAtom, untracked } from 'mobx';
import { jsonAt } from '@/core/records/json';
import { Box } from '@/core/storage/Box';
import { BoxNames } from '@/core/storage/BoxNames';
import { shareRunning } from '@/core/util/shareRunning';
import { fetchDocument, fetchItem, type ProblemNames, reportProblem } from './fetching/fetchDocument';

interface Source<T> {
  /** Where it lies among the content that all brands share. */
  key: string;
  url: string;
  /** The member of the answer's "data" whose item is wanted. */
  member: string;
  decode(item: unknown): T;
  /** An answer without the item says that there is none any more; elsewhere the stored one stays. */
  canBeTakenBack?: boolean;
  problems: ProblemNames;
}

/** A list of the content server that is not a page: fetched, stored, and decoded at its first use. */
export class StoredDocument<T> {
  private readonly changes = createAtom('StoredDocument');
  private decoded: T | undefined;
  private requests = 0;
  private newestAnswered = 0;

  constructor(private readonly source: Source<T>) {}

  get value(): T {
    const { key, member, decode } = this.source;
    this.changes.reportObserved();
    // The box holds many other documents, whose changes do not matter here.
    this.decoded ??= untracked(() => decode(jsonAt(globalBox().get(key), 'data', member, 'item')));
    return this.decoded;
  }

  /** Whatever goes wrong, the stored copy stays. */
  readonly fetch = shareRunning(() => this.fetchAnew());

  /** The same for who cannot wait for an earlier request that hangs. */
  async fetchAnew() {
    const { key, url, member, canBeTakenBack, problems } = this.source;
    const request = (this.requests += 1);
    const answer = await (canBeTakenBack ? fetchDocument(url, [member]) : fetchItem(url, member));
    answer.fold(
      error => reportProblem(error, problems, url),
      document => {
        if (request < this.newestAnswered) return;
        this.newestAnswered = request;
        globalBox().set(key, document);
        this.decoded = undefined;
        this.changes.reportChanged();
      },
    );
  }
}

const globalBox = () => Box.open(BoxNames.contentBoxName('global'));
