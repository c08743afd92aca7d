export interface Clocks {
  /** Nobody can set it, but on some phones it stands still while they sleep. */
  steadyMs(): number;
  /** Goes on in a sleeping phone, but can be set. */
  wallMs(): number;
}

const phoneClocks: Clocks = { steadyMs: () => performance.now(), wallMs: () => Date.now() };

/** Measures by two clocks and believes the one that says more, so that neither sleep nor a set clock stops it. */
export class Stopwatch {
  private steadyStartMs = 0;
  private wallStartMs = 0;

  constructor(private readonly clocks = phoneClocks) {
    this.restart();
  }

  restart() {
    this.steadyStartMs = this.clocks.steadyMs();
    this.wallStartMs = this.clocks.wallMs();
  }

  /** Whole seconds. */
  get seconds() {
    const elapsedMs = Math.max(this.clocks.steadyMs() - this.steadyStartMs, this.clocks.wallMs() - this.wallStartMs);
    return Math.trunc(elapsedMs / 1000);
  }
}
