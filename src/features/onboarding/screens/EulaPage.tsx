import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { PageFrame } from '@/components/frames/PageFrame';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { AppText } from '@/design-system/text/AppText';
import { BrandRoutes } from '@/navigation/destinations/BrandRoutes';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';
import { signOut } from '@/navigation/signOut';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { AgreementBox } from '../components/AgreementBox';
import { EulaCarousel } from '../components/EulaCarousel';
import { EulaAcceptance } from '../controllers/EulaAcceptance';
import { eulaTexts } from '../texts/eulaTexts';

export const EulaPage = observer(function EulaPage() {
  useTrackedPage('EULA');
  useSurveyScreen('/eula');
  const iconSize = DesignSizeScaling.scaledWidth(59);

  async function agree() {
    EulaAcceptance.accept();
    await signOut();
    await (BrandRepository.savedBrands.length > 0 ? SignInRoutes.goSignIn() : BrandRoutes.goIntro());
  }

  return (
    <PageFrame background={eulaTexts.eulaBackground}>
      <View style={styles.header}>
        <ImageSourceView source={eulaTexts.eulaCoinIcon} style={{ width: iconSize, height: iconSize }} />
        <AppText role="heading" token="headline3">
          {eulaTexts.eulaHeader}
        </AppText>
        <AppText token="bodyText2" style={styles.centred}>
          {eulaTexts.eulaHeaderSubText}
        </AppText>
      </View>
      <AgreementBox />
      <View style={styles.centre}>
        <PrimaryButton testID="eulaAgreeButton" aria-label={eulaTexts.eulaAgreeCtaAccessibility} onPress={agree}>
          {eulaTexts.eulaAgreeCta}
        </PrimaryButton>
      </View>
      <EulaCarousel />
      <DesignHtmlText
        html={eulaTexts.eulaDoNotAgreeText}
        token="bodyText2"
        textAlign="center"
        onLinkTap={ExternalLinkLauncher.openLink}
      />
    </PageFrame>
  );
});

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 12 },
  centre: { alignItems: 'center' },
  centred: { textAlign: 'center' },
});
