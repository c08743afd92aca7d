/*
 * Joins a box of animated height with one that measures its content: the measured height comes
 * back as state and becomes the target while open, 0 while closed.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { outOfReach } from '../overlays/OverlayRegistry';
import { AnimatedHeightBox, SizeReportingBox } from './AnimatedHeightBox';

interface UnfoldingProps {
  isOpen: boolean;
  children: ReactNode;
}

/** Unfolds below a row and folds up again. What was never open is not even drawn. */
export const Unfolding = observer(function Unfolding({ isOpen, children }: UnfoldingProps) {
  const [height, setHeight] = useState(0);
  const [wasOpen, setWasOpen] = useState(isOpen);
  // Set while rendering, so React draws again at once with the children in place. It never goes
  // back to false, which keeps their state while folded.
  if (isOpen && !wasOpen) setWasOpen(true);
  return (
    <AnimatedHeightBox height={isOpen ? height : 0}>
      <SizeReportingBox onSizeChanged={size => setHeight(size.height)}>
        {wasOpen ? <View {...(!isOpen && outOfReach)}>{children}</View> : null}
      </SizeReportingBox>
    </AnimatedHeightBox>
  );
});
