import { observer } from 'mobx-react-lite';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { useController } from '@/core/scopes/useController';
import { CardsOnTheWay } from '../components/CardsOnTheWay';
import { ReplaceCardPage } from '../components/ReplaceCardPage';
import { TrackerFooter } from '../components/TrackerFooter';
import { cardsOnTheWay, ReplaceCardRepository } from '../data/replaceCards';

/** All new cards that are on their way. */
export const ReplaceCardMultiTrackerPage = observer(function ReplaceCardMultiTrackerPage() {
  return (
    <ReplaceCardPage footer={<TrackerFooter />}>
      <FetchedPart of={useController(ReplaceCardRepository)}>
        {info => <CardsOnTheWay cards={cardsOnTheWay(info)} />}
      </FetchedPart>
    </ReplaceCardPage>
  );
});
