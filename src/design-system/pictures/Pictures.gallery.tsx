import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { Example, GalleryPart } from '../gallery/GalleryPart';
import { AppText } from '../text/AppText';
import { colors } from '../theme/colors';
import { builtInPictures } from './builtInPictures';
import { ImageSourceView } from './ImageSourceView';

const missingUrl = `${EnvironmentEndpoints.contentBaseUrl}/missing.png`;

export default observer(function PicturesGallery() {
  return (
    <GalleryPart title="Pictures">
      <Example name="A picture that the bank's server does not have">
        <ImageSourceView
          source={{ url: missingUrl, assetPath: 'assets/images/icons/icon_coin.png' }}
          style={styles.coin}
        />
      </Example>
      <View style={styles.grid}>
        {Object.keys(builtInPictures).map(assetPath => (
          <View key={assetPath} style={styles.cell}>
            <ImageSourceView source={{ url: null, assetPath }} style={styles.picture} />
            <AppText size={8} letterSpacing={0}>
              {assetPath.replace(/.*\//, '')}
            </AppText>
          </View>
        ))}
      </View>
    </GalleryPart>
  );
});

const styles = StyleSheet.create({
  coin: { width: 59, height: 59 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  cell: { width: '30%', gap: 4 },
  picture: { aspectRatio: 1, backgroundColor: colors.bandGrey },
});
