import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { BrandGround } from '@/components/frames/BrandGround';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { AfterFirstFrame } from '@/components/motion/AfterFirstFrame';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';
import { BrandRoutes } from '@/navigation/destinations/BrandRoutes';
import { signInTexts } from '../texts/signInTexts';
import { CoinBadge } from './CoinBadge';
import { SavedCardsCarousel } from './SavedCardsCarousel';

/** The greeting and the saved cards, in the colours of the card that is on. */
export const SignInHeader = observer(function SignInHeader({ children }: { children: ReactNode }) {
  const { top, side } = usePageSpace();
  const theme = themeOnPage('brand', useDesignTheme());
  const { onHeader } = theme.colors;
  const { scaledHeight } = DesignSizeScaling;
  const cardsHeight = Math.max(96, scaledHeight(138));
  return (
    <View style={{ paddingTop: top }}>
      <BrandGround pictureUrl={signInTexts.loginBackgroundImage.url} />
      <DesignThemeContext value={theme}>{children}</DesignThemeContext>
      <View style={[styles.bar, { paddingHorizontal: side }]}>
        <AfterFirstFrame>
          <CoinBadge />
          <AddCardsButton />
        </AfterFirstFrame>
      </View>
      <View style={[styles.greeting, { paddingHorizontal: side, marginVertical: scaledHeight(14) }]}>
        <AppText role="heading" token="headline4" color={onHeader}>
          {signInTexts.loginHeader}
        </AppText>
        <AppText token="bodyText2" color={onHeader}>
          {signInTexts.loginWelcomeText}
        </AppText>
      </View>
      <View style={{ height: cardsHeight }}>
        <AfterFirstFrame>
          <SavedCardsCarousel height={cardsHeight} />
        </AfterFirstFrame>
      </View>
      <View style={styles.pointer} />
    </View>
  );
});

const AddCardsButton = observer(function AddCardsButton() {
  const { onHeader } = useDesignTheme().colors;
  return (
    <TapArea
      testID="loginAddOrRemoveButton"
      hitSlop={touchSlop(150, 32)}
      onPress={() => {
        AdobeAnalyticsServices.adobeTrackAction('Log in', 'Login Add or Remove Cards');
        void BrandRoutes.pushBrandSelection();
      }}
      style={[styles.addCards, { borderColor: `${onHeader}99`, outlineColor: onHeader }]}
    >
      <DesignIcon icon="plus" size={16} color={onHeader} />
      <AppText token="bodyText2" weight={600} color={onHeader}>
        {signInTexts.addOrRemoveCard}
      </AppText>
    </TapArea>
  );
});

const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  greeting: { gap: 2 },
  addCards: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
  },
  // The form's own white points up at the card that it is for.
  pointer: {
    alignSelf: 'center',
    borderWidth: 12,
    borderTopWidth: 0,
    borderColor: colors.transparent,
    borderBottomColor: colors.white,
  },
});
