import { Animated, Easing } from 'react-native';
import { glide } from '@/design-system/motion/glide';
import { easeIn } from '../motion/curves';

const durationMs = 1050;

interface Track {
  from: number;
  to: number;
  beginsAtMs: number;
  endsAtMs: number;
}

/** How a menu makes room for the page that opens over it: its rows fade, then the card shrinks and slides off. */
export class ZoomOutMenuTransition {
  private readonly progress = new Animated.Value(0);

  /** These are for the rows, which rise a little while they fade. */
  readonly opacity = this.track({ from: 1, to: 0, beginsAtMs: 0, endsAtMs: 550 });
  readonly translateY = this.track({ from: 0, to: -20, beginsAtMs: 0, endsAtMs: 550 });
  /** These are for the card, which shrinks towards the middle of its left edge. */
  readonly radius = this.track({ from: 0, to: 40, beginsAtMs: 550, endsAtMs: 650 });
  readonly scale = this.track({ from: 1, to: 0.7, beginsAtMs: 600, endsAtMs: 850 });
  readonly translateX = this.track({ from: 0, to: -500, beginsAtMs: 600, endsAtMs: 1050 });

  constructor(isAwayAlready = false) {
    if (isAwayAlready) this.progress.setValue(1);
  }

  zoomOut = () => this.run(1);

  zoomIn = () => this.run(0);

  /** The promise says whether it came to its end; turning round half way stops it. */
  private run(toValue: number): Promise<boolean> {
    const timing = { toValue, duration: durationMs, easing: Easing.linear };
    return new Promise(resolve => glide(this.progress, timing).start(({ finished }) => resolve(finished)));
  }

  private track({ from, to, beginsAtMs, endsAtMs }: Track) {
    // Phones interpolate in straight lines only: ten of them make the curve.
    const steps = Array.from({ length: 11 }, (_, step) => step / 10);
    return this.progress.interpolate({
      inputRange: steps.map(step => (beginsAtMs + step * (endsAtMs - beginsAtMs)) / durationMs),
      outputRange: steps.map(step => from + easeIn(step) * (to - from)),
      extrapolate: 'clamp',
    });
  }
}
