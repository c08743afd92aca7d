import { DesignSizeScaling } from './DesignSizeScaling';
import { screenSize } from './screenSize';

it.each([
  { screen: { width: 375, height: 812 }, width: 100, height: 100, text: 16, radius: 20 },
  { screen: { width: 414, height: 896 }, width: 110.4, height: 110.345, text: 17.664, radius: 22.069 },
  { screen: { width: 375, height: 1624 }, width: 100, height: 200, text: 16, radius: 20 },
  // An unfolded phone: the app stands in its middle, 480 wide.
  { screen: { width: 841, height: 673 }, width: 128, height: 82.882, text: 20.48, radius: 16.576 },
])('scales the design to $screen.width x $screen.height', ({ screen, width, height, text, radius }) => {
  screenSize.resize(screen);

  expect(DesignSizeScaling.scaledWidth(100)).toBeCloseTo(width, 3);
  expect(DesignSizeScaling.scaledHeight(100)).toBeCloseTo(height, 3);
  expect(DesignSizeScaling.scaledText(16)).toBeCloseTo(text, 3);
  expect(DesignSizeScaling.scaledRadius20).toBeCloseTo(radius, 3);
});
