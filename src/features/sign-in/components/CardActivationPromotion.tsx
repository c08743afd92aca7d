import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { prefetchPicture } from '@/design-system/pictures/RemotePicture';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { CardActivationRoutes } from '@/navigation/destinations/CardActivationRoutes';
import { cardActivationImages, signInTexts } from '../texts/signInTexts';

/** For those whose card has just come in the mail, where the store's cards can be activated here. */
export const CardActivationPromotion = observer(function CardActivationPromotion() {
  const { primary } = useDesignTheme().colors;
  const isOffered = LocalStorageService.readClientCapabilities().enableClientCardActivation;
  useEffect(() => {
    if (isOffered) prefetchPicture(cardActivationImages.loginPageBackgroundImage.url);
  }, [isOffered]);
  if (!isOffered) return null;
  const texture = signInTexts.loginActivateCardImageTexture;
  return (
    <WhiteCard style={styles.card}>
      <TapArea
        testID="activateCardButton"
        onPress={() => {
          AdobeAnalyticsServices.adobeTrackAction('Log in', 'Activation Started');
          void CardActivationRoutes.pushCardActivation();
        }}
        style={styles.row}
      >
        <ImageSourceView source={texture} tint={texture.url ? undefined : primary} fit="cover" style={styles.texture} />
        <ImageSourceView source={signInTexts.loginActivateCardImage} style={styles.picture} />
        <View style={styles.words}>
          <AppText token="headline9">{signInTexts.loginActivateCardHeader}</AppText>
          <AppText token="bodyText2">{signInTexts.loginActivateCardDesc}</AppText>
        </View>
        <DesignIcon icon="carat" size={18} color={primary} />
      </TapArea>
    </WhiteCard>
  );
});

const styles = StyleSheet.create({
  card: { padding: 0 },
  texture: { ...StyleSheet.absoluteFill, borderRadius: 20, opacity: 0.15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14 },
  picture: { width: 56, height: 56 },
  words: { flex: 1, gap: 2 },
});
