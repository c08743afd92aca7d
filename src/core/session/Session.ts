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

  constructor() {
    makeObservable(this, { scope: observableRef, isOpen: observable, open: action, end: action });
  }

  open() {
    this.isOpen = true;
  }

  end() {
    const ended = this.scope;
    this.isOpen = false;
    this.scope = new Scope();
    ended.end();
  }
}

export const session = new Session();
