import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { Example, GalleryPart } from '../gallery/GalleryPart';
import { builtInPictures } from './builtInPictures';
import { ImageSourceView } from './ImageSourceView';

const missingUrl = `${EnvironmentEndpoints.contentBaseUrl}/missing.png`;

export default observer(function PictureGallery() {
  return (
    <GalleryPart title="Pictures">
      <Example name="A picture that the bank's server does not have">
        <ImageSourceView
          source={{ url: missingUrl, assetPath: 'assets/images/icons/icon_coin.png' }}
          style={styles.small}
        />
      </Example>
      <View style={styles.grid}>
        {Object.keys(builtInPictures).map(assetPath => (
          <Example key={assetPath} name={assetPath.replace(/.*\//, '')}>
            <ImageSourceView source={{ url: null, assetPath }} style={styles.picture} />
          </Example>
        ))}
      </View>
    </GalleryPart>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  small: { width: 59, height: 59 },
  picture: { width: 150, height: 150, backgroundColor: '#F4F5F5' },
});
