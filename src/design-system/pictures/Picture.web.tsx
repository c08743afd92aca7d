import { observer } from 'mobx-react-lite';
import { Image, type ImageStyle } from 'react-native';
import type { PictureProps } from './PictureProps';

// Browsers need no help with SVG files, and this one is in the first download anyway.
export const Picture = observer(function Picture({ source, fit = 'contain', tint, style, ...others }: PictureProps) {
  return (
    <Image
      {...others}
      source={source}
      // Without one, every missing picture is asked for twice.
      defaultSource={{ uri: '' }}
      resizeMode={fit === 'fill' ? 'stretch' : fit}
      tintColor={tint}
      // Or the press of a mouse gets lost on a picture that is replaced before it ends. The types know this of views only.
      style={[{ width: 'auto', height: 'auto', pointerEvents: 'none' } as ImageStyle, style]}
    />
  );
});

export const fetchPicture = (url: string) => Image.prefetch(url);
