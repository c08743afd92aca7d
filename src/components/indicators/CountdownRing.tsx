import { observer } from 'mobx-react-lite';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { pageTexts, spokenText } from '@/content/pageTexts';
import { fillText } from '@/content/placeholders/fillValues';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { announce } from '@/platform/announce';
import { Circle, Svg } from '@/platform/svg';

const texts = pageTexts('secureHomePage', {
  signupTimeLeft: spokenText('signup-time-left-accessibility', 'time remaining {{seconds}}'),
});

/** When screen readers say how much time is left: more would keep people from what they are doing. */
const spokenSeconds = [60, 30, 10];

const size = 160;
const stroke = 10;
const radius = (size - stroke) / 2;
const circumference = 2 * Math.PI * radius;

interface CountdownRingProps {
  durationMillis: number;
  /** Less than the whole duration when the time has been running before it is shown. */
  leftMillis?: number;
}

/** Shows how much time is left, and only shows it: whoever places it decides what happens when the time is up. */
export const CountdownRing = observer(function CountdownRing(props: CountdownRingProps) {
  const { durationMillis, leftMillis = durationMillis } = props;
  const theme = useDesignTheme();
  const wholeSeconds = Math.trunc(durationMillis / 1000);
  const { share, secondsLeft } = useCountdown(wholeSeconds, leftMillis);
  const spokenTime = fillText(texts.signupTimeLeft, { seconds: secondsLeft });
  const saySo = useLatestCallback(() => announce(spokenTime));
  const lastMark = spokenSeconds.findLast(seconds => secondsLeft <= seconds);
  useEffect(() => {
    if (lastMark) saySo();
  }, [lastMark, saySo]);
  const baseColor = theme.usesUnifiedBranding ? colors.accentTeal : colors.pressedSlate;
  const third = Math.min(Math.floor((3 * secondsLeft) / wholeSeconds), 2);
  const scaledSize = DesignSizeScaling.scaledWidth(size);
  return (
    <View style={[styles.ring, { width: scaledSize, height: scaledSize }]}>
      <View accessible role="img" aria-label={spokenTime} style={StyleSheet.absoluteFill}>
        <Svg width="100%" height="100%" viewBox={`0 0 ${size} ${size}`}>
          <Circle {...circle} stroke="#999999" strokeOpacity={0.25} />
          <MovingArc share={share} color={[colors.errorRed, colors.amber, baseColor][third]} />
        </Svg>
      </View>
      <AppText size={45} weight={700} style={styles.seconds}>
        {secondsLeft}
      </AppText>
      <AppText size={12}>{brandCommonTexts.timerDialogSecondsText}</AppText>
    </View>
  );
});

/** Begins at the top; its end runs back there. */
const Arc = observer(function Arc({ share, color, ref }: { share: number; color: string; ref?: Ref<object> }) {
  // A component that leaves its `ref` empty is not drawn anew for each frame.
  useImperativeHandle(ref, () => ({}), []);
  return (
    <Circle
      {...circle}
      stroke={color}
      strokeDasharray={circumference}
      strokeDashoffset={circumference * (1 - share)}
      transform={`rotate(-90 ${size / 2} ${size / 2})`}
    />
  );
});

const MovingArc = Animated.createAnimatedComponent(Arc);

const circle = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: stroke };

/** The share of the time that is left runs from frame to frame, the seconds change once a second. */
function useCountdown(wholeSeconds: number, leftMillis: number) {
  const [share] = useState(() => new Animated.Value(leftMillis / 1000 / wholeSeconds));
  const [secondsLeft, setSecondsLeft] = useState(Math.trunc(leftMillis / 1000));
  useEffect(() => {
    const listener = share.addListener(({ value }) => setSecondsLeft(Math.trunc(value * wholeSeconds)));
    const timing = { toValue: 0, duration: leftMillis, easing: Easing.linear, useNativeDriver: false };
    const animation = Animated.timing(share, timing);
    animation.start();
    return () => {
      animation.stop();
      share.removeListener(listener);
    };
  }, [share, wholeSeconds, leftMillis]);
  return { share, secondsLeft };
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  seconds: { fontVariant: ['tabular-nums'] },
});
