import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet, View } from 'react-native';
import { useAnimatedNumber } from '@/design-system/motion/useAnimatedNumber';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';

interface ProgressBarProps {
  /** From 0 to 1. */
  progress: number;
  /** What stands at its end; 0 stands at its beginning. */
  end: string;
  'aria-label': string;
}

/** How much of the way is behind somebody. */
export const ProgressBar = observer(function ProgressBar({ progress, end, 'aria-label': label }: ProgressBarProps) {
  const { primary } = useDesignTheme().colors;
  const part = useAnimatedNumber(progress, { duration: 600, useNativeDriver: false });
  const width = part.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'], extrapolate: 'clamp' });
  return (
    <View style={styles.bar}>
      {/* Without its ends: TalkBack would read the label in their place. */}
      <View role="progressbar" aria-label={label} aria-valuenow={Math.round(progress * 100)} style={styles.track}>
        <Animated.View style={[styles.done, { width, backgroundColor: primary }]} />
      </View>
      <View style={styles.ends}>
        <AppText token="bodyText2">0</AppText>
        <AppText token="bodyText2">{end}</AppText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { gap: 4 },
  track: { height: 10, borderRadius: 5, backgroundColor: colors.lineGrey, overflow: 'hidden' },
  done: { height: 10, borderRadius: 5 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
