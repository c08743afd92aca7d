import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { AppText } from '@/design-system/text/AppText';
import { PageFrame } from '../frames/PageFrame';

export default observer(function RefreshGallery() {
  const [count, setCount] = useState(0);
  const refresh = async () => {
    await new Promise(resolve => setTimeout(resolve, 1500));
    setCount(before => before + 1);
  };
  return (
    <GalleryPart title="Refresh">
      <Example name="Pull the page down">
        <View style={styles.phone}>
          <PageFrame title="Your rewards" onRefresh={refresh}>
            <AppText>{`Loaded anew ${count} times.`}</AppText>
          </PageFrame>
        </View>
      </Example>
    </GalleryPart>
  );
});

const styles = StyleSheet.create({ phone: { height: 400, alignSelf: 'stretch', marginHorizontal: -20 } });
