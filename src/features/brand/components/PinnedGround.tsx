import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { colors } from '@/design-system/theme/colors';
import type { BrandGridController } from '../controllers/BrandGridController';

/** Lies behind the search field, and behind the clock above it, as soon as cards scroll below them. */
export const PinnedGround = observer(function PinnedGround({ grid }: { grid: BrandGridController }) {
  if (!grid.isHeaderPinned) return null;
  return (
    <LinearGradient
      colors={[colors.textNavy, colors.focusBlue]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={StyleSheet.absoluteFill}
    />
  );
});
