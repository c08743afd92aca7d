import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { EntryContext } from './EntryAnimation';

interface EntryBlockProps {
  children: ReactNode;
  /** Stays in its place and only fades in. */
  fadeOnly?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A part of a page that comes in with the whole page. Page frames already wrap each of their children in one. */
export const EntryBlock = observer(function EntryBlock({ children, fadeOnly = false, style }: EntryBlockProps) {
  const { progress, rise } = useContext(EntryContext);
  // Known after the first frame only, in which nothing can be seen yet.
  const [height] = useState(() => new Animated.Value(0));
  const [translateY] = useState(() => {
    const heightsBelow = progress.interpolate({ inputRange: [0, 1], outputRange: [fadeOnly ? 0 : rise, 0] });
    return Animated.multiply(heightsBelow, height);
  });
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => height.setValue(nativeEvent.layout.height)}
      style={[style, { opacity: progress, transform: [{ translateY }] }]}
    >
      {children}
    </Animated.View>
  );
});
