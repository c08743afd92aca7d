import { makeAutoObservable } from 'mobx';
import { onboardingSlides } from '@/content/contentLists';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';

/** Where a new cardholder is in the introduction. */
export class OnboardingAnimationsController {
  /** As they were when the page opened: new ones arrive behind it and show at the next start. */
  readonly slides = onboardingSlides.value
    .filter(({ showInLogin, showInAccountSetting }) =>
      // Nobody has to be told what they use already.
      session.isOpen && LocalStorageService.isBiometricEnabled ? showInAccountSetting : showInLogin,
    )
    .sort((a, b) => (a.priority ?? Number.POSITIVE_INFINITY) - (b.priority ?? Number.POSITIVE_INFINITY));
  currentIndex = 0;
  movingBack = false;

  constructor() {
    makeAutoObservable(this, { slides: false }, { autoBind: true });
  }

  get isLast() {
    return this.currentIndex >= this.slides.length - 1;
  }

  next() {
    if (!this.isLast) this.show(this.currentIndex + 1);
  }

  /** False on the first slide, where back leads out of the app. */
  back(): boolean {
    if (this.currentIndex === 0) return false;
    this.show(this.currentIndex - 1);
    return true;
  }

  private show(index: number) {
    this.movingBack = index < this.currentIndex;
    this.currentIndex = index;
  }
}
