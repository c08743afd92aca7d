import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { screenSize } from '../scaling/screenSize';
import { AppText } from '../text/AppText';
import { FittedText } from '../text/FittedText';
import { useDesignTheme } from '../theme/useDesignTheme';
import { TapArea } from '../touch/TapArea';
import { touchSlop } from '../touch/touchSlop';
import { type ButtonState, type ButtonType, buttonColors } from './buttonColors';

const sizes = {
  small: { height: 30, width: () => 118, label: 12 },
  mediumSmall: { height: 40, width: () => screenSize.width - 160, label: 13 },
  medium: { height: 45, width: () => screenSize.width - 80, label: 16 },
  large: { height: 50, width: () => screenSize.width - 60, label: 20 },
};

const padding = 16;
const border = 1.5;

/** Longer labels would become too small to read in one line. */
const longestLine = 32;

export type ButtonSize = keyof typeof sizes;

export interface ButtonProps {
  /** The label. */
  children: string;
  onPress(): void;
  /** Behind the label. */
  icon?: ReactNode;
  size?: ButtonSize;
  disabled?: boolean;
  /** See `TapArea`. */
  step?: number | boolean;
  /** What a screen reader says instead of the label. */
  'aria-label'?: string;
  testID?: string;
}

const DesignButton = observer(function DesignButton(props: ButtonProps & { type: ButtonType }) {
  const theme = useDesignTheme();
  const { children, icon, type, size = 'medium', disabled = false, ...pressable } = props;
  const { height, width, label } = sizes[size];
  // Small labels that shrink cannot be read.
  const canGrow = label < 16;
  const colorsIn = (state: ButtonState) => buttonColors(type, theme, { ...state, disabled });
  return (
    <TapArea
      {...pressable}
      disabled={disabled}
      hitSlop={touchSlop(width(), height)}
      style={state => {
        const { ground, outline } = colorsIn(state);
        const isRaised = type === 'primary' && !state.pressed && !disabled;
        return [
          styles.button,
          type !== 'tertiary' && !canGrow && { width: width() },
          { minHeight: height, borderRadius: height, backgroundColor: ground, borderColor: outline },
          { outlineColor: theme.colors.text },
          isRaised && styles.raised,
        ];
      }}
    >
      {state => (
        <>
          <View style={styles.label}>
            {/* Nobody sees how wide an underlined text is. With `minWidth`, phones set labels aside in narrow places. */}
            {type !== 'tertiary' && canGrow ? <View style={{ width: width() - 2 * (padding + border) }} /> : null}
            {type !== 'tertiary' && children.length > longestLine ? (
              <AppText token="buttonLabel" size={13} color={colorsIn(state).label} style={styles.twoLines}>
                {children}
              </AppText>
            ) : (
              <FittedText
                token="buttonLabel"
                size={label}
                color={colorsIn(state).label}
                style={type === 'tertiary' && styles.underlined}
              >
                {children}
              </FittedText>
            )}
          </View>
          {icon}
        </>
      )}
    </TapArea>
  );
});

/** The one thing that a page is for. */
export const PrimaryButton = observer(function PrimaryButton(props: ButtonProps) {
  return <DesignButton type="primary" {...props} />;
});

/** The other way out of a page. */
export const SecondaryButton = observer(function SecondaryButton(props: ButtonProps) {
  return <DesignButton type="secondary" {...props} />;
});

/** A way that few people take: an underlined text. */
export const TertiaryButton = observer(function TertiaryButton(props: ButtonProps) {
  return <DesignButton type="tertiary" {...props} />;
});

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'center',
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: padding,
    borderWidth: border,
    // The keyboard's focus: browsers draw the ring in the outer half, and the ground shows in the inner one.
    outlineOffset: 4,
  },
  raised: { boxShadow: '0 2px 6px rgba(19, 41, 75, 0.2)' },
  label: { flexShrink: 1 },
  twoLines: { textAlign: 'center' },
  underlined: { textDecorationLine: 'underline' },
});
