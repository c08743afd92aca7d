import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { PageFrame } from '@/components/frames/PageFrame';
import { AnimatedLoaderView } from '@/components/loader/AnimatedLoaderView';
import { prefetchGlobalContent } from '@/content/fetching/prefetchContent';
import { fillText } from '@/content/placeholders/fillValues';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { withTimeLimit } from '@/core/util/withTimeLimit';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { colors } from '@/design-system/theme/colors';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { addCards, keepOneCard } from '../controllers/addCards';
import { existingUserTexts, newUserTexts } from '../texts/introTexts';

const longestWaitMs = 5000;

/** Tells that the app serves several cards, before anybody has chosen one. */
export const MultiBrandIntroPage = observer(function MultiBrandIntroPage() {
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
  const logoSize = Math.min(85, DesignSizeScaling.scaledHeight(85));
  if (!isReady) {
    return (
      <View style={styles.waiting}>
        <AnimatedLoaderView />
      </View>
    );
  }
  return (
    <PageFrame
      entry="shortRise"
      background={texts.multiBrandIntroBackground}
      footer={<Choices isNewUser={isNewUser} />}
    >
      <View style={styles.header}>
        <ImageSourceView source={texts.multiBrandIntroTesselLogo} style={{ width: logoSize, height: logoSize }} />
        <AppText role="heading" token="headline3">
          {texts.multiBrandIntroTitle}
        </AppText>
        <AppText token="bodyText3" style={styles.description}>
          {texts.multiBrandIntroDescription}
        </AppText>
      </View>
      <NamedGroup
        role="list"
        aria-label={fillText(existingUserTexts.multiBrandIntroListItems, { value: steps.length })}
        style={styles.steps}
      >
        {steps.map((step, index) => (
          <View key={index} role="listitem" style={styles.step}>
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
      </NamedGroup>
    </PageFrame>
  );
});

const Choices = observer(function Choices({ isNewUser }: { isNewUser: boolean }) {
  const { multiBrandIntroAddNowCta, multiBrandIntroAddNowCtaAccessibility } = newUserTexts;
  const { multiBrandIntroContinueCta, multiBrandIntroContinueCtaAccessibility } = existingUserTexts;
  return (
    <TwoButtonColumn>
      <PrimaryButton
        testID="brandSelectorAddNowButton"
        aria-label={isNewUser ? multiBrandIntroAddNowCtaAccessibility : multiBrandIntroContinueCtaAccessibility}
        onPress={() => addCards({ isNewUser })}
      >
        {isNewUser ? multiBrandIntroAddNowCta : multiBrandIntroContinueCta}
      </PrimaryButton>
      {isNewUser ? null : (
        <SecondaryButton
          testID="brandSelectorSkipButton"
          aria-label={existingUserTexts.multiBrandIntroSkipCtaAccessibility}
          onPress={keepOneCard}
        >
          {existingUserTexts.multiBrandIntroSkipCta}
        </SecondaryButton>
      )}
    </TwoButtonColumn>
  );
});

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  header: { alignItems: 'center', gap: 12 },
  description: { opacity: 0.7, textAlign: 'center' },
  steps: { gap: 24, marginTop: 20 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  badge: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
});
