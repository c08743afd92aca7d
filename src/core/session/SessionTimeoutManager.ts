import { type Clocks, Stopwatch } from '../util/Stopwatch';
import { shareRunning } from '../util/shareRunning';

// All in seconds.
const timeout = 15 * 60;
const warning = 60;
/** Tokens live for 15 minutes. */
const renewalAfter = 12 * 60;
const retryAfter = 30;
/** Nobody who has been away for longer gets new tokens. */
const activeWithin = 10 * 60;

interface SessionActions {
  /** Tells the cardholder that the session ends soon. */
  warn(secondsLeft: number): void;
  /** Gets new tokens; false when it did not work. */
  renew(): Promise<boolean>;
  end(): void;
}

/**
 * Ends a session that nobody uses any more, and renews the tokens of one that is in use. `tick` wants to be called
 * every second and when the app comes to the front: timers sleep with the phone.
 */
export class SessionTimeoutManager {
  private readonly idle: Stopwatch;
  private readonly sinceRenewal: Stopwatch;
  private renewalDue = renewalAfter;
  private isWarned = false;

  constructor(
    private readonly actions: SessionActions,
    clocks?: Clocks,
  ) {
    this.idle = new Stopwatch(clocks);
    this.sinceRenewal = new Stopwatch(clocks);
  }

  tick() {
    if (this.endIfDue()) return;
    const secondsLeft = timeout - this.idle.seconds;
    if (secondsLeft <= warning && !this.isWarned) {
      this.isWarned = true;
      this.actions.warn(secondsLeft);
    }
    if (this.sinceRenewal.seconds >= this.renewalDue && this.idle.seconds <= activeWithin) void this.renew();
  }

  /** The cardholder has touched a page. That can be the first thing to happen after hours in the background. */
  recordActivity() {
    if (this.endIfDue()) return;
    this.idle.restart();
    this.isWarned = false;
  }

  private endIfDue() {
    const isDue = this.idle.seconds >= timeout;
    if (isDue) this.actions.end();
    return isDue;
  }

  private readonly renew = shareRunning(async () => {
    try {
      this.renewalDue = (await this.actions.renew()) ? renewalAfter : retryAfter;
    } finally {
      this.sinceRenewal.restart();
    }
  });
}
