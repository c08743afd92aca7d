/*
 * Picks the colours of a button from its type, the theme of the page and what is happening to it.
 * `groundAndLabel` decides on the first case that fits, and `buttonColors` derives the outline
 * from the result.
 */
import { colors } from '../theme/colors';
import type { DesignTheme } from '../theme/DesignTheme';

export type ButtonType = 'primary' | 'secondary' | 'tertiary';

export interface ButtonState {
  disabled?: boolean;
  pressed?: boolean;
  hovered?: boolean;
}

interface GroundAndLabel {
  ground: string;
  label: string;
}

/**
 * A primary outline has the colour of the ground and so cannot be seen, but the border still takes
 * up its room. On a white page a secondary button of a red brand gets a white ground, with label
 * and outline both red.
 */
export function buttonColors(type: ButtonType, theme: DesignTheme, state: ButtonState = {}) {
  const { ground, label } = groundAndLabel(type, theme, state);
  const outlines = {
    primary: ground,
    secondary: state.disabled ? colors.trackGrey : label,
    tertiary: colors.transparent,
  };
  return { ground, label, outline: outlines[type] };
}

/**
 * The order matters: a disabled button stays grey even while pressed or hovered, and pressed wins
 * over hovered, as a mouse does both at once.
 */
function groundAndLabel(type: ButtonType, theme: DesignTheme, state: ButtonState): GroundAndLabel {
  const { isDark } = theme;
  const { primary, accent, fill, onFill, disabled } = theme.colors;
  const isPrimary = type === 'primary';
  if (state.disabled) {
    const ground = isDark ? 'rgba(255, 255, 255, 0.2)' : '#E7E9EB';
    return { ground: isPrimary ? ground : colors.transparent, label: disabled };
  }
  if (state.pressed && type === 'tertiary') {
    return { ground: theme.usesUnifiedBranding ? colors.accentTeal : colors.pressedSlate, label: colors.white };
  }
  if (state.pressed) return { ground: colors.textNavy, label: colors.white };
  if (state.hovered) return { ground: isPrimary ? colors.accentTeal : colors.white, label: colors.textNavy };
  if (!isPrimary) return { ground: isDark || type === 'tertiary' ? colors.transparent : colors.white, label: accent };
  return isDark ? { ground: colors.white, label: primary } : { ground: fill, label: onFill };
}
