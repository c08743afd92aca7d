import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { Path, Svg } from '@/platform/svg';
import { ribbon } from './ribbon';

/** The built-in picture behind every page: quiet, and in the colours of the brand. */
export const GroundPicture = observer(function GroundPicture() {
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
