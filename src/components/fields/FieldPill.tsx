import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { useToggleAnimation } from '../motion/useToggleAnimation';
import { OptionalReplayMask } from '../replay/OptionalReplayMask';

interface FieldPillProps {
  /** Grows with what stands on it. */
  height: number;
  ground: string;
  outline: string;
  /** Fills it with the colour of the field in use. */
  isFilled: boolean;
  children: ReactNode;
}

/** The rounded ground on which people type. Recordings of the screen never show what stands on it. */
export const FieldPill = observer(function FieldPill({ height, ground, outline, isFilled, children }: FieldPillProps) {
  const theme = useDesignTheme();
  const filling = useToggleAnimation(isFilled, 700);
  const backgroundColor = theme.usesUnifiedBranding ? colors.textNavy : theme.colors.fill;
  return (
    <OptionalReplayMask mask>
      <View
        style={[
          styles.pill,
          { minHeight: height, borderRadius: height / 2, backgroundColor: ground, borderColor: outline },
        ]}
      >
        <Animated.View
          style={[StyleSheet.absoluteFill, { borderRadius: height / 2, backgroundColor, opacity: filling }]}
        />
        {children}
      </View>
    </OptionalReplayMask>
  );
});

const styles = StyleSheet.create({
  // It cuts nothing off: the icons on it take taps beyond its edge.
  pill: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
});
