/*
 * Wraps a `ScrollView` in a frame and lays two fades and a scroll bar of its own over it. Layout
 * and content size events give the two heights, from which it works out how much is hidden and
 * whether the overlays are needed at all. Scroll events feed one animated offset, from which the
 * opacity of both fades and the place of the bar are derived.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { type Ref, useState } from 'react';
import { Animated, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';

interface EdgeFadeScrollWrapperProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** What the texts fade into, "#RRGGBB". */
  ground?: string;
}

const fadeHeight = 28;
const barMargin = 8;

/**
 * A scroll view that always tells when there is more: it fades out at that edge and has a bar, which iPhones and
 * browsers hide otherwise.
 */
export const EdgeFadeScrollWrapper = observer(function EdgeFadeScrollWrapper(props: EdgeFadeScrollWrapperProps) {
  // The handlers are taken out of the rest because the component needs these events itself; each
  // one is passed on below. `style` goes to the frame, not to the `ScrollView`. `ground` needs six
  // hex digits, as "00" is appended to make it transparent: "#FFFFFF" becomes "#FFFFFF00".
  const { ground = colors.white, style, onScroll, onLayout, onContentSizeChange, ...scroll } = props;
  const { primary } = useDesignTheme().colors;
  // An animated value rather than state, so that scrolling doesn't render the component anew.
  const [offset] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  // Half points stay over on some screens.
  const hidden = Math.floor(contentHeight - height);
  // Both heights start at 0, so nothing is laid over the content before both are measured. Content
  // of 500.4 in a height of 500 doesn't count as longer.
  const isLonger = height > 0 && hidden > 0;
  // Clamped, so that a bounce past either end can't push the bar out of its track. With 600 points
  // hidden, the top fade is full from 28 on, and the bottom one fades from 572 to 600.
  const along = (inputRange: [number, number], outputRange: [number, number]) =>
    offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });

  const barRoom = height - 2 * barMargin;
  // The bar takes the share of its track that is visible of the content: at a height of 200 and a
  // content of 800, 184 * 200 / 800 = 46, and it travels 138. It never gets shorter than 24, to
  // stay visible in very long content.
  const barHeight = Math.max(24, (barRoom * height) / contentHeight);
  return (
    <View style={[styles.frame, style]}>
      <ScrollView
        {...scroll}
        showsVerticalScrollIndicator={false}
        // People without a finger scroll it with their keys.
        tabIndex={isLonger ? 0 : undefined}
        scrollEventThrottle={16}
        onLayout={event => {
          setHeight(event.nativeEvent.layout.height);
          onLayout?.(event);
        }}
        onContentSizeChange={(newWidth, newHeight) => {
          setContentHeight(newHeight);
          onContentSizeChange?.(newWidth, newHeight);
        }}
        onScroll={event => {
          offset.setValue(event.nativeEvent.contentOffset.y);
          onScroll?.(event);
        }}
      />
      {isLonger ? (
        <>
          <Animated.View style={[styles.edge, styles.top, { opacity: along([0, fadeHeight], [0, 1]) }]}>
            <LinearGradient colors={[ground, `${ground}00`]} style={styles.fade} />
          </Animated.View>
          <Animated.View
            style={[styles.edge, styles.bottom, { opacity: along([hidden - fadeHeight, hidden], [1, 0]) }]}
          >
            <LinearGradient colors={[`${ground}00`, ground]} style={styles.fade} />
          </Animated.View>
          <Animated.View
            style={[
              styles.bar,
              { height: barHeight, backgroundColor: primary },
              { transform: [{ translateY: along([0, hidden], [0, barRoom - barHeight]) }] },
            ]}
          />
        </>
      ) : null}
    </View>
  );
});

/**
 * The frame may shrink below its content's height, without which there would be nothing to scroll
 * in a tight column. The overlays let touches through to the content.
 */
const styles = StyleSheet.create({
  frame: { flexShrink: 1 },
  edge: { position: 'absolute', left: 0, right: 0, height: fadeHeight, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0 },
  fade: { flex: 1 },
  bar: { position: 'absolute', top: barMargin, right: 6, width: 4, borderRadius: 2, pointerEvents: 'none' },
});
