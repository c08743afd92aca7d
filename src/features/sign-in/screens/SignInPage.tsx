import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { PageScrollView } from '@/components/frames/PageScroll';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { WaveFoot } from '@/components/frames/WaveFoot';
import { laterPart } from '@/components/loader/laterPart';
import { AfterFirstFrame } from '@/components/motion/AfterFirstFrame';
import { AppVersionLabel } from '@/components/texts/AppVersionLabel';
import { applySelectedBrand } from '@/core/brand/BrandRepository';
import { controllerOf, useController } from '@/core/scopes/useController';
import { TertiaryButton } from '@/design-system/buttons/DesignButton';
import { colors } from '@/design-system/theme/colors';
import type { SignInRouteArgs } from '@/navigation/destinations/SignInRoutes';
import { TermsRoutes } from '@/navigation/destinations/TermsRoutes';
import type { PageProps } from '@/navigation/Route';
import { signOut } from '@/navigation/signOut';
import { appVersion } from '@/platform/appVersion';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { CardActivationPromotion } from '../components/CardActivationPromotion';
import { SignInForm } from '../components/SignInForm';
import { SignInHeader } from '../components/SignInHeader';
import { LoginController } from '../controllers/LoginController';
import { offerUpdate } from '../controllers/offerUpdate';
import { expiredCodeTexts, signInTexts } from '../texts/signInTexts';

const AlertBanner = laterPart(parts => parts.AlertBanner);
const AppMaintenanceScreen = laterPart(parts => parts.AppMaintenanceScreen);

export const SignInPage = observer(function SignInPage({ extra }: PageProps<SignInRouteArgs | undefined>) {
  const banners = useController(AlertBannerManager);
  const { side, gap } = usePageSpace();
  useTrackedPage('Log in');
  // A link can lead here from an open account. Whoever sees this page takes it for closed.
  useEffect(() => void signOut(), []);
  useEffect(applySelectedBrand, []);
  useEffect(() => banners.loadPublicAlerts(), [banners]);
  useEffect(offerUpdate, []);
  useEffect(() => void controllerOf(LoginController).startWithBiometrics(), []);
  useEffect(() => {
    if (!extra?.sessionExpired) return;
    // Not `banners`: with a new session there are new ones, to which an old code is no news.
    controllerOf(AlertBannerManager).addAlert({
      alertType: 'importantAlert',
      alertTitle: expiredCodeTexts.expireMfaErrorTitle,
      content: expiredCodeTexts.expireMfaErrorTitleHtml,
    });
  }, [extra]);

  if (banners.closingNotice) return <AppMaintenanceScreen notice={banners.closingNotice} />;
  return (
    <View style={styles.page}>
      <PageScrollView>
        <SignInHeader>
          {banners.alerts.length > 0 ? (
            <View style={styles.banners}>
              <AlertBanner />
            </View>
          ) : null}
        </SignInHeader>
        <AfterFirstFrame>
          <View style={[styles.body, { gap, paddingHorizontal: side }]}>
            <SignInForm />
            <CardActivationPromotion />
            <View>
              <TertiaryButton
                size="mediumSmall"
                testID="loginTermOnTap"
                onPress={() => {
                  void HapticFeedbackHelper.play('heavy');
                  void TermsRoutes.pushTerms();
                }}
              >
                {signInTexts.loginPolicyAndTermsCta}
              </TertiaryButton>
              <AppVersionLabel version={appVersion} />
            </View>
          </View>
          <View style={styles.foot}>
            <WaveFoot source={signInTexts.loginPageWaveImage} />
          </View>
        </AfterFirstFrame>
      </PageScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  banners: { marginBottom: 6 },
  body: { paddingTop: 10 },
  foot: { marginTop: 'auto' },
});
