import { TimeLimit, type TimeLimitActions } from '@/core/session/TimeLimit';
import { type Clocks, Stopwatch } from '@/core/util/Stopwatch';
import { shareRunning } from '@/core/util/shareRunning';

// All in seconds.
/** Tokens live for 15 minutes. */
const renewalAfter = 12 * 60;
const retryAfter = 30;
/** Nobody who has been away for longer gets new tokens. */
const activeWithin = 10 * 60;

interface SessionActions extends TimeLimitActions {
  /** Gets new tokens; false when it did not work. */
  renew(): Promise<boolean>;
}

/** Ends a session that nobody uses any more, and renews the tokens of one that is in use. */
export class SessionTimeoutManager {
  private readonly idle: TimeLimit;
  private readonly sinceRenewal: Stopwatch;
  private renewalDue = renewalAfter;

  constructor(
    private readonly actions: SessionActions,
    clocks?: Clocks,
  ) {
    this.idle = new TimeLimit(actions, clocks);
    this.sinceRenewal = new Stopwatch(clocks);
  }

  /** Wants to be called `everySecond`. */
  readonly tick = () => {
    this.idle.tick();
    if (this.sinceRenewal.seconds >= this.renewalDue && this.idle.seconds <= activeWithin) void this.renew();
  };

  /** The cardholder has touched a page. */
  readonly recordActivity = () => this.idle.restart();

  private readonly renew = shareRunning(async () => {
    try {
      this.renewalDue = (await this.actions.renew()) ? renewalAfter : retryAfter;
    } finally {
      this.sinceRenewal.restart();
    }
  });
}
