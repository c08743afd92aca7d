import { observer } from 'mobx-react-lite';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { PageNotice } from './PageNotice';

const text =
  '<p>Your card is locked. You can <a href="lock-and-unlock-cards.html">unlock it here</a>, and use it right away.</p>';

export default observer(function NoticesGallery() {
  return (
    <GalleryPart title="Notices within a page">
      <Example name="PageNotice">
        <PageNotice>{text}</PageNotice>
      </Example>
    </GalleryPart>
  );
});
