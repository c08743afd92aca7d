import { screenSize } from './screenSize';

const artboard = { width: 375, height: 812 };

/** Turns a number of the 375 x 812 design into one for this screen. Call it while drawing, not at import. */
export const DesignSizeScaling = {
  scaledWidth: (value: number) => (value * screenSize.width) / artboard.width,
  scaledHeight: (value: number) => (value * screenSize.height) / artboard.height,
  /** Font sizes follow the width alone. */
  scaledText: (value: number) => DesignSizeScaling.scaledWidth(value),
  /** The corner radius of our cards, 20 in the design. */
  get scaledRadius20() {
    return Math.min(DesignSizeScaling.scaledWidth(20), DesignSizeScaling.scaledHeight(20));
  },
};
