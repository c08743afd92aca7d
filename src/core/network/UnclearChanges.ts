import { makeAutoObservable, observableRef, when } from 'mobx';
import { session } from '../session/Session';
import { wait } from '../util/wait';
import type { Fetched } from './Fetched';

/** What must not happen twice because nobody knew whether the first one went through. */
export type OnceOnly = 'payment' | 'redemption' | 'transfer' | 'moreCredit' | 'newCard' | 'newBuyer';

interface UnclearChange {
  kind?: OnceOnly;
}

/** The bank may book late, but people who wait look within the first minute. */
const pausesInSeconds = [3, 7, 15, 30, 60, 120];

/** Changes of which nobody knows whether the bank has taken them, for the `Fetched` that will show them. */
export class UnclearChanges<T> {
  /** Those that may still show. */
  private awaited: readonly UnclearChange[] = [];
  /** Those after which nobody has yet chosen to send another. That they have shown, or never will, changes nothing. */
  private unsettled: readonly UnclearChange[] = [];
  /** There was one, however it ended. */
  hadAny = false;

  constructor(private readonly shown: Fetched<T>) {
    makeAutoObservable<this, 'shown' | 'awaited' | 'unsettled'>(this, {
      shown: false,
      awaited: observableRef,
      unsettled: observableRef,
    });
  }

  get areAwaited(): boolean {
    return this.awaited.length > 0;
  }

  /** Another one of this kind may be one too many. */
  isUnsettled(kind: OnceOnly): boolean {
    return this.unsettled.some(change => change.kind === kind);
  }

  /** The cardholder wants another one, whatever has become of the first. */
  settle(kind: OnceOnly) {
    this.unsettled = this.unsettled.filter(change => change.kind !== kind);
  }

  /**
   * Asks now and then until the change shows, together with the others that will show it, and for those until they have
   * answered. After some minutes, or when the session ends, it gives up.
   */
  async lookFor(isThere: (value: T) => boolean | undefined, others: readonly Fetched<unknown>[] = [], kind?: OnceOnly) {
    const { shown } = this;
    const { signal } = session.scope;
    // What is known from before may be wrong by now.
    if (shown.failure && !shown.isKeptInDoubt) shown.drop();
    const change = this.begin(kind);
    const isShown = () => shown.value !== undefined && isThere(shown.value) === true;
    // For good: people may change or delete what they have found.
    when(isShown, () => this.stopAwaiting(change), { signal });
    let missing = others;
    for (const seconds of pausesInSeconds) {
      await wait(seconds * 1000, signal);
      if (signal.aborted) break;
      // Some page may have asked meanwhile. The others come last, or they might be from before the change.
      if (this.awaited.includes(change)) await shown.load();
      await Promise.all(missing.map(({ load }) => load()));
      if (this.awaited.includes(change)) continue;
      missing = missing.filter(({ failure }) => failure);
      if (missing.length === 0) break;
    }
    this.stopAwaiting(change);
  }

  /** For a change that was unclear when an earlier session ended. Nobody could recognize it here, so time ends the doubt. */
  async stayInDoubt(kind: OnceOnly, durationMs: number) {
    const change = this.begin(kind);
    await wait(durationMs, session.scope.signal);
    this.stopAwaiting(change);
    this.forget(change);
  }

  private begin(kind?: OnceOnly): UnclearChange {
    const change = { kind };
    this.hadAny = true;
    this.awaited = [...this.awaited, change];
    if (kind) this.unsettled = [...this.unsettled, change];
    return change;
  }

  private stopAwaiting(change: UnclearChange) {
    this.awaited = this.awaited.filter(other => other !== change);
  }

  private forget(change: UnclearChange) {
    this.unsettled = this.unsettled.filter(other => other !== change);
  }
}
