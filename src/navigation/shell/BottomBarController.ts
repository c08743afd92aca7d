import { makeAutoObservable } from 'mobx';

/** What the pages of the four tabs tell each other about the ways between them. */
export class BottomBarController {
  static readonly lifetime = 'session';

  /** The payment menu of the home is open. */
  menuOpen = false;
  /** The page on show was opened from a help topic and leads back there. */
  openedFromHelp = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  markMenuOpen() {
    this.menuOpen = true;
  }

  markMenuClosed() {
    this.menuOpen = false;
  }

  setOpenedFromHelp(isOpenedFromHelp: boolean) {
    this.openedFromHelp = isOpenedFromHelp;
  }
}
