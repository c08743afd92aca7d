import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Animated, type LayoutRectangle, StyleSheet, View } from 'react-native';
import { useAnimatedNumber } from '@/design-system/motion/useAnimatedNumber';

/** Grows and shrinks to its height within 350 ms, moving what lies below. */
export const AnimatedHeightBox = observer(function AnimatedHeightBox(props: { height: number; children?: ReactNode }) {
  // Heights are beyond the native driver.
  const height = useAnimatedNumber(props.height, { duration: 350, useNativeDriver: false });
  return <Animated.View style={[styles.box, { height }]}>{props.children}</Animated.View>;
});

interface SizeReportingBoxProps {
  children: ReactNode;
  onSizeChanged(size: Pick<LayoutRectangle, 'width' | 'height'>): void;
}

/** Tells its owner how large its content turned out. An empty box is not reported: it is about to be filled. */
export const SizeReportingBox = observer(function SizeReportingBox(props: SizeReportingBoxProps) {
  const { children, onSizeChanged } = props;
  return (
    <View
      style={styles.content}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width > 0 || layout.height > 0) onSizeChanged(layout);
      }}
    >
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', overflow: 'hidden' },
  // Phones give a view within the flow no more height than its box has, which waits for this one.
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
