import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '@/content/pageTexts';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { usePageSpace } from './usePageSpace';

/** Ends a page with waves in the brand's colour, from edge to edge. */
export const WaveFoot = observer(function WaveFoot({ source }: { source: ImageSource }) {
  const { fill } = useDesignTheme().colors;
  return (
    <View style={styles.foot}>
      <ImageSourceView source={source} tint={source.url ? undefined : fill} style={styles.picture} />
    </View>
  );
});

/** The waves at the foot of a page frame, which keeps everything else away from the edges. */
export const FrameWaveFoot = observer(function FrameWaveFoot({ source }: { source: ImageSource }) {
  const { side, bottom } = usePageSpace();
  return (
    <View style={{ marginTop: 24, marginHorizontal: -side, marginBottom: -bottom }}>
      <WaveFoot source={source} />
    </View>
  );
});

const styles = StyleSheet.create({
  foot: { height: 72, overflow: 'hidden' },
  // The crests are enough.
  picture: { aspectRatio: 375 / 160, marginTop: -24 },
});
