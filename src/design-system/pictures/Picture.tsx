import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import type { PictureProps } from './PictureProps';

/** One picture file, from the network or built in. Phones draw SVG files, too. */
export const Picture = observer(function Picture({ source, fit = 'contain', tint, ...others }: PictureProps) {
  // Lists show the same pictures again and again while they scroll. Of a cardholder's own no copy may stay on the phone.
  const isOwn = typeof source !== 'number' && /^(file|data):/.test(source.uri);
  const cachePolicy = isOwn ? 'memory' : 'memory-disk';
  return <Image {...others} cachePolicy={cachePolicy} source={source} contentFit={fit} tintColor={tint} />;
});

/** Puts a picture where the next one to show it finds it. */
export const fetchPicture = (url: string) => Image.prefetch(url, 'memory-disk');
