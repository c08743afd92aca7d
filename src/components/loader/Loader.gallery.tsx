/*
 * Shows the loader and the states of a fetched list side by side, without a network. Each list
 * gets an `ask` function that stands for one outcome: never answering, failing every other time,
 * empty or filled. `TripList` wraps that function in a `Fetched` and leaves the choice of what to
 * draw to `FetchedList`.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { ApiFailure, technicalGlitch } from '@/core/network/ApiFailure';
import { Fetched } from '@/core/network/Fetched';
import { type Either, left, right } from '@/core/result/Either';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { AppText } from '@/design-system/text/AppText';
import { AnimatedLoaderView } from './AnimatedLoaderView';
import { FetchedList } from './FetchedList';
import { withLoader } from './withLoader';

type Trips = Either<ApiFailure, readonly string[]>;

const wait = (durationMs: number) => new Promise(resolve => setTimeout(resolve, durationMs));

const TripRow = observer(function TripRow({ item }: { item: string }) {
  return <AppText>{item}</AppText>;
});

const TripList = observer(function TripList({ ask }: { ask(): Promise<Trips> }) {
  // Made once per mounted list. The gallery passes new arrow functions whenever it renders, and
  // without the state each of them would start a fresh `Fetched` and lose the answer.
  const [trips] = useState(() => new Fetched(ask));
  return (
    <View style={{ alignSelf: 'stretch' }}>
      <FetchedList of={trips} emptyText="You have not told us of any trips." renderItem={TripRow} />
    </View>
  );
});

/** As on a bad line: every second try works. */
function everySecondTime() {
  // Lives in the closure, so each call of `everySecondTime` has its own count.
  let tries = 0;
  return async (): Promise<Trips> => {
    await wait(500);
    tries += 1;
    // The first try gives 1 % 2 = 1 and fails, the second gives 0 and succeeds, the third fails
    // again.
    return tries % 2 ? left(new ApiFailure(technicalGlitch)) : right(['Norway in May']);
  };
}

/**
 * Made outside the component, so the count goes on when the gallery renders again or is reopened.
 */
const failing = everySecondTime();

export default observer(function LoaderGallery() {
  return (
    <GalleryPart title="Loader">
      <Example name="In a page that is loading">
        <AnimatedLoaderView />
      </Example>
      <Example name="Over the whole app, for three seconds">
        <PrimaryButton onPress={() => withLoader(() => wait(3000))}>Wait</PrimaryButton>
      </Example>
      <Example name="A list of the bank's that is loading">
        <TripList ask={() => new Promise(() => undefined)} />
      </Example>
      <Example name="Failed">
        <TripList ask={failing} />
      </Example>
      <Example name="Empty">
        <TripList ask={async () => right([])} />
      </Example>
      <Example name="Filled">
        <TripList ask={async () => right(['Canada in March', 'Norway in May'])} />
      </Example>
    </GalleryPart>
  );
});
