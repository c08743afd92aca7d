import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

/** Grows and shrinks to its height within 350 ms, moving what lies below. */
export const AnimatedHeightBox = observer(function AnimatedHeightBox(props: { height: number; children?: ReactNode }) {
  const { height: target, children } = props;
  const [height] = useState(() => new Animated.Value(target));
  useEffect(() => {
    // Heights are beyond the native driver.
    Animated.timing(height, { toValue: target, duration: 350, useNativeDriver: false }).start();
  }, [height, target]);
  return <Animated.View style={[styles.box, { height }]}>{children}</Animated.View>;
});

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
