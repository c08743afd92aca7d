import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { RemotePicture } from '@/design-system/pictures/RemotePicture';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { Path, Svg } from '@/platform/svg';
import { AfterFirstFrame } from '../motion/AfterFirstFrame';
import { ribbon } from './ribbon';

/** Fills the head of a page with the colours of the card that is on. The bank can have a picture there. */
export const BrandGround = observer(function BrandGround({ pictureUrl = null }: { pictureUrl?: string | null }) {
  const { usesUnifiedBranding, colors: brand } = useDesignTheme();
  // Where the texts begin, the ground moves away from their colour.
  const [glow, lineOpacity] = brand.onHeader === colors.white ? ['#000000', 0.3] : ['#FFFFFF', 0.15];
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.ground, { backgroundColor: brand.header }]}>
      <RemotePicture url={pictureUrl} fit="cover">
        <LinearGradient
          colors={usesUnifiedBranding ? [colors.textNavy, colors.brandTeal] : [`${glow}59`, `${glow}00`]}
          end={{ x: 0.6, y: 1 }}
          style={StyleSheet.absoluteFill}
        >
          <AfterFirstFrame>
            <Svg width="100%" height="100%" viewBox="0 0 375 375" preserveAspectRatio="xMidYMid slice">
              <Path
                d={ribbon}
                transform="translate(40 -40) rotate(-58)"
                fill="none"
                stroke={brand.onHeader}
                strokeWidth="0.7"
                opacity={lineOpacity}
              />
            </Svg>
          </AfterFirstFrame>
        </LinearGradient>
      </RemotePicture>
    </View>
  );
});

const styles = StyleSheet.create({ ground: { overflow: 'hidden' } });
