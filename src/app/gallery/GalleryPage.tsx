import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { router } from '@/navigation/Router';
import { galleryParts } from './galleryParts';

/** Every shared component in its states; a page of the test build at /gallery, and /gallery?part=NAME for one part. */
export const GalleryPage = observer(function GalleryPage() {
  const [chosen] = useState(() => new URLSearchParams(router.location.split('?')[1]).get('part'));
  const Part = galleryParts[chosen ?? ''];
  if (Part) return <Part />;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <Text role="heading" style={styles.title}>
        Component gallery
      </Text>
      {Object.keys(galleryParts).map(name => (
        <Pressable key={name} role="link" onPress={() => router.push(`/gallery?part=${name}`)}>
          <Text style={styles.link}>{name}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  list: { padding: 24, gap: 16 },
  title: { fontSize: 20 },
  link: { fontSize: 16, paddingVertical: 8 },
});
