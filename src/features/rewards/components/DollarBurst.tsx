import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { glide } from '@/design-system/motion/glide';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';

const dollars = Array.from({ length: 10 }, (_, index) => ({
  drift: -70 + 16 * index,
  rise: 50 + 14 * ((index * 3) % 5),
  turns: index % 2 ? '40deg' : '-40deg',
}));

/** Dollars fly up once from where it stands. */
export const DollarBurst = observer(function DollarBurst() {
  const { primary } = useDesignTheme().colors;
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const flight = glide(time, { toValue: 1, duration: 900, easing: Easing.linear });
    flight.start();
    return () => flight.stop();
  }, [time]);

  const opacity = time.interpolate({ inputRange: [0, 0.6, 1], outputRange: [1, 1, 0] });
  return (
    <View aria-hidden style={styles.burst}>
      {dollars.map(({ drift, rise, turns }, index) => {
        const transform = [
          { translateX: time.interpolate({ inputRange: [0, 1], outputRange: [0, drift] }) },
          { translateY: time.interpolate({ inputRange: [0, 0.3, 0.5, 1], outputRange: [0, -rise, -rise, 0] }) },
          { rotate: time.interpolate({ inputRange: [0, 1], outputRange: ['0deg', turns] }) },
        ];
        return (
          <Animated.View key={index} style={[styles.dollar, { opacity, transform }]}>
            <AppText token="headline9" color={primary}>
              $
            </AppText>
          </Animated.View>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  burst: { pointerEvents: 'none' },
  dollar: { position: 'absolute' },
});
