import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import type { AmountInCents } from '@/core/records/conversions';
import { formatCurrency } from '@/core/util/formatting/money';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { redeemAmountTexts as texts } from '../texts/redeemTexts';

interface AmountSliderProps {
  amount: AmountInCents;
  minimum: AmountInCents;
  maximum: AmountInCents;
  onChange(amount: AmountInCents): void;
  /** A finger has raised it to a fifth of its way, or to two and so on. */
  onMark(percent: number): void;
  'aria-label': string;
}

const height = 52;

/** A finger that stays within so many points is tapping. */
const tapWidth = 12;

/** An amount between two others, in whole cents. It follows fingers, keyboards and screen readers. */
export const AmountSlider = observer(function AmountSlider(props: AmountSliderProps) {
  const { amount, minimum, maximum, onChange, onMark, 'aria-label': label } = props;
  const { usesUnifiedBranding, colors: shades } = useDesignTheme();
  const touch = useRef({ left: 0, pageX: 0, pageY: 0, percent: 0 });
  const [width, setWidth] = useState(0);
  const range = maximum - minimum;
  const percent = within(range > 0 ? (100 * (amount - minimum)) / range : 100);
  const moveTo = (goal: number) => onChange(minimum + Math.round((range * within(goal)) / 100));
  const percentAt = ({ nativeEvent }: GestureResponderEvent) =>
    within(Math.round((100 * (nativeEvent.pageX - touch.current.left - height / 2)) / (width - height)));
  const letGo = (event: GestureResponderEvent) => {
    const reached = percentAt(event);
    moveTo(reached);
    void HapticFeedbackHelper.play('light');
    if (reached > touch.current.percent && reached % 20 === 0) onMark(reached);
  };
  const distancesFromStart = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => ({
    sideways: Math.abs(pageX - touch.current.pageX),
    upOrDown: Math.abs(pageY - touch.current.pageY),
  });

  return (
    <View style={styles.slider}>
      <View
        testID="rewardsSlider"
        accessible
        // With role="slider" VoiceOver could not swipe it.
        accessibilityRole="adjustable"
        aria-label={label}
        aria-valuemin={minimum / 100}
        aria-valuemax={maximum / 100}
        aria-valuenow={amount / 100}
        aria-valuetext={formatCurrency(amount)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          moveTo(percent + (nativeEvent.actionName === 'increment' ? step : -step))
        }
        // Or VoiceOver's double tap touches the middle.
        onAccessibilityTap={() => undefined}
        {...followKeys(change => moveTo(percent + change))}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onMoveShouldSetResponder={event => {
          const { sideways, upOrDown } = distancesFromStart(event);
          return sideways > Math.max(tapWidth, upOrDown);
        }}
        onResponderTerminationRequest={() => false}
        // Or Android takes the finger for the page, which scrolls.
        onResponderGrant={() => true}
        onResponderMove={event => moveTo(percentAt(event))}
        onResponderRelease={letGo}
        onResponderTerminate={() => moveTo(touch.current.percent)}
        style={styles.track}
      >
        <LinearGradient
          colors={usesUnifiedBranding ? ['#3E5D9A', colors.plum] : [shades.fill, shades.fill]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[styles.fill, { width: height + ((width - height) * percent) / 100 }]}
        >
          <View testID="rewardsSliderButton" style={styles.thumb}>
            <View style={styles.back}>
              <DesignIcon icon="carat" size={14} color={colors.textNavy} />
            </View>
            <DesignIcon icon="carat" size={14} color={colors.textNavy} />
          </View>
        </LinearGradient>
        {/* Takes taps. A finger that moves on goes over to the track if it does so sideways, else to the page. */}
        <View
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          // Browsers open a menu below a finger that stays.
          onResponderTerminationRequest={({ nativeEvent }) => (nativeEvent as { type?: string }).type !== 'contextmenu'}
          onResponderGrant={({ nativeEvent: { pageX, pageY, locationX } }) => {
            touch.current = { left: pageX - locationX, pageX, pageY, percent };
          }}
          onResponderRelease={event => {
            if (distancesFromStart(event).upOrDown <= tapWidth) letGo(event);
          }}
        />
      </View>
      <View style={styles.ends}>
        <End name={texts.minimum} amount={minimum} />
        <End name={texts.maximum} amount={maximum} isLast />
      </View>
    </View>
  );
});

const within = (percent: number) => Math.min(100, Math.max(0, percent));

/** How far keyboards and screen readers move it, in percent. */
const step = 5;

const keys: Record<string, number | undefined> = {
  ArrowRight: step,
  ArrowUp: step,
  ArrowLeft: -step,
  ArrowDown: -step,
  End: 100,
  Home: -100,
};

const followKeys = (move: (change: number) => void): object => ({
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    const change = keys[event.key];
    if (!change) return;
    event.preventDefault();
    move(change);
  },
});

const End = observer(function End(props: { name: string; amount: AmountInCents; isLast?: boolean }) {
  return (
    <View style={props.isLast ? styles.last : undefined}>
      <AppText token="bodyText2">{props.name}</AppText>
      <AppText token="headline10">{formatCurrency(props.amount)}</AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  slider: { gap: 8 },
  track: {
    height,
    borderRadius: height / 2,
    backgroundColor: colors.lineGrey,
    outlineColor: colors.focusBlue,
    outlineOffset: 2,
    ...({ touchAction: 'pan-y', userSelect: 'none', cursor: 'pointer' } as object),
  },
  fill: { height, borderRadius: height / 2, alignItems: 'flex-end', padding: 4 },
  thumb: {
    width: height - 8,
    height: height - 8,
    borderRadius: height / 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: colors.white,
  },
  back: { transform: [{ scaleX: -1 }] },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  last: { alignItems: 'flex-end' },
});
