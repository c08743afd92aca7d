/** A controller says how long it lives: as long as the process, or from sign-in to log-out. */
export interface ControllerType<T> {
  new (): T;
  readonly lifetime: 'app' | 'session';
}

/** Holds controllers: makes each at its first use and forgets them all at once. */
export class Scope {
  private readonly controllers = new Map<unknown, unknown>();
  private readonly ending = new AbortController();

  /** Aborted when the scope ends: hand it to reactions, timers and requests that must end with it. */
  get signal(): AbortSignal {
    return this.ending.signal;
  }

  get<T>(type: ControllerType<T>): T {
    if (!this.controllers.has(type)) this.controllers.set(type, new type());
    return this.controllers.get(type) as T;
  }

  end() {
    this.ending.abort();
    this.controllers.clear();
  }
}
