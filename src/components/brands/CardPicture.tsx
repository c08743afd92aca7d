import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { image, pageTexts } from '@/content/pageTexts';
import { picturePathOf } from '@/core/brand/BrandModel';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { colors } from '@/design-system/theme/colors';

const texts = pageTexts('secureHomePage', {
  card: image('secure-home-card-animation-image', 'assets/images/ui_images/card-animation.png'),
  lockedCard: image('locked-state-credit-card-image', 'assets/images/ui_images/card-animation.png'),
});

interface CardPictureProps {
  width: number;
  isLocked?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The card of the signed-in account, as it lies in the cardholder's purse. */
export const CardPicture = observer(function CardPicture({ width, isLocked = false, style }: CardPictureProps) {
  const { url, assetPath } = isLocked ? texts.lockedCard : texts.card;
  const badge = width * 0.3;
  return (
    <View style={[{ width, aspectRatio: 1.586 }, style]}>
      <ImageSourceView
        source={{ url: url ?? chosenPicture(), assetPath }}
        style={[styles.card, { borderRadius: width * 0.05 }]}
      />
      {/* The bank's own picture of a locked card shows that already. */}
      {isLocked && !url ? (
        <View style={[styles.badge, { width: badge, height: badge, borderRadius: badge, margin: -badge / 4 }]}>
          <DesignIcon icon="lock" size={badge * 0.6} color={colors.textNavy} />
        </View>
      ) : null}
    </View>
  );
});

/** With it the cardholder has chosen this card. */
function chosenPicture(): string | null {
  const brand = BrandRepository.selectedBrands.find(({ brandId }) => brandId === CurrentBrand.brandKey);
  const path = brand && picturePathOf(brand);
  return path ? EnvironmentEndpoints.contentBaseUrl + path : null;
}

const styles = StyleSheet.create({
  card: { flex: 1 },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    boxShadow: '0 2px 6px rgba(19, 41, 75, 0.3)',
  },
});
