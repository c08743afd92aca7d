import { session } from '@/core/session/Session';
import { SessionService } from '@/core/session/SessionService';
import { everySecond } from '@/core/util/everySecond';
import { signOut } from '@/navigation/signOut';
import { showSessionTimeoutDialog } from '../components/showSessionTimeoutDialog';
import { SessionTimeoutManager } from './SessionTimeoutManager';

/** Closes an account that was left open, whatever page is on show. */
export class SessionWatch {
  static readonly lifetime = 'session';

  private readonly manager = new SessionTimeoutManager({
    warn: secondsLeft => void this.warn(secondsLeft),
    renew: async () => {
      const outcome = await SessionService.extendSession();
      if (outcome === 'refused') void signOut();
      return outcome === 'extended';
    },
    end: () => void signOut(),
  });

  constructor() {
    session.scope.signal.addEventListener('abort', everySecond(this.manager.tick));
  }

  /** Somebody has touched a page. */
  readonly recordActivity = this.manager.recordActivity;

  private async warn(secondsLeft: number) {
    const choice = await showSessionTimeoutDialog(secondsLeft);
    if (choice === 'stay') this.recordActivity();
    if (choice === 'logOut') await signOut();
  }
}
