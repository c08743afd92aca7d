import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { BottomBarIndicator } from './BottomBarIndicator';

const icons = ['home', 'payment', 'rewards', 'moreHori'] as const;

export default observer(function BottomBarGallery() {
  return (
    <GalleryPart title="Bottom bar">
      <Example name="Four tabs">
        <Bar count={4} />
      </Example>
      <Example name="Without rewards">
        <Bar count={3} />
      </Example>
    </GalleryPart>
  );
});

const Bar = observer(function Bar({ count }: { count: number }) {
  const [index, setIndex] = useState(0);
  const shown = icons.slice(0, count);
  return (
    <>
      <View style={styles.page}>
        <BottomBarIndicator icons={shown} selectedIndex={index} />
      </View>
      <View style={styles.buttons}>
        {shown.map((icon, tab) => (
          <PrimaryButton key={icon} size="small" onPress={() => setIndex(tab)}>
            {icon}
          </PrimaryButton>
        ))}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  page: { alignSelf: 'stretch', marginHorizontal: -20, paddingTop: 60 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
