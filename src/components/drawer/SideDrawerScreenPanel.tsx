import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { outOfReach } from '../overlays/outOfReach';
import { ZoomOutMenuTransition } from './ZoomOutMenuTransition';

interface SideDrawerScreenPanelProps {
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
  const { isMenuAway, menu, color, children } = props;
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
  return (
    <View style={styles.layers}>
      {children}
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
  card: { ...StyleSheet.absoluteFill, overflow: 'hidden', transformOrigin: 'left center' },
});
