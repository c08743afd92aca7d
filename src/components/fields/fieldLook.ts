import { colors } from '@/design-system/theme/colors';
import type { DesignTheme } from '@/design-system/theme/DesignTheme';

/** The pill on which the text stands, and the colour of whatever stands on it. */
export function fieldLook(theme: DesignTheme, { hasError, isFocused }: { hasError: boolean; isFocused: boolean }) {
  if (hasError) {
    return { pill: { ground: colors.white, outline: colors.errorRed, isFilled: false }, color: colors.errorTextRed };
  }
  // On a dark page the filled pill alone would hardly show.
  const outline = isFocused && theme.isDark ? colors.white : colors.transparent;
  return {
    pill: { ground: colors.transparent, outline, isFilled: isFocused },
    color: isFocused ? theme.colors.onFill : theme.colors.accent,
  };
}
