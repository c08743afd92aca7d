/*
 * Draws its children in a white, rounded box and changes the design theme for everything inside
 * it. The theme around the card is read first, turned into its variant for a white page and handed
 * down through the context, so components inside that call `useDesignTheme` get that variant,
 * while those outside keep theirs.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { colors } from '@/design-system/theme/colors';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';

export interface WhiteCardProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Sets something apart from the page. Texts and buttons in it have their colours for white, on dark pages too. */
export const WhiteCard = observer(function WhiteCard({ children, style, testID }: WhiteCardProps) {
  // The caller's `style` comes last, so it can override the padding, the gap and even the radius.
  return (
    <DesignThemeContext value={themeOnPage('white', useDesignTheme())}>
      <View testID={testID} style={[styles.card, { borderRadius: DesignSizeScaling.scaledRadius20 }, style]}>
        {children}
      </View>
    </DesignThemeContext>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 20,
    backgroundColor: colors.white,
    boxShadow: '0 8px 20px rgba(19, 41, 75, 0.12)',
  },
});
