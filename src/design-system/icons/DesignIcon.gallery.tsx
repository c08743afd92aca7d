import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { tesselIconKeys } from '@/content/icons/TesselIconKey';
import { Example, GalleryPart } from '../gallery/GalleryPart';
import { AppText } from '../text/AppText';
import { useDesignTheme } from '../theme/useDesignTheme';
import { DesignIcon } from './DesignIcon';
import { IconDisc } from './IconDisc';

export default observer(function DesignIconGallery() {
  return (
    <GalleryPart title="Icons">
      <IconGrid />
      <Example name="IconDisc">
        <IconDisc icon="success1" />
      </Example>
    </GalleryPart>
  );
});

const IconGrid = observer(function IconGrid() {
  const { primary } = useDesignTheme().colors;
  return (
    <View style={styles.grid}>
      {tesselIconKeys.map(key => (
        <View key={key} style={styles.cell}>
          <DesignIcon icon={key} size={32} color={primary} />
          <AppText size={8} weight={400} letterSpacing={0} style={styles.name}>
            {key}
          </AppText>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  cell: { width: '20%', alignItems: 'center', gap: 4, paddingHorizontal: 2 },
  name: { alignSelf: 'stretch', textAlign: 'center' },
});
