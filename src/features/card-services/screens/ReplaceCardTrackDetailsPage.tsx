import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { useController } from '@/core/scopes/useController';
import type { ReplaceCardTrackArgs } from '@/navigation/destinations/ReplaceCardRoutes';
import type { PageProps } from '@/navigation/Route';
import { CardsOnTheWay } from '../components/CardsOnTheWay';
import { CardTracker } from '../components/CardTracker';
import { ReplaceCardPage } from '../components/ReplaceCardPage';
import { TrackerFooter } from '../components/TrackerFooter';
import { cardsOnTheWay, ReplaceCardRepository } from '../data/replaceCards';

/** How far a new card has come. */
export const ReplaceCardTrackDetailsPage = observer(function ReplaceCardTrackDetailsPage(
  props: PageProps<ReplaceCardTrackArgs | undefined>,
) {
  const { mdsAccountId } = props.extra ?? {};
  useTrackedPage('Replace Card Track Details');
  return (
    <ReplaceCardPage footer={<TrackerFooter />}>
      <FetchedPart of={useController(ReplaceCardRepository)}>
        {info => {
          const cards = cardsOnTheWay(info);
          const card = mdsAccountId ? cards.find(other => other.mdsAccountId === mdsAccountId) : cards[0];
          return card ? <CardTracker card={card} /> : <CardsOnTheWay cards={cards} />;
        }}
      </FetchedPart>
    </ReplaceCardPage>
  );
});
