import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useAnimatedNumber } from '@/design-system/motion/useAnimatedNumber';

/** Grows and shrinks to its height within 350 ms, moving what lies below. */
export const AnimatedHeightBox = observer(function AnimatedHeightBox(props: { height: number; children?: ReactNode }) {
  // Heights are beyond the native driver.
  const height = useAnimatedNumber(props.height, { duration: 350, useNativeDriver: false });
  return <Animated.View style={[styles.box, { height }]}>{props.children}</Animated.View>;
});

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
