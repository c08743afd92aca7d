import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Example, ExampleOnBothPages, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { BrandCardTile, tileSize } from './BrandCardTile';
import { CardPicture } from './CardPicture';
import { CardSummaryHeader } from './CardSummaryHeader';

export default observer(function CardsGallery() {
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
    <GalleryPart title="Cards">
      <ExampleOnBothPages name="BrandCardTile">{tile}</ExampleOnBothPages>
      <Example name="CardPicture, and locked">
        <CardPicture width={168} />
        <CardPicture width={168} isLocked />
      </Example>
      <Example name="CardSummaryHeader">
        <CardSummaryHeader lastDigits="4821" />
      </Example>
    </GalleryPart>
  );
});

const styles = StyleSheet.create({ tile: tileSize.forWidth(168) });
