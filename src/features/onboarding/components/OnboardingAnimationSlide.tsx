/*
 * Draws one slide of the introduction: a scene that fills the screen, with title and description
 * fading in above it. The direction of travel steers both, since movingBack starts the scene at
 * its end and gives the fade a smaller number.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EntryContext, useEntryAnimation } from '@/components/motion/EntryAnimation';
import { EntryBlock } from '@/components/motion/EntryBlock';
import type { OnboardingAnimationItem } from '@/content/OnboardingAnimations';
import { withLineBreaks } from '@/content/pageTexts';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { AppText } from '@/design-system/text/AppText';
import { OnboardingScene } from './OnboardingScene';

interface OnboardingAnimationSlideProps {
  /**
   * May be missing: the words are then blank, while the scene is still drawn.
   */
  slide?: OnboardingAnimationItem;
  /** The cardholder has seen it already, so it stands still at once. */
  movingBack: boolean;
}

/** One slide of the introduction. Give each its own key: it begins when it is first drawn. */
export const OnboardingAnimationSlide = observer(function OnboardingAnimationSlide(
  props: OnboardingAnimationSlideProps,
) {
  const { slide, movingBack } = props;
  const entry = useEntryAnimation('fade', movingBack ? 100 : 1500);
  const { top } = useSafeAreaInsets();
  // The words stay 8 below the safe area and no higher than the design's 66. If 66 scales to
  // itself, an inset of 20 gives 66 and an inset of 59 gives 67.
  return (
    <View
      testID={movingBack ? 'animatedLoaderAssetReverse' : 'animatedLoaderAssetForward'}
      style={StyleSheet.absoluteFill}
    >
      <OnboardingScene animation={slide?.localLottie ?? ''} isAtEnd={movingBack} />
      <EntryContext value={entry}>
        <EntryBlock fadeOnly style={{ paddingTop: Math.max(top + 8, DesignSizeScaling.scaledHeight(66)) }}>
          <View aria-live="polite" style={{ gap: DesignSizeScaling.scaledHeight(18) }}>
            <AppText role="heading" token="headline4" style={styles.text}>
              {withLineBreaks(slide?.title ?? '')}
            </AppText>
            <AppText token="bodyText2" style={styles.text}>
              {withLineBreaks(slide?.description ?? '')}
            </AppText>
          </View>
        </EntryBlock>
      </EntryContext>
    </View>
  );
});

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
