import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { fetchPicture, Picture } from './Picture';
import type { Fit } from './PictureProps';

const retryAfterMs = 300_000;

const arrived = new Set<string>();
const failedAtMs = new Map<string, number>();

interface RemotePictureProps {
  url: string | null;
  fit?: Fit;
  tint?: string;
  /** The built-in picture. It stays until the other has arrived, or for good. */
  children: ReactNode;
}

/** Fills its parent, which has the size already, so that nothing moves when the picture arrives. */
export const RemotePicture = observer(function RemotePicture({ url, children, ...look }: RemotePictureProps) {
  const [shownUrl, setShownUrl] = useState(url && arrived.has(url) ? url : undefined);
  if (!url || !isTrustedPicture(url) || Date.now() - (failedAtMs.get(url) ?? 0) < retryAfterMs) return children;
  const show = () => {
    arrived.add(url);
    setShownUrl(url);
  };
  return (
    <>
      {shownUrl === url ? null : children}
      <Picture
        {...look}
        source={{ uri: url }}
        style={StyleSheet.absoluteFill}
        onLoad={show}
        onError={() => failedAtMs.set(url, Date.now())}
      />
    </>
  );
});

/** For a page that is likely to be next. */
export function prefetchPicture(url: string | null) {
  if (url && isTrustedPicture(url)) fetchPicture(url).catch(() => undefined);
}

/** Only encrypted connections; the sandbox of a development build has none. */
export const isTrustedPicture = (url: string) =>
  url.startsWith('https://') || url.startsWith(`${EnvironmentEndpoints.contentBaseUrl}/`);
