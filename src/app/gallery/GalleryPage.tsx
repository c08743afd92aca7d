import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { GalleryPart } from '@/design-system/gallery/GalleryPart';
import { AppText } from '@/design-system/text/AppText';
import { TapArea } from '@/design-system/touch/TapArea';
import { router } from '@/navigation/Router';
import { galleryParts } from './galleryParts';

/** Every shared component in its states; a page of the test build at /gallery, and /gallery?part=NAME for one part. */
export const GalleryPage = observer(function GalleryPage() {
  const [chosen] = useState(() => new URLSearchParams(router.location.split('?')[1]).get('part'));
  const Part = galleryParts[chosen ?? ''];
  if (Part) return <Part />;
  return (
    <GalleryPart title="Component gallery">
      {Object.keys(galleryParts).map(name => (
        <TapArea key={name} role="link" onPress={() => router.push(`/gallery?part=${name}`)}>
          <AppText>{name}</AppText>
        </TapArea>
      ))}
    </GalleryPart>
  );
});
