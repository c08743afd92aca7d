import { type Clocks, Stopwatch } from '@/core/util/Stopwatch';

// In seconds.
const timeout = 15 * 60;
const warning = 60;

interface TimeoutActions {
  /** Tells how much time is left, and settles when the cardholder wants to go on. */
  warn(secondsLeft: number): Promise<unknown>;
  end(): void;
}

/**
 * Limits how long a page stays open on which somebody types who they are. `tick` wants to be called every second and when
 * the app comes to the front: timers sleep with the phone.
 */
export class PreLoginTimeoutTimer {
  private readonly sinceStart: Stopwatch;
  private state: 'running' | 'warned' | 'over' = 'running';

  constructor(
    private readonly actions: TimeoutActions,
    clocks?: Clocks,
  ) {
    this.sinceStart = new Stopwatch(clocks);
  }

  tick() {
    const secondsLeft = timeout - this.sinceStart.seconds;
    if (this.state === 'over' || secondsLeft > warning) return;
    if (secondsLeft <= 0) {
      this.state = 'over';
      this.actions.end();
    } else if (this.state === 'running') {
      this.state = 'warned';
      void this.actions.warn(secondsLeft).then(this.restart);
    }
  }

  private readonly restart = () => {
    if (this.state === 'over') return;
    this.state = 'running';
    this.sinceStart.restart();
  };
}
