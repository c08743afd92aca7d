/*
 * Draws a row of numbered circles with labels and joins them with lines. The row compares each
 * step's index with `currentStep` and hands the result down as `isReached`, which fills the circle
 * and makes number and label bold. Circles and lines take their colours from the theme around
 * them, so the row works on dark and on light pages. Nothing is kept between renderings.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';

interface StepIndicatorProps {
  labels: readonly string[];
  /** Counted from 0; this step and those before it are reached. */
  currentStep: number;
}

/** How far something has come, as a card that is on its way. */
export const StepIndicator = observer(function StepIndicator({ labels, currentStep }: StepIndicatorProps) {
  // A way needs two ends: with one label or none, nothing is drawn.
  if (labels.length < 2) return null;
  return (
    <View style={styles.steps}>
      {labels.map((label, step) => {
        // The first step is always reached.
        const isReached = step <= Math.max(0, currentStep);
        // With `currentStep` 1, steps 0 and 1 are reached and step 2 is not; -1 counts as 0, and a
        // number past the end fills all circles. Each step but the first brings the line before
        // it, so three labels have two lines.
        return (
          <Fragment key={step}>
            {step > 0 ? <Line /> : null}
            <View style={styles.step}>
              <StepCircle number={step + 1} isReached={isReached} />
              <AppText
                token="bodyText2"
                weight={isReached ? 700 : 400}
                letterSpacing={0}
                style={[styles.label, { width: DesignSizeScaling.scaledWidth(80) }]}
              >
                {label}
              </AppText>
            </View>
          </Fragment>
        );
      })}
    </View>
  );
});

/**
 * Looks the same whether or not the step after it is reached.
 */
const Line = observer(function Line() {
  const { isDark } = useDesignTheme();
  return <View style={[styles.line, { backgroundColor: isDark ? colors.white : colors.lineGrey }]} />;
});

/**
 * A reached circle is filled with the page's text colour, which is also the border of an empty
 * one. The number on the filling therefore needs a colour of its own.
 */
const StepCircle = observer(function StepCircle({ number, isReached }: { number: number; isReached: boolean }) {
  const { isDark, colors: page } = useDesignTheme();
  const color = page.text;
  const empty = isDark ? colors.transparent : colors.white;
  const numberOnFilled = isDark ? colors.focusBlue : colors.white;
  return (
    <View style={[styles.circle, { borderColor: color, backgroundColor: isReached ? color : empty }]}>
      <AppText token="bodyText2" weight={isReached ? 700 : 400} color={isReached ? numberOnFilled : color}>
        {number}
      </AppText>
    </View>
  );
});

/**
 * Also the width of a step's column, so that the lines run right up to the circles. The labels are
 * wider and stick out at both sides: unscaled, by (80 - 32) / 2 = 24 points.
 */
const circleSize = 32;

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', marginHorizontal: 20 },
  step: { width: circleSize, alignItems: 'center', gap: 8 },
  circle: {
    width: circleSize,
    height: circleSize,
    borderRadius: circleSize / 2,
    borderWidth: 1.6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: { flex: 1, height: 1, marginTop: circleSize / 2 },
  label: { textAlign: 'center' },
});
