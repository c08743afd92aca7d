import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ExampleOnBothPages, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { BrandCardTile, tileSize } from './BrandCardTile';

export default observer(function BrandCardTileGallery() {
  const [isSelected, setSelected] = useState(true);
  const tile = (
    <BrandCardTile
      picturePath="/dam/tesselmobile/cards/harborhome.svg"
      name="Harbor Home"
      isSelected={isSelected}
      aria-label="Harbor Home"
      onPress={() => setSelected(!isSelected)}
      style={styles.tile}
    />
  );
  return (
    <GalleryPart title="Cards of brands">
      <ExampleOnBothPages name="BrandCardTile">{tile}</ExampleOnBothPages>
    </GalleryPart>
  );
});

const styles = StyleSheet.create({ tile: tileSize.forWidth(168) });
