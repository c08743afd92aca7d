import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { ConsentManager } from '@/analytics/consent/ConsentManager';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { PaginationIndicator } from '@/components/indicators/PaginationIndicator';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { colors } from '@/design-system/theme/colors';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { router } from '@/navigation/Router';
import { useSystemBack } from '@/navigation/useSystemBack';
import { OnboardingAnimationSlide } from '../components/OnboardingAnimationSlide';
import { OnboardingAnimationsController } from '../controllers/OnboardingAnimationsController';
import { onboardingTexts } from '../texts/onboardingTexts';

const consentBannerAfterMs = 3000;

/** The first thing that a new cardholder sees. Whoever is signed in comes from the help and goes back there. */
export const OnboardingPage = observer(function OnboardingPage() {
  const [onboarding] = useState(() => new OnboardingAnimationsController());
  const { side, bottom } = usePageSpace();
  const swipe = useSwipe(onboarding.next, onboarding.back);
  useSystemBack(onboarding.back);
  // Whoever has gone on by then is asked all the same.
  useEffect(() => void setTimeout(ConsentManager.showBannerIfNeeded, consentBannerAfterMs), []);

  function leave() {
    if (session.isOpen) return void router.pop();
    LocalStorageService.setOnboardingSeen();
    void SignInRoutes.goSignIn();
  }

  const { slides, currentIndex, movingBack, isLast } = onboarding;
  return (
    <View style={styles.page} {...swipe}>
      <OnboardingAnimationSlide key={currentIndex} slide={slides[currentIndex]} movingBack={movingBack} />
      <View style={[styles.controls, { left: side, right: side, bottom }]}>
        <PaginationIndicator
          axis="vertical"
          count={slides.length}
          currentIndex={currentIndex}
          activeLength={DesignSizeScaling.scaledHeight(40)}
          thickness={DesignSizeScaling.scaledHeight(10)}
        />
        <PrimaryButton size="mediumSmall" step={currentIndex} onPress={isLast ? leave : onboarding.next}>
          {isLast ? onboardingTexts.getStartedCta : onboardingTexts.nextCta}
        </PrimaryButton>
      </View>
    </View>
  );
});

const shortestSwipe = 50;

/** Handlers for a view on which people swipe to the next or back to the former page. */
function useSwipe(next: () => void, back: () => void) {
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > Math.abs(dy),
      onPanResponderRelease: (_event, { dx }) => {
        if (dx < -shortestSwipe) next();
        if (dx > shortestSwipe) back();
      },
    }),
  );
  return responder.panHandlers;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white, overflow: 'hidden' },
  controls: { position: 'absolute', flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
