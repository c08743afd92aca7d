import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { BeforeSignInPage } from '@/components/frames/BeforeSignInPage';
import { BrandGround } from '@/components/frames/BrandGround';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { useTimeLimit } from '@/features/sign-in/components/useTimeLimit';
import { IdCodeRoutes } from '@/navigation/destinations/IdCodeRoutes';
import type { FoundUsernameArgs } from '@/navigation/destinations/RecoveryRoutes';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { askWhenConnected } from '../controllers/askWhenConnected';
import { showForgotAlert } from '../controllers/showForgotAlert';
import { startPasswordReset } from '../data/startPasswordReset';
import { foundYouTexts as texts } from '../texts/forgotTexts';

/** Tells somebody their user name. */
export const FoundYouPage = observer(function FoundYouPage({ extra: { username } }: PageProps<FoundUsernameArgs>) {
  useTrackedPage('Found You Page');
  useSurveyScreen('/forgot-username-or-password/found-username');
  useTimeLimit();
  useEffect(
    () => AdobeAnalyticsServices.adobeTrackAction('Found You Page', 'Forgot Credential Username Displayed'),
    [],
  );
  return (
    <BeforeSignInPage
      title={texts.foundYouTitle}
      background={texts.foundYouBackground}
      wave={texts.foundYouWaveImage}
      onBack={() => router.pop()}
      buttons={
        <>
          <PrimaryButton
            testID="foundYouPrimaryButtonKey"
            aria-label={texts.foundYouForgotCtaAccessibility}
            onPress={() => resetPassword(username)}
          >
            {texts.foundYouForgotCta}
          </PrimaryButton>
          <SecondaryButton
            testID="foundYouSecondaryButtonKey"
            aria-label={texts.foundYouContinueCtaAccessibility}
            onPress={SignInRoutes.goSignIn}
          >
            {texts.foundYouContinueCta}
          </SecondaryButton>
        </>
      }
    >
      <DesignHtmlText
        html={ContentPlaceholders.fill(texts.foundYouPhoneNumber, { stripPhoneParagraphs: true })}
        token="bodyText1"
      />
      <FoundUsernameCard username={username} />
    </BeforeSignInPage>
  );
});

const resetPassword = (username: string) =>
  askWhenConnected(async () => {
    const reset = await startPasswordReset(username);
    return () => (reset.isRight() ? IdCodeRoutes.goRequestIdCode(reset.value) : showForgotAlert(reset.value.message));
  });

const FoundUsernameCard = observer(function FoundUsernameCard({ username }: { username: string }) {
  const { onHeader } = useDesignTheme().colors;
  return (
    <View style={styles.card}>
      <BrandGround />
      <AppText token="bodyText2" color={onHeader}>
        {texts.foundYouUsername}
      </AppText>
      <AppText testID="username" token="headline6" numberOfLines={2} color={onHeader} style={styles.username}>
        {username}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 8,
    paddingVertical: 32,
    paddingHorizontal: 20,
    borderRadius: 20,
    overflow: 'hidden',
  },
  username: { textAlign: 'center' },
});
