import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { BrandCardTile, tileSize } from '@/components/brands/BrandCardTile';
import { nameOfBrand, picturePathOf } from '@/core/brand/BrandModel';
import { BrandRepository, switchBrand } from '@/core/brand/BrandRepository';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { Carousel } from './Carousel';

/** The cards that the cardholder has added. The one in the middle is the one to sign in to. */
export const SavedCardsCarousel = observer(function SavedCardsCarousel({ height }: { height: number }) {
  const { selectedBrands } = BrandRepository;
  const current = selectedBrands.findIndex(({ brandId }) => brandId === CurrentBrand.brandKey);
  if (current < 0) return null;

  const size = tileSize.forHeight(height);
  return (
    <View testID="loginCarouselSlider">
      <Carousel
        count={selectedBrands.length}
        index={current}
        onSelect={select}
        step={size.width * 0.92}
        height={height}
        renderItem={index => {
          const brand = selectedBrands[index];
          const name = nameOfBrand(brand);
          const isCurrent = index === current;
          return (
            <BrandCardTile
              testID="brandSelectorCardItem"
              picturePath={picturePathOf(brand)}
              name={name}
              isSelected={isCurrent}
              aria-label={`${isCurrent ? 'Selected' : 'Select'} ${name}`}
              onPress={() => select(index)}
              style={size}
            />
          );
        }}
      />
    </View>
  );
});

function select(index: number) {
  console.info(`Carousel: Index changed to ${index}`);
  switchBrand(BrandRepository.selectedBrands[index]);
}
