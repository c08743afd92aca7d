import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { outOfReach } from '../overlays/OverlayRegistry';
import { ZoomOutMenuTransition } from './ZoomOutMenuTransition';

interface SideDrawerScreenPanelProps {
  /** The drawer shows it. */
  isOpen: boolean;
  /** A page has opened over the menu. */
  isMenuAway: boolean;
  /** Draws the menu; its rows take their opacity and place from the transition. */
  menu(transition: ZoomOutMenuTransition): ReactNode;
  color: string;
  /** The page, or the menu itself while that is at rest. */
  children: ReactNode;
}

/** The layer behind the page that the drawer moved aside: the menu, which slides off when a page opens over it. */
export const SideDrawerScreenPanel = observer(function SideDrawerScreenPanel(props: SideDrawerScreenPanelProps) {
  const { isOpen, isMenuAway, menu, color, children } = props;
  const [transition] = useState(() => new ZoomOutMenuTransition(isMenuAway));
  const [isAtRest, setIsAtRest] = useState(!isMenuAway);
  useEffect(() => {
    if (isMenuAway) {
      setIsAtRest(false);
      void transition.zoomOut();
    } else {
      void transition.zoomIn().then(isDone => isDone && setIsAtRest(true));
    }
  }, [isMenuAway, transition]);
  const { radius, translateX, scale } = transition;
  // The menu at rest would show for a moment before the one that slides back covers it.
  const isReturning = isOpen && !isMenuAway && !isAtRest;
  return (
    <View style={[styles.layers, { backgroundColor: color }]}>
      <View collapsable={false} style={[styles.filling, isReturning && styles.unseen]}>
        {children}
      </View>
      {isAtRest ? null : (
        <Animated.View
          style={[
            styles.card,
            { backgroundColor: color, borderRadius: radius, transform: [{ translateX }, { scale }] },
          ]}
          {...outOfReach}
        >
          {menu(transition)}
        </Animated.View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  layers: { flex: 1, overflow: 'hidden' },
  filling: { flex: 1 },
  unseen: { opacity: 0 },
  card: { ...StyleSheet.absoluteFill, overflow: 'hidden', transformOrigin: 'left center' },
});
