import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { useToggleAnimation } from '../motion/useToggleAnimation';
import { keepFocus } from './keepFocus';

interface FieldLabelProps {
  children: string;
  isFloating: boolean;
  /** How many buttons stand at the end of the field, which the resting label must not touch. */
  buttonCount?: number;
  disabled?: boolean;
  /** A tap on it is meant for its field. */
  onPress(): void;
}

/** Rests where the text will be, and floats above it once that place is needed. */
export const FieldLabel = observer(function FieldLabel(props: FieldLabelProps) {
  const { children, isFloating, buttonCount = 0, disabled, onPress } = props;
  const { text, accent, disabled: disabledColor } = useDesignTheme().colors;
  const color = isFloating ? text : accent;
  const floating = useToggleAnimation(isFloating, 300);
  const translateY = floating.interpolate({ inputRange: [0, 1], outputRange: [35, 0] });
  return (
    <Animated.View
      aria-hidden
      style={[styles.place, !isFloating && styles.resting, { transform: [{ translateY }] }]}
      {...keepFocus}
    >
      <TapArea disabled={disabled} tabIndex={-1} onPress={onPress} style={styles.label}>
        <AppText
          numberOfLines={isFloating ? 1 : 2}
          token="bodyText1"
          size={isFloating ? 12 : 14}
          weight={500}
          color={disabled ? disabledColor : color}
          style={[styles.words, !isFloating && { right: 11 + buttonCount * 35 }]}
        >
          {children}
        </AppText>
      </TapArea>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  place: { height: 20, marginBottom: 5 },
  // Taps there reach the field by themselves.
  resting: { pointerEvents: 'none' },
  label: { flex: 1, justifyContent: 'center' },
  // Out of the flow: phones cut a text to the height of its parent, and two lines need more.
  words: { position: 'absolute', left: 11, right: 11 },
});
