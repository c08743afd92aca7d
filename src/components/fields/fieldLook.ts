import { colors } from '@/design-system/theme/colors';
import type { DesignTheme } from '@/design-system/theme/DesignTheme';

interface FieldState {
  hasError: boolean;
  isFocused: boolean;
  disabled?: boolean;
}

/** The pill on which the text stands, and the colour of whatever stands on it. */
export function fieldLook(theme: DesignTheme, { hasError, isFocused, disabled }: FieldState) {
  if (hasError) {
    return { pill: { ground: colors.white, outline: colors.errorRed, isFilled: false }, color: colors.errorTextRed };
  }
  const { accent, onFill, disabled: disabledColor } = theme.colors;
  // On a dark page the filled pill alone would hardly show.
  const outline = isFocused && theme.isDark ? colors.white : colors.transparent;
  return {
    pill: { ground: colors.transparent, outline, isFilled: isFocused },
    color: isFocused ? onFill : disabled ? disabledColor : accent,
  };
}
