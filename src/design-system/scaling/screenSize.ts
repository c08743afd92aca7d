import { makeAutoObservable } from 'mobx';
import { Dimensions } from 'react-native';

/** On tablets, unfolded phones and computers the app keeps the shape of a phone, in the middle of the window. */
const widestScreen = 480;

/** The size of the app on the screen. Views that read it follow a change by themselves. */
class ScreenSize {
  private window = Dimensions.get('window');

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
    Dimensions.addEventListener('change', ({ window }) => this.resize(window));
  }

  get width() {
    return Math.min(this.window.width, widestScreen);
  }

  get height() {
    return this.window.height;
  }

  /** Where the app begins in the window: subtract it from what `measureInWindow` says. */
  get left() {
    return (this.window.width - this.width) / 2;
  }

  resize(window: { width: number; height: number }) {
    this.window = { ...this.window, ...window };
  }
}

export const screenSize = new ScreenSize();
