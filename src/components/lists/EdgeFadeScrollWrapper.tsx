import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { colors } from '@/design-system/theme/colors';

interface EdgeFadeScrollWrapperProps extends ScrollViewProps {
  /** What the texts fade into, "#RRGGBB". */
  ground?: string;
}

/** A scroll view that fades out at the top and bottom while there is more beyond that edge. */
export const EdgeFadeScrollWrapper = observer(function EdgeFadeScrollWrapper(props: EdgeFadeScrollWrapperProps) {
  const { ground = colors.white, style, ...scroll } = props;
  const [hidden, setHidden] = useState({ above: false, below: false });
  const place = useRef({ offset: 0, visible: 0, content: 0 });
  const follow = (change: Partial<typeof place.current>) => {
    const { offset, visible, content } = Object.assign(place.current, change);
    const above = offset > 0;
    // Half points stay over on some screens.
    const below = offset + visible < content - 1;
    setHidden(former => (former.above === above && former.below === below ? former : { above, below }));
  };
  return (
    <View style={[styles.frame, style]}>
      <ScrollView
        {...scroll}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => follow({ visible: nativeEvent.layout.height })}
        onContentSizeChange={(_width, content) => follow({ content })}
        onScroll={({ nativeEvent }) => follow({ offset: nativeEvent.contentOffset.y })}
      />
      {hidden.above ? <LinearGradient colors={[ground, `${ground}00`]} style={[styles.edge, styles.top]} /> : null}
      {hidden.below ? <LinearGradient colors={[`${ground}00`, ground]} style={[styles.edge, styles.bottom]} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  frame: { flexShrink: 1 },
  edge: { position: 'absolute', left: 0, right: 0, height: '5%', minHeight: 24, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0 },
});
