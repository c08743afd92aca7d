import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { CardActivationRoutes } from '@/navigation/destinations/CardActivationRoutes';
import { signInTexts } from '../signInTexts';

/** For those whose card has just come in the mail, where the store's cards can be activated here. */
export const CardActivationPromotion = observer(function CardActivationPromotion() {
  const { primary } = useDesignTheme().colors;
  if (!LocalStorageService.readClientCapabilities().enableClientCardActivation) return null;
  return (
    <TapArea
      testID="activateCardButton"
      onPress={() => {
        AdobeAnalyticsServices.adobeTrackAction('Log in', 'Activation Started');
        void CardActivationRoutes.pushCardActivation();
      }}
      style={styles.card}
    >
      <ImageSourceView source={signInTexts.loginActivateCardImage} style={styles.picture} />
      <View style={styles.words}>
        <AppText token="headline9">{signInTexts.loginActivateCardHeader}</AppText>
        <AppText token="bodyText2">{signInTexts.loginActivateCardDesc}</AppText>
      </View>
      <DesignIcon icon="carat" size={18} color={primary} />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px rgba(19, 41, 75, 0.14)',
  },
  picture: { width: 56, height: 56 },
  words: { flex: 1, gap: 2 },
});
