import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { Line, Svg } from '@/platform/svg';
import { useOneRound } from './useOneRound';

const angles = Array.from({ length: 12 }, (_, ray) => (ray * 360) / 12);

/** Three rockets burst, one after the other, and stay. */
export const Firework = observer(function Firework({ onFinished }: { onFinished(): void }) {
  const time = useOneRound(1800, onFinished);
  const { primary } = useDesignTheme().colors;
  const bursts = [
    { color: primary, starts: 0, place: { left: '10%', top: '22%', width: '64%', height: '64%' } },
    { color: colors.amber, starts: 0.25, place: { left: '64%', top: '2%', width: '36%', height: '36%' } },
    { color: colors.accentTeal, starts: 0.45, place: { left: '70%', top: '62%', width: '30%', height: '30%' } },
  ] as const;
  return (
    <View style={StyleSheet.absoluteFill}>
      {bursts.map(({ color, starts, place }) => {
        const burst = (outputRange: number[]) =>
          time.interpolate({ inputRange: [starts, starts + 0.1, starts + 0.5], outputRange, extrapolate: 'clamp' });
        return (
          <Animated.View
            key={color}
            style={[styles.burst, place, { opacity: burst([0, 1, 1]), transform: [{ scale: burst([0.05, 0.6, 1]) }] }]}
          >
            <Svg width="100%" height="100%" viewBox="-50 -50 100 100">
              {angles.map((angle, ray) => (
                <Line
                  key={angle}
                  transform={`rotate(${angle})`}
                  x1={0}
                  y1={-18}
                  x2={0}
                  y2={ray % 2 ? -34 : -46}
                  stroke={color}
                  strokeWidth={4}
                  strokeLinecap="round"
                />
              ))}
            </Svg>
          </Animated.View>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({ burst: { position: 'absolute' } });
