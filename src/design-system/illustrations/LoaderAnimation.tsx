import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Circle, Svg } from 'react-native-svg';
import { useNativeDriver } from '@/platform/nativeDriver';
import { useDesignTheme } from '../theme/useDesignTheme';

/** The ring that turns while the bank is at work. */
export const LoaderAnimation = observer(function LoaderAnimation({ size = 50 }: { size?: number }) {
  const { colors } = useDesignTheme();
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: 1100, easing: Easing.linear, useNativeDriver }),
    );
    animation.start();
    return () => animation.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ width: size, height: size, transform: [{ rotate }] }}>
      <Svg width={size} height={size} viewBox="0 0 50 50" fill="none" strokeWidth={4.5} stroke={colors.accent}>
        <Circle cx={25} cy={25} r={21} opacity={0.2} />
        <Circle cx={25} cy={25} r={21} strokeLinecap="round" strokeDasharray="40 92" />
      </Svg>
    </Animated.View>
  );
});
