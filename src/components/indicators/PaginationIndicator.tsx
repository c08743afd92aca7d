import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet, View } from 'react-native';
import { useAnimatedNumber } from '@/design-system/motion/useAnimatedNumber';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';

interface PaginationIndicatorProps {
  count: number;
  currentIndex: number;
  axis: 'horizontal' | 'vertical';
  activeLength: number;
  /** Of the bar, and of the dots for all other pages. */
  thickness: number;
  /** The brand's colour unless given. */
  activeColor?: string;
}

/** Where one is in a short row of pages: a dot for each, and a bar for the current one. */
export const PaginationIndicator = observer(function PaginationIndicator(props: PaginationIndicatorProps) {
  const { count, currentIndex, ...look } = props;
  return (
    <View aria-hidden style={[styles.bars, { flexDirection: look.axis === 'vertical' ? 'column' : 'row' }]}>
      {Array.from({ length: count }, (_, index) => (
        <Bar key={index} isActive={index === currentIndex} {...look} />
      ))}
    </View>
  );
});

interface BarProps extends Omit<PaginationIndicatorProps, 'count' | 'currentIndex'> {
  isActive: boolean;
}

const Bar = observer(function Bar(props: BarProps) {
  const { isActive, axis, activeLength, activeColor } = props;
  // Parts of a point would turn some dots into ovals.
  const thickness = Math.round(props.thickness);
  const { usesUnifiedBranding, colors: brand } = useDesignTheme();
  // Lengths and colours are beyond the native driver.
  const activity = useAnimatedNumber(isActive ? 1 : 0, { duration: 300, useNativeDriver: false });
  const length = activity.interpolate({ inputRange: [0, 1], outputRange: [thickness, activeLength] });
  return (
    <Animated.View
      style={{
        width: axis === 'vertical' ? thickness : length,
        height: axis === 'vertical' ? length : thickness,
        borderRadius: thickness,
        backgroundColor: activity.interpolate({
          inputRange: [0, 1],
          outputRange: [usesUnifiedBranding ? colors.paleTeal : colors.trackGrey, activeColor ?? brand.primary],
        }),
      }}
    />
  );
});

const styles = StyleSheet.create({ bars: { alignSelf: 'center', gap: 10 } });
