import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '@/content/pageTexts';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';

/** The round picture above the message of a dialog. */
export const MessageDialogIconTile = observer(function MessageDialogIconTile(props: {
  color: string;
  image: ImageSource;
}) {
  const { color, image } = props;
  const { scaledWidth } = DesignSizeScaling;
  const size = scaledWidth(140);
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2, backgroundColor: color }]}>
      <ImageSourceView source={image} style={{ width: scaledWidth(66), height: scaledWidth(75) }} />
    </View>
  );
});

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
