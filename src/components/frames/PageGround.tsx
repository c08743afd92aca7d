import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '@/content/pageTexts';
import { RemotePicture } from '@/design-system/pictures/RemotePicture';
import { colors } from '@/design-system/theme/colors';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { Path, Svg } from '@/platform/svg';
import { EntryContext, type EntryKind, useEntryAnimation } from '../motion/EntryAnimation';
import { ribbon } from './ribbon';

export interface PageGroundProps {
  children: ReactNode;
  /** The bank's picture for this page. Without one the page lies on ours, in the colours of the brand. */
  background?: ImageSource;
  /** Dark in the bank's own palette, light in a store's. Texts, links and buttons on it change by themselves. */
  isDark?: boolean;
  /** How the blocks of the page come in. */
  entry?: EntryKind;
  testID?: string;
}

/** What every page lies on. Pages with a long list place that here; all others use `PageFrame`. */
export const PageGround = observer(function PageGround(props: PageGroundProps) {
  const { children, background, isDark, entry, testID } = props;
  const theme = themeOnPage(isDark ? 'dark' : 'white', useDesignTheme());
  return (
    <DesignThemeContext value={theme}>
      <EntryContext value={useEntryAnimation(entry)}>
        <View testID={testID} style={styles.page}>
          <View aria-hidden style={StyleSheet.absoluteFill}>
            <RemotePicture url={background?.url ?? null} fit="cover">
              <GroundPicture />
            </RemotePicture>
          </View>
          {children}
        </View>
      </EntryContext>
    </DesignThemeContext>
  );
});

/** The built-in picture behind every page: quiet, and in the colours of the brand. */
const GroundPicture = observer(function GroundPicture() {
  const { isDark, colors: brand } = useDesignTheme();
  return (
    <LinearGradient
      colors={isDark ? [colors.textNavy, '#14607A'] : [colors.white, colors.white]}
      end={{ x: 0.35, y: 1 }}
      style={StyleSheet.absoluteFill}
    >
      <Svg width="100%" height="100%" viewBox="0 0 375 812" preserveAspectRatio="none">
        <Path
          d={ribbon}
          transform="translate(170 -30) rotate(-58)"
          fill="none"
          stroke={isDark ? colors.accentTeal : brand.primary}
          strokeWidth="0.7"
          opacity={isDark ? 0.5 : 0.28}
        />
      </Svg>
    </LinearGradient>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white, overflow: 'hidden' },
});
