/*
 * Draws the top of the home page: the brand background, the account banner with the button for
 * switching accounts, and the card, which slides in once. The lock state comes from
 * CardLockController and decides whether the card can be tapped. Beside the drawing, the header
 * writes the card's name to secure storage as soon as the account's last digits are known. Banner
 * and card sit inside a brand theme context, so what they draw takes its colours from there.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { CardPicture } from '@/components/brands/CardPicture';
import { AccountHeaderBanner } from '@/components/frames/AccountHeaderBanner';
import { BrandGround } from '@/components/frames/BrandGround';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { useController } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { glide } from '@/design-system/motion/glide';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { CardLockController } from '@/features/card-services/controllers/CardLockController';
import { openCardLock } from '@/features/card-services/controllers/openCardLock';
import { SwitchAccountButton } from './SwitchAccountButton';

/** The card that the page is about, on its own colours. */
export const HomeHeader = observer(function HomeHeader() {
  // The page's own space at the top and sides. The background is laid out with these as negative
  // offsets, so it reaches across that space to the edges, and a scaled 70 further down than the
  // header itself.
  const { top, side } = usePageSpace();
  const { scaledHeight } = DesignSizeScaling;
  // With banners above, the margin takes back the page's top space except for 14: a top of 20
  // gives 14 - 20 = -6. Without banners the full space stays.
  const hasBanners = useController(AlertBannerManager).alerts.length > 0;
  useStoredCardName();
  return (
    // Banners lie between the page and the status bar.
    <View style={{ gap: scaledHeight(16), marginTop: hasBanners ? 14 - top : 0 }}>
      <View
        style={{
          position: 'absolute',
          top: -top,
          left: -side,
          right: -side,
          bottom: -scaledHeight(70),
          zIndex: -1,
        }}
      >
        <BrandGround />
      </View>
      <DesignThemeContext value={themeOnPage('brand', useDesignTheme())}>
        <AccountHeaderBanner leading={<SwitchAccountButton />} />
        <HomeCard width={scaledHeight(132)} />
      </DesignThemeContext>
    </View>
  );
});

/** The cardholder's own card. While that is locked, it leads to where it can be unlocked. */
const HomeCard = observer(function HomeCard({ width }: { width: number }) {
  const { isOwnCardLocked, lockUnlockTitle } = useController(CardLockController);
  // The same picture serves both cases below. Only what is inside the animated view changes when
  // the lock does, so locking or unlocking does not start the slide again.
  const picture = <CardPicture width={width} isLocked={isOwnCardLocked} />;
  return (
    <Animated.View testID="creditCardIconOnTapAction" style={[styles.card, useSlideIn(width)]}>
      {isOwnCardLocked ? (
        <TapArea testID="cardLockedCheck" aria-label={lockUnlockTitle} onPress={() => openCardLock()}>
          {picture}
        </TapArea>
      ) : (
        picture
      )}
    </Animated.View>
  );
});

/** For pages that name the card before its account is loaded. */
function useStoredCardName() {
  const { clientName, clientCardName } = LocalStorageService.readClientCapabilities();
  const lastDigits = useController(SharedDataRepository).value?.accountNoEndingIn;
  // Stays undefined or empty until the last digits are there, and the effect then saves nothing.
  // Digits of 1234 give the client name, a line break, and the card name followed by "•1234".
  const name = lastDigits && `${clientName}\n${clientCardName} •${lastDigits}`;
  // Depends on the finished text, so further renders with the same name do not write to storage
  // again. Nothing waits for the write.
  useEffect(() => {
    if (name) void SecureStorageService.saveCashbackHeader(name);
  }, [name]);
}

/** From the left, and turning to its front. */
function useSlideIn(width: number) {
  // The initialiser function runs on the first render only, so one value lives as long as the
  // component and later renders do not throw the card back to the start.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = glide(progress, { toValue: 1, duration: 1000, easing: Easing.bezier(0.42, 0, 0.58, 1) });
    animation.start();
    // Stops the animation if the header goes away within the second that it runs.
    return () => animation.stop();
  }, [progress]);
  // Both movements follow the same progress. For a width of 132 the card starts 66 to the left and
  // turned by 34 degrees, and ends at 0 for both. The perspective stands first in the list so that
  // the turn is seen in depth.
  return {
    transform: [
      { perspective: 1000 },
      { translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [-width / 2, 0] }) },
      { rotateY: progress.interpolate({ inputRange: [0, 1], outputRange: ['34deg', '0deg'] }) },
    ],
  };
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', boxShadow: '0 6px 16px rgba(0, 0, 0, 0.25)', borderRadius: 8 },
});
