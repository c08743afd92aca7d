import { shareRunning } from '../util/shareRunning';
import { type Clocks, Stopwatch } from './Stopwatch';

const minuteMs = 60_000;
const timeoutMs = 15 * minuteMs;
const warningMs = minuteMs;
/** Tokens live for 15 minutes. */
const renewalAfterMs = 12 * minuteMs;
const retryAfterMs = minuteMs / 2;
/** Nobody who has been away for longer gets new tokens. */
const activeWithinMs = 10 * minuteMs;

export interface SessionActions {
  /** Tells the cardholder that the session ends soon. */
  warn(leftMs: number): void;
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
  private renewalDueMs = renewalAfterMs;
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
    const idleMs = this.idle.elapsedMs;
    const leftMs = timeoutMs - idleMs;
    if (leftMs <= warningMs && !this.isWarned) {
      this.isWarned = true;
      this.actions.warn(leftMs);
    }
    if (this.sinceRenewal.elapsedMs >= this.renewalDueMs && idleMs <= activeWithinMs) void this.renew();
  }

  /** The cardholder has touched a page. That can be the first thing to happen after hours in the background. */
  recordActivity() {
    if (this.endIfDue()) return;
    this.idle.restart();
    this.isWarned = false;
  }

  private endIfDue() {
    const isDue = this.idle.elapsedMs >= timeoutMs;
    if (isDue) this.actions.end();
    return isDue;
  }

  private readonly renew = shareRunning(async () => {
    try {
      this.renewalDueMs = (await this.actions.renew()) ? renewalAfterMs : retryAfterMs;
    } finally {
      this.sinceRenewal.restart();
    }
  });
}
