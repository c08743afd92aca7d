import { action, actionBound, computed, makeObservable, observableRef } from 'mobx';
import { type Either, right } from '../result/Either';
import type { ApiFailure } from './ApiFailure';
import { UnclearChanges } from './UnclearChanges';

/**
 * Something of the bank's that the app shows: the last good answer, and how the asking goes.
 *
 *     readonly earlier = new Fetched(getTravelNotices);
 *
 * Of several requests the latest counts, whichever answer comes first. One that many pages share is a class of its own
 * with a lifetime, as `AccountSummaryCache` is.
 */
export class Fetched<T> {
  /** Undefined until the first good answer; a later failure leaves it as it is. */
  value?: T = undefined;
  /** Why the latest request has failed. */
  failure?: ApiFailure = undefined;
  readonly unclear = new UnclearChanges<T>(this);
  /** For records of many things: one is in doubt, and the others stay known when the bank cannot be asked. */
  readonly isKeptInDoubt: boolean = false;
  private running?: Promise<Either<ApiFailure, T>> = undefined;
  private requests = 0;
  private newestAnswered = 0;

  constructor(private readonly ask: () => Promise<Either<ApiFailure, T>>) {
    makeObservable<this, 'running' | 'begin' | 'take'>(this, {
      value: observableRef,
      failure: observableRef,
      running: observableRef,
      status: computed,
      show: actionBound,
      drop: actionBound,
      begin: action,
      take: action,
    });
  }

  /** "new" asks to be loaded: nobody has asked yet, or what was known counts no more. */
  get status(): 'new' | 'loading' | 'failed' | 'ready' {
    if (this.value !== undefined) return 'ready';
    if (this.running) return 'loading';
    return this.failure ? 'failed' : 'new';
  }

  /** The bank may have taken a change that does not show here yet: nobody can say "none" or "not yet". */
  get isInDoubt(): boolean {
    return this.unclear.areAwaited;
  }

  /** What is known already, or the bank's answer. */
  readonly get = async (): Promise<Either<ApiFailure, T>> =>
    this.value === undefined ? (this.running ?? this.load()) : right(this.value);

  /** Asks the bank anew. */
  readonly load = (): Promise<Either<ApiFailure, T>> => {
    const request = (this.requests += 1);
    const running = this.ask().then(answer => {
      this.take(answer, request);
      return answer;
    });
    this.begin(running);
    return running;
  };

  /** For pages that show at once what may be old: asks anew, unless the bank is already being asked. */
  readonly refresh = (): Promise<Either<ApiFailure, T>> => this.running ?? this.load();

  /** Puts in place what the bank has just changed. Answers to earlier requests do not know it, and count no more. */
  show(value: T) {
    this.drop();
    this.value = value;
  }

  /** For what may have changed: the next who wants to know asks the bank. */
  drop() {
    this.requests += 1;
    this.newestAnswered = this.requests;
    this.value = undefined;
    this.failure = undefined;
    this.running = undefined;
  }

  private begin(running: Promise<Either<ApiFailure, T>>) {
    this.running = running;
    this.failure = undefined;
  }

  private take(answer: Either<ApiFailure, T>, request: number) {
    const isLatest = request === this.requests;
    if (isLatest) this.running = undefined;
    if (answer.isRight()) {
      if (request < this.newestAnswered) return;
      this.newestAnswered = request;
      this.value = answer.value;
    } else if (isLatest) {
      this.failure = answer.value;
    }
  }
}
