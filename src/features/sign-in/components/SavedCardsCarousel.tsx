import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { BrandCardTile } from '@/components/brands/BrandCardTile';
import type { BrandModel } from '@/core/brand/BrandModel';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { switchBrand } from '@/core/brand/switchBrand';
import { Carousel } from './Carousel';

/** What a card is wide for its height. */
const cardShape = 1.586;
/** The tile's frame around the card. */
const frame = { width: 30, height: 27 };

/** The cards that the cardholder has added. The one in the middle is the one to sign in to. */
export const SavedCardsCarousel = observer(function SavedCardsCarousel({ height }: { height: number }) {
  const { selectedBrands } = BrandRepository;
  const current = selectedBrands.findIndex(({ brandId }) => brandId === CurrentBrand.brandKey);
  if (current < 0) return null;

  const width = (height - frame.height) * cardShape + frame.width;
  return (
    <View testID="loginCarouselSlider">
      <Carousel
        count={selectedBrands.length}
        index={current}
        onSelect={select}
        step={width * 0.92}
        height={height}
        renderItem={index => {
          const { picturePath, name } = faceOf(selectedBrands[index]);
          const isCurrent = index === current;
          return (
            <BrandCardTile
              testID="brandSelectorCardItem"
              picturePath={picturePath}
              isSelected={isCurrent}
              aria-label={`${isCurrent ? 'Selected' : 'Select'} ${name}`}
              onPress={() => select(index)}
              style={{ width, height }}
            />
          );
        }}
      />
    </View>
  );
});

const select = (index: number) => switchBrand(BrandRepository.selectedBrands[index]);

/** A brand with several cards has a picture and a name of its own. */
function faceOf({ supportedCards: [card, ...others], brandImage, accessibilityText }: BrandModel) {
  return card && others.length === 0
    ? { picturePath: card.cardArt.path, name: card.accessibilityText }
    : { picturePath: brandImage.path, name: accessibilityText };
}
