import { observer } from 'mobx-react-lite';
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrandCardTile } from '@/components/brands/BrandCardTile';
import { AnimatedLoaderView } from '@/components/loader/AnimatedLoaderView';
import { FailureNotice } from '@/components/loader/FailureNotice';
import { fillText } from '@/content/placeholders/fillValues';
import { commonTexts } from '@/content/tables/commonTexts';
import { type BrandModel, nameOfBrand } from '@/core/brand/BrandModel';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { announce } from '@/platform/announce';
import type { BrandGridController } from '../controllers/BrandGridController';
import type { BrandSelectionController } from '../controllers/BrandSelectionController';
import { selectionTexts } from '../texts/brandTexts';
import { showCardPicker } from './showCardPicker';

interface BrandGridProps {
  grid: BrandGridController;
  selection: BrandSelectionController;
}

/** Drawn above and below the screen, so that fast scrolling meets no empty place. */
const spareRows = 6;

/** The cards of all brands, two beside each other. Only those near the screen exist. */
export const BrandGrid = observer(function BrandGrid({ grid, selection }: BrandGridProps) {
  const { firstRow, shownRows } = grid;
  // The page's first frame and a jump to a letter wait for the rows on the screen, but not for the spare ones.
  const lastFirstRow = useDeferredValue(firstRow, -spareRows - shownRows);
  const rows = new Set([
    ...rowsFrom(firstRow, shownRows),
    ...rowsFrom(lastFirstRow - spareRows, shownRows + 2 * spareRows),
  ]);
  return (
    <>
      <View style={{ height: grid.height }}>
        {[...rows]
          .sort((a, b) => a - b)
          .flatMap(grid.tilesOfRow)
          .map(({ brand, left, top }) => (
            <View key={brand.brandId} testID={brand.brandId} style={[styles.place, grid.tileSize, { left, top }]}>
              <BrandTile brand={brand} selection={selection} />
            </View>
          ))}
      </View>
      {selection.isListMissing ? (
        <View style={styles.missing}>
          {selection.isLoading ? (
            <AnimatedLoaderView />
          ) : (
            <FailureNotice onTryAgain={selection.loadMissingLists}>{commonTexts.oopsTryAgain}</FailureNotice>
          )}
        </View>
      ) : null}
    </>
  );
});

const BrandTile = observer(function BrandTile({
  brand,
  selection,
}: { brand: BrandModel } & Pick<BrandGridProps, 'selection'>) {
  const isSelected = selection.isBrandSelected(brand);
  const name = nameOfBrand(brand);
  return (
    <BrandCardTile
      testID="brandSelectorCardItem"
      picturePath={brand.brandImage.path}
      name={name}
      isSelected={isSelected}
      aria-label={isSelected ? name : `Select ${name}`}
      onPress={() => choose(brand, selection)}
      style={styles.tile}
    >
      {isSelected ? (
        <ImageSourceView
          testID="brandSelectorCardCheckmark"
          source={selectionTexts.multiBrandCardSelectCheckImg}
          style={styles.badge}
        />
      ) : null}
    </BrandCardTile>
  );
});

const rowsFrom = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => first + index).filter(row => row >= 0);

function choose(brand: BrandModel, selection: BrandSelectionController) {
  const [card, ...others] = brand.supportedCards;
  if (others.length > 0) return showCardPicker(brand, selection);
  selection.toggleCard(brand, card);
  const { brandSelectedAccessibility, brandDeselectedAccessibility } = selectionTexts;
  const text = selection.isBrandSelected(brand) ? brandSelectedAccessibility : brandDeselectedAccessibility;
  announce(fillText(text, { value: nameOfBrand(brand) }));
}

const styles = StyleSheet.create({
  missing: { alignItems: 'center', padding: 28 },
  place: { position: 'absolute' },
  tile: { flex: 1 },
  badge: { position: 'absolute', top: 0, right: 4, width: 30, height: 30 },
});
