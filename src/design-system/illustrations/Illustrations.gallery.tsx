import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Example, GalleryPart } from '../gallery/GalleryPart';
import { CoverIllustrationPainter } from './CoverIllustrationPainter';

export default observer(function IllustrationsGallery() {
  return (
    <GalleryPart title="Illustrations">
      <Example name="Instead of the page in the app switcher">
        <View style={styles.screen}>
          <CoverIllustrationPainter />
        </View>
      </Example>
    </GalleryPart>
  );
});

// As wide as the page, without the space at its sides.
const styles = StyleSheet.create({ screen: { marginHorizontal: -20 } });
