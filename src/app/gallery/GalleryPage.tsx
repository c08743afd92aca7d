import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { TapArea } from '@/design-system/touch/TapArea';
import { router } from '@/navigation/Router';
import { galleryParts } from './galleryParts';

/** Every shared component in its states; a page of the test build at /gallery, and /gallery?part=NAME for one part. */
export const GalleryPage = observer(function GalleryPage() {
  const [chosen] = useState(() => new URLSearchParams(router.location.split('?')[1]).get('part'));
  const Part = galleryParts[chosen ?? ''];
  if (Part) return <Part />;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.list}>
      <AppText role="heading" token="headline7">
        Component gallery
      </AppText>
      {Object.keys(galleryParts).map(name => (
        <TapArea key={name} role="link" onPress={() => router.push(`/gallery?part=${name}`)}>
          <AppText>{name}</AppText>
        </TapArea>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  list: { padding: 20, gap: 20 },
});
