import { type Clocks, Stopwatch } from '../util/Stopwatch';

// In seconds.
const timeout = 15 * 60;
const warning = 60;

export interface TimeLimitActions {
  /** Tells the cardholder how much time is left. */
  warn(secondsLeft: number): void;
  end(): void;
}

/**
 * Ends what was left open, be that an account or a page on which somebody types who they are. `tick` wants to be called
 * `everySecond`.
 */
export class TimeLimit {
  private readonly sinceStart: Stopwatch;
  private state: 'running' | 'warned' | 'over' = 'running';

  constructor(
    private readonly actions: TimeLimitActions,
    clocks?: Clocks,
  ) {
    this.sinceStart = new Stopwatch(clocks);
  }

  /** Since the time was last given. */
  get seconds() {
    return this.sinceStart.seconds;
  }

  readonly tick = () => {
    if (this.endIfDue()) return;
    const secondsLeft = timeout - this.seconds;
    if (this.state === 'warned' || secondsLeft > warning) return;
    this.state = 'warned';
    this.actions.warn(secondsLeft);
  };

  /** Gives all of the time again. That can be the first thing to happen after hours in the background: then it is over. */
  readonly restart = () => {
    if (this.endIfDue()) return;
    this.state = 'running';
    this.sinceStart.restart();
  };

  private endIfDue(): boolean {
    if (this.state !== 'over' && this.seconds >= timeout) {
      this.state = 'over';
      this.actions.end();
    }
    return this.state === 'over';
  }
}
