import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { useToggleAnimation } from '../motion/useToggleAnimation';

/** Rests where the text will be, and floats above it once that place is needed. */
export const FieldLabel = observer(function FieldLabel(props: { children: string; isFloating: boolean }) {
  const { children, isFloating } = props;
  const { text, accent } = useDesignTheme().colors;
  const floating = useToggleAnimation(isFloating, 300);
  const translateY = floating.interpolate({ inputRange: [0, 1], outputRange: [35, 0] });
  return (
    <Animated.View aria-hidden style={[styles.label, { transform: [{ translateY }] }]}>
      <AppText
        numberOfLines={1}
        token="bodyText1"
        size={isFloating ? 12 : 14}
        weight={500}
        color={isFloating ? text : accent}
      >
        {children}
      </AppText>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  label: { height: 20, justifyContent: 'center', marginBottom: 5, paddingHorizontal: 11, pointerEvents: 'none' },
});
