import { action, makeObservable, observable, observableRef } from 'mobx';
import { Scope } from '../scopes/Scope';

/**
 * Everything that knows an account, from sign-in to log-out. Ending it throws the whole scope away,
 * so nothing of one cardholder can reach the next.
 */
class Session {
  scope = new Scope();
  /** Somebody has signed in during this run; a stored token alone does not open the account. */
  isOpen = false;
  /**
   * With what the identity provider has just let somebody in. Requests use it while the phone stores it and the first
   * page is drawn. The sign-in can still fail: till the account is open, pages only read.
   */
  newToken?: string = undefined;

  constructor() {
    makeObservable(this, {
      scope: observableRef,
      isOpen: observable,
      newToken: observable,
      begin: action,
      open: action,
      end: action,
    });
  }

  begin(accessToken: string) {
    this.newToken = accessToken;
  }

  open() {
    this.isOpen = true;
    this.newToken = undefined;
  }

  end() {
    const ended = this.scope;
    this.isOpen = false;
    this.newToken = undefined;
    this.scope = new Scope();
    ended.end();
  }
}

export const session = new Session();
