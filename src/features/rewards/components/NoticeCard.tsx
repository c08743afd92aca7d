import { observer } from 'mobx-react-lite';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { AppText } from '@/design-system/text/AppText';

/** In the place of something that is not there: why. */
export const NoticeCard = observer(function NoticeCard({ title, children }: { title: string; children: string }) {
  return (
    <WhiteCard>
      <AppText role="heading" token="headline7" letterSpacing={0}>
        {title}
      </AppText>
      <AppText token="bodyText2">{children}</AppText>
    </WhiteCard>
  );
});
