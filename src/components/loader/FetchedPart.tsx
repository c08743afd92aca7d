import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import type { Fetched } from '@/core/network/Fetched';
import { AnimatedLoaderView } from './AnimatedLoaderView';
import { FailureNotice } from './FailureNotice';
import { useFetched } from './useFetched';

interface FetchedPartProps<T> {
  of: Fetched<T>;
  children(value: T): ReactNode;
}

/**
 * The part of a page that shows something of the bank's: a loader until it is there, and after a failure why and a way
 * to try again. It asks for what nobody has asked for yet.
 *
 *     <FetchedPart of={plan}>{({ endsOn }) => <AppText>{formatLongDate(endsOn)}</AppText>}</FetchedPart>
 */
export const FetchedPart = observer(function FetchedPart<T>({ of: fetched, children }: FetchedPartProps<T>) {
  const { failure, load } = fetched;
  const value = useFetched(fetched);

  if (value !== undefined) return children(value);
  if (failure) return <FailureNotice onTryAgain={load}>{ContentPlaceholders.fill(failure.message)}</FailureNotice>;
  return (
    <View style={styles.loader}>
      <AnimatedLoaderView />
    </View>
  );
});

const styles = StyleSheet.create({ loader: { alignItems: 'center', paddingVertical: 24 } });
