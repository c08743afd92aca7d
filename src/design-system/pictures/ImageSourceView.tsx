import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '@/content/pageTexts';
import { builtInPictures } from './builtInPictures';
import { Picture } from './Picture';
import type { Fit } from './PictureProps';
import { RemotePicture } from './RemotePicture';

interface ImageSourceViewProps {
  source: ImageSource;
  /** Has to give the view its size: a picture has none of its own. */
  style: StyleProp<ViewStyle>;
  fit?: Fit;
  /** Draws the whole picture in one colour. */
  tint?: string;
  /** What a screen reader says. Without it the picture is decoration and passed over. */
  'aria-label'?: string;
  testID?: string;
}

/** A picture of the page texts: the bank's current one, or the built-in one as long as that is missing. */
export const ImageSourceView = observer(function ImageSourceView(props: ImageSourceViewProps) {
  const { source, style, testID, 'aria-label': label, ...look } = props;
  const builtIn = builtInPictures[source.assetPath];
  return (
    <View
      style={[styles.box, style]}
      testID={testID}
      accessible={label !== undefined}
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={!label}
    >
      <RemotePicture url={source.url} {...look}>
        {builtIn ? <Picture source={builtIn} style={StyleSheet.absoluteFill} {...look} /> : null}
      </RemotePicture>
    </View>
  );
});

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
