import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { LinkContext } from '@/design-system/html/LinkContext';
import { AppText } from '@/design-system/text/AppText';
import { AppVersionLabel } from './AppVersionLabel';
import { LinkifiedText } from './LinkifiedText';

export default observer(function TextsGallery() {
  const [tapped, setTapped] = useState('none so far');
  return (
    <GalleryPart title="Texts with addresses">
      <LinkContext value={setTapped}>
        <Example name="LinkifiedText">
          <LinkifiedText>Visit www.shop.com to save $12.50, or write to help@shop.com.</LinkifiedText>
          <AppText token="bodyText2">{`Link that was tapped: ${tapped}`}</AppText>
        </Example>
        <Example name="An address with other words">
          <LinkifiedText captions={{ 'www.shop.com/terms': 'See the terms' }}>www.shop.com/terms</LinkifiedText>
        </Example>
      </LinkContext>
      <Example name="AppVersionLabel">
        <AppVersionLabel version="7.12.0" />
      </Example>
    </GalleryPart>
  );
});
