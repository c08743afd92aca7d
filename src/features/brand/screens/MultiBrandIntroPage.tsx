import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { PageFrame } from '@/components/frames/PageFrame';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { AnimatedLoaderView } from '@/components/loader/AnimatedLoaderView';
import { prefetchGlobalContent } from '@/content/fetching/prefetchContent';
import { fillText } from '@/content/placeholders/fillValues';
import { withTimeLimit } from '@/core/network/http';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { addCards } from '../controllers/addCards';
import { keepOneCard } from '../controllers/keepOneCard';
import { existingUserTexts, newUserTexts } from '../introTexts';

const longestWaitMs = 5000;

/** Tells that the app serves several cards, before anybody has chosen one. */
export const MultiBrandIntroPage = observer(function MultiBrandIntroPage() {
  const space = usePageSpace();
  const [isNewUser] = useState(() => LocalStorageService.hasNoClientCapabilities);
  const [isReady, setReady] = useState(isNewUser);
  useTrackedPage('Add Card Instruction', { guest: true });
  useSurveyScreen('Multi brand Info Screen');
  useEffect(() => {
    if (isNewUser) return;
    // Whoever comes from an older app has no words for this page yet; they should not change before their eyes.
    const content = withTimeLimit(prefetchGlobalContent(), longestWaitMs);
    void content.catch(() => undefined).then(() => setReady(true));
  }, [isNewUser]);

  const texts = isNewUser ? newUserTexts : existingUserTexts;
  const steps = [texts.multiBrandNumberedIntro1, texts.multiBrandNumberedIntro2, texts.multiBrandNumberedIntro3];
  if (!isReady) {
    return (
      <View style={styles.waiting}>
        <AnimatedLoaderView />
      </View>
    );
  }
  return (
    <PageFrame entry="shortRise" background={texts.multiBrandIntroBackground}>
      <View style={[styles.page, { minHeight: screenSize.height - space.top - space.bottom }]}>
        <View style={styles.header}>
          <ImageSourceView source={texts.multiBrandIntroTesselLogo} style={styles.logo} />
          <AppText role="heading" token="headline3">
            {texts.multiBrandIntroTitle}
          </AppText>
          <AppText token="bodyText3" style={styles.description}>
            {texts.multiBrandIntroDescription}
          </AppText>
        </View>
        <View
          role="list"
          aria-label={fillText(existingUserTexts.multiBrandIntroListItems, { value: steps.length })}
          style={styles.steps}
        >
          {steps.map((step, index) => (
            <View key={step} role="listitem" style={styles.step}>
              <View style={styles.badge}>
                <ImageSourceView source={texts.multiBrandIntroEclipseIcon} style={StyleSheet.absoluteFill} />
                <AppText token="headline10" letterSpacing={0} color={colors.white}>
                  {index + 1}
                </AppText>
              </View>
              <AppText token="subtitle3" style={styles.words}>
                {step}
              </AppText>
            </View>
          ))}
        </View>
        <TwoButtonColumn>
          {isNewUser ? (
            <PrimaryButton
              testID="brandSelectorAddNowButton"
              aria-label={newUserTexts.multiBrandIntroAddNowCtaAccessibility}
              onPress={() => addCards({ isNewUser })}
            >
              {newUserTexts.multiBrandIntroAddNowCta}
            </PrimaryButton>
          ) : (
            <>
              <PrimaryButton testID="brandSelectorAddNowButton" onPress={() => addCards({ isNewUser })}>
                {existingUserTexts.multiBrandIntroContinueCta}
              </PrimaryButton>
              <SecondaryButton testID="brandSelectorSkipButton" onPress={keepOneCard}>
                {existingUserTexts.multiBrandIntroSkipCta}
              </SecondaryButton>
            </>
          )}
        </TwoButtonColumn>
      </View>
    </PageFrame>
  );
});

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  page: { justifyContent: 'space-between', gap: 32 },
  header: { alignItems: 'center', gap: 12 },
  logo: { width: 85, height: 85 },
  description: { opacity: 0.7, textAlign: 'center' },
  steps: { gap: 24 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  badge: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
});
