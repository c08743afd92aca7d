import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { commonTexts } from '@/content/tables/commonTexts';
import { useAnimatedNumber } from '@/design-system/motion/useAnimatedNumber';
import { screenSize } from '@/design-system/scaling/screenSize';
import { colors } from '@/design-system/theme/colors';
import { TapArea } from '@/design-system/touch/TapArea';
import { easeIn, easeOut } from '../motion/curves';
import { outOfReach } from '../overlays/OverlayRegistry';

const slideMs = 350;

interface AnimatedDrawerProps {
  isOpen: boolean;
  menu: ReactNode;
  /** The current page. */
  children: ReactNode;
  /** A tap anywhere on the page while it lies aside. */
  onTapClose(): void;
  /** How far the page moves. */
  slideDistance: number;
  backLayerColor: string;
  middleLayerColor: string;
  /** Darkens the page while a menu page is open. */
  dimColor?: string;
}

/** Moves the current page aside like the top card of a pile, so that the side menu shows. */
export const AnimatedDrawer = observer(function AnimatedDrawer(props: AnimatedDrawerProps) {
  const { isOpen, menu, children, onTapClose, slideDistance, backLayerColor, middleLayerColor, dimColor } = props;
  const isAside = useIsAside(isOpen);
  const timing = { duration: slideMs, easing: isOpen ? easeOut : easeIn };
  const progress = useAnimatedNumber(isOpen ? 1 : 0, timing);
  const aside = useAnimatedNumber(isOpen ? slideDistance : 0, timing);

  /** Cards further down are smaller and move less, so that they peek out at the right. */
  const layer = (depth: number) => {
    const scale = 1 - depth * 0.05;
    const peeking = Animated.multiply(progress, depth * 0.08 * screenSize.width);
    return {
      borderRadius: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 24] }),
      transform: [
        { translateX: Animated.subtract(peeking, aside) },
        { scale: progress.interpolate({ inputRange: [0, 1], outputRange: [scale, scale - 0.2] }) },
      ],
    };
  };
  return (
    <View style={styles.pile}>
      {/* Not collapsable: see `OverlayHost`. */}
      <View
        collapsable={false}
        style={[StyleSheet.absoluteFill, { backgroundColor: backLayerColor }]}
        {...(!isOpen && outOfReach)}
      >
        {menu}
      </View>
      <Animated.View style={[styles.card, { backgroundColor: backLayerColor }, layer(2)]} />
      <Animated.View style={[styles.card, { backgroundColor: middleLayerColor }, layer(1)]} />
      <Animated.View style={[styles.card, layer(0)]}>
        <View collapsable={false} style={[styles.page, isAside && styles.untouchable]} {...(isOpen && outOfReach)}>
          {children}
        </View>
        {dimColor ? <View style={[styles.dim, { backgroundColor: dimColor }]} /> : null}
        {isOpen ? (
          <TapArea
            aria-label={commonTexts.commonDialogCloseActionAccessibility}
            testID="animatedDrawerTapClose"
            style={StyleSheet.absoluteFill}
            onPress={onTapClose}
          />
        ) : null}
      </Animated.View>
    </View>
  );
});

/** Until the page is back in its place: the second of two quick taps would meet whatever slides below the finger. */
function useIsAside(isOpen: boolean): boolean {
  const [isAside, setIsAside] = useState(isOpen);
  if (isOpen && !isAside) setIsAside(true);
  useEffect(() => {
    if (isOpen) return;
    const timer = setTimeout(() => setIsAside(false), slideMs);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isAside;
}

const styles = StyleSheet.create({
  pile: { flex: 1, overflow: 'hidden' },
  card: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.white,
    overflow: 'hidden',
    transformOrigin: 'left center',
    boxShadow: '0 0 16px rgba(19, 41, 75, 0.2)',
  },
  page: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
  dim: { ...StyleSheet.absoluteFill, mixBlendMode: 'darken', pointerEvents: 'none' },
});
