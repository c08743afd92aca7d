import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { glide } from '@/design-system/motion/glide';
import type { AppTextProps } from '@/design-system/text/AppText';
import { FittedText } from '@/design-system/text/FittedText';

interface AnimatedAmountProps extends Omit<AppTextProps, 'children'> {
  amountInCents: number;
  /** Writes an amount as it is shown, with its label. */
  children(amountInCents: number): string;
}

/** Counts up from nothing when it is first shown. A new amount then stands there at once. */
export const AnimatedAmount = observer(function AnimatedAmount(props: AnimatedAmountProps) {
  const { amountInCents, children: write, style, ...text } = props;
  const share = useCountUp();
  return (
    <FittedText {...text} aria-label={write(amountInCents)} style={[style, { fontVariant: ['tabular-nums'] }]}>
      {write(Math.round(amountInCents * share))}
    </FittedText>
  );
});

/** Runs once from 0 to 1. */
function useCountUp(): number {
  const [share, setShare] = useState(0);
  useEffect(() => {
    const progress = new Animated.Value(0);
    progress.addListener(({ value }) => setShare(value));
    const easing = Easing.bezier(0.4, 0, 0.2, 1);
    const animation = glide(progress, { toValue: 1, duration: 1000, easing, useNativeDriver: false });
    animation.start();
    return () => animation.stop();
  }, []);
  return share;
}
