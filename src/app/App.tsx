import { observer } from 'mobx-react-lite';
import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { StartPage } from './StartPage';

const GalleryPage =
  process.env.EXPO_PUBLIC_API_ENVIRONMENT === 'sandbox'
    ? lazy(async () => ({ default: (await import('./gallery/GalleryPage')).GalleryPage }))
    : undefined;

export const App = observer(function App() {
  const { pathname, search } = globalThis.location ?? {};
  const isGallery = GalleryPage && pathname === '/gallery';
  return (
    <View style={styles.root}>
      {isGallery ? (
        <Suspense fallback={null}>
          <GalleryPage part={new URLSearchParams(search).get('part') ?? undefined} />
        </Suspense>
      ) : (
        <StartPage />
      )}
      <OverlayHost />
    </View>
  );
});

const styles = StyleSheet.create({ root: { flex: 1 } });
