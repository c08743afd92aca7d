import { action, actionBound, computed, makeObservable, observableRef, when } from 'mobx';
import { type Either, right } from '../result/Either';
import { session } from '../session/Session';
import { wait } from '../util/wait';
import type { ApiFailure } from './ApiFailure';

/** What must not happen twice because nobody knew whether the first one went through. */
export type OnceOnly = 'payment' | 'redemption' | 'transfer' | 'moreCredit' | 'newCard' | 'newBuyer';

/** A change that the bank may have taken. */
interface AwaitedChange {
  kind?: OnceOnly;
}

/** The bank may book late, but people who wait look within the first minute. */
const pausesInSeconds = [3, 7, 15, 30, 60, 120];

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
  /** For records of many things: one is in doubt, and the others stay known when the bank cannot be asked. */
  protected readonly isKeptInDoubt: boolean = false;
  private running?: Promise<Either<ApiFailure, T>> = undefined;
  private awaited: readonly AwaitedChange[] = [];
  /** There was such a change, however it ended. */
  wasInDoubt = false;
  /** Those that were found when nobody waited for them any more. */
  private readonly foundLate = new Set<OnceOnly>();
  private requests = 0;
  private newestAnswered = 0;

  constructor(private readonly ask: () => Promise<Either<ApiFailure, T>>) {
    makeObservable<this, 'running' | 'awaited' | 'begin' | 'take' | 'setAwaited'>(this, {
      value: observableRef,
      failure: observableRef,
      running: observableRef,
      awaited: observableRef,
      status: computed,
      isInDoubt: computed,
      show: actionBound,
      drop: actionBound,
      begin: action,
      take: action,
      setAwaited: action,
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
    return this.awaited.length > 0;
  }

  /** The same, for changes of one kind. */
  isInDoubtAbout(kind: OnceOnly): boolean {
    return this.awaited.some(change => change.kind === kind);
  }

  /** True once after such a change has shown: until then nobody has told the cardholder that the bank has it. */
  tellFoundLate(kind: OnceOnly): boolean {
    return this.foundLate.delete(kind);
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

  /**
   * For a change of which nobody knows whether the bank has taken it: asks now and then until it shows, together with
   * the others that will show it, and for those until they have answered. After some minutes, or when the session ends,
   * it gives up.
   */
  async lookFor(isThere: (value: T) => boolean | undefined, others: readonly Fetched<unknown>[] = [], kind?: OnceOnly) {
    const { signal } = session.scope;
    // What is known from before may be wrong by now.
    if (this.failure && !this.isKeptInDoubt) this.drop();
    this.wasInDoubt = true;
    const change = this.startAwaiting(kind);
    const isShown = () => this.value !== undefined && isThere(this.value) === true;
    // For good: people may change or delete what they have found.
    const take = () => {
      this.stopAwaiting(change);
      if (kind) this.foundLate.add(kind);
    };
    when(isShown, take, { signal });
    let missing = others;
    for (const seconds of pausesInSeconds) {
      await wait(seconds * 1000, signal);
      if (signal.aborted) break;
      // Some page may have asked meanwhile. The others come last, or they might be from before the change.
      if (this.awaited.includes(change)) await this.load();
      await Promise.all(missing.map(({ load }) => load()));
      if (this.awaited.includes(change)) continue;
      missing = missing.filter(({ failure }) => failure);
      if (missing.length === 0) break;
    }
    this.stopAwaiting(change);
  }

  /** For a change that was unclear when an earlier session ended. Nobody could recognize it here, so time ends the doubt. */
  async stayInDoubt(kind: OnceOnly, durationMs: number) {
    const change = this.startAwaiting(kind);
    await wait(durationMs, session.scope.signal);
    this.stopAwaiting(change);
  }

  private startAwaiting(kind?: OnceOnly): AwaitedChange {
    const change = { kind };
    this.setAwaited([...this.awaited, change]);
    return change;
  }

  private stopAwaiting(change: AwaitedChange) {
    this.setAwaited(this.awaited.filter(other => other !== change));
  }

  private setAwaited(awaited: readonly AwaitedChange[]) {
    this.awaited = awaited;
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
