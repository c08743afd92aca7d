import { makeAutoObservable, observableRef } from 'mobx';
import type { SharedData } from '../models/SharedData';
import type { ApiFailure } from '../network/ApiFailure';
import { type Either, right } from '../result/Either';
import { shareRunning } from '../util/shareRunning';

/** The signed-in cardholder's shared data. It is personal: it lives in memory, for one session, and in no box. */
export class SharedDataRepository {
  static readonly lifetime = 'session';

  /** Null until the first answer. */
  sharedData: SharedData | null = null;
  private requests = 0;
  private newestAnswered = 0;
  private readonly fetchFirst = shareRunning(() => this.fetch());

  constructor() {
    makeAutoObservable(this, { sharedData: observableRef }, { autoBind: true });
  }

  /** What is known already, or the bank's answer; after a failure the former data stays. */
  async getSharedData({ forceRefresh = false } = {}): Promise<Either<ApiFailure, SharedData>> {
    if (forceRefresh) return this.fetch();
    return this.sharedData ? right(this.sharedData) : this.fetchFirst();
  }

  private async fetch(): Promise<Either<ApiFailure, SharedData>> {
    this.requests += 1;
    const request = this.requests;
    const { getSharedData } = await import('@/later');
    const answer = await getSharedData();
    answer.ifRight(sharedData => this.keep(sharedData, request));
    return answer;
  }

  /** Puts in place what the bank has changed, without asking for all of it again. */
  update(changes: Partial<SharedData>) {
    if (!this.sharedData) return;
    // Counts as the newest answer: what was asked for before does not know the change.
    this.requests += 1;
    this.keep({ ...this.sharedData, ...changes }, this.requests);
  }

  private keep(sharedData: SharedData, request: number) {
    // A slow answer must not replace that of a later request.
    if (request < this.newestAnswered) return;
    this.newestAnswered = request;
    this.sharedData = sharedData;
  }
}
