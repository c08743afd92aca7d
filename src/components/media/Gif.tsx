import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import type { Fit } from '@/design-system/pictures/PictureProps';
import { playOnce } from './playOnce';

interface GifProps {
  url: string;
  fit: Fit;
  framesPerSecond?: number;
  onFinished(): void;
  onError(): void;
}

/** Plays a GIF from the network once. */
export const Gif = observer(function Gif({ url, fit, framesPerSecond, ...props }: GifProps) {
  const [film, setFilm] = useState<{ uri: string; durationMs: number }>();
  const image = useRef<Image>(null);
  const onError = useLatestCallback(props.onError);
  const onFinished = useLatestCallback(props.onFinished);

  useEffect(() => {
    let isShown = true;
    loadFilm(url, framesPerSecond).then(
      loaded => isShown && setFilm(loaded),
      () => isShown && onError(),
    );
    return () => {
      isShown = false;
    };
  }, [url, framesPerSecond, onError]);

  useEffect(() => {
    if (!film) return;
    const timer = setTimeout(() => {
      // Android repeats every GIF, whatever that says of itself.
      if (Platform.OS !== 'web') void image.current?.stopAnimating();
      onFinished();
    }, film.durationMs);
    return () => clearTimeout(timer);
  }, [film, onFinished]);

  return film ? <Image ref={image} source={film.uri} contentFit={fit} style={StyleSheet.absoluteFill} /> : null;
});

let filmCount = 0;

async function loadFilm(url: string, framesPerSecond?: number) {
  const response = await fetch(url, { credentials: 'omit' });
  const { gif, durationMs } = playOnce(new Uint8Array(await response.arrayBuffer()), framesPerSecond);
  // Browsers do not begin a film anew that they know by its address.
  filmCount += 1;
  return { uri: `data:image/gif;film=${filmCount};base64,${toBase64(gif)}`, durationMs };
}

function toBase64(bytes: Uint8Array): string {
  let text = '';
  // More at once are too many arguments for some engines.
  for (let at = 0; at < bytes.length; at += 8192) text += String.fromCharCode(...bytes.subarray(at, at + 8192));
  return btoa(text);
}
