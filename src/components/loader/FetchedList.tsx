import type { FlashListProps } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import { type ComponentType, createElement, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Fetched } from '@/core/network/Fetched';
import { AppText } from '@/design-system/text/AppText';
import { PageList } from '../frames/PageList';
import { usePageSpace } from '../frames/usePageSpace';
import { FetchedPart } from './FetchedPart';

interface Row<Item> {
  item: Item;
  index: number;
}

interface FetchedListProps<Item> {
  of: Fetched<readonly Item[]>;
  /** What of it the page shows, when that is not all. */
  items?: readonly Item[];
  /** Stands there when the bank has sent an empty list, and never after a failure. */
  emptyText: string;
  /** A component, or a function that draws a row. */
  renderItem: ComponentType<Row<Item>> | ((row: Row<Item>) => ReactNode);
}

/** A short list of the bank's within a page: loading, failed with a way to try again, empty or filled. */
export const FetchedList = observer(function FetchedList<Item>(props: FetchedListProps<Item>) {
  const { of: fetched, emptyText, renderItem } = props;
  return (
    <FetchedPart of={fetched}>
      {(all, items = props.items ?? all) =>
        items.length === 0 ? (
          <EmptyText>{emptyText}</EmptyText>
        ) : (
          items.map((item, index) => <Fragment key={index}>{drawRow(renderItem, { item, index })}</Fragment>)
        )
      }
    </FetchedPart>
  );
});

type LongFetchedListProps<Item> = FetchedListProps<Item> & Omit<FlashListProps<Item>, 'data' | 'renderItem'>;

/** A list of the bank's that can grow: a `PageList`. */
export const LongFetchedList = observer(function LongFetchedList<Item>(props: LongFetchedListProps<Item>) {
  const { of: fetched, items = fetched.value, emptyText, renderItem, ...list } = props;
  const { side } = usePageSpace();
  // The rows bring their own margins, unless the list has some.
  const paddingHorizontal = list.contentContainerStyle ? 0 : side;
  return (
    <PageList
      {...list}
      data={items}
      renderItem={row => <>{drawRow(renderItem, row)}</>}
      ListEmptyComponent={
        <View style={{ paddingHorizontal }}>
          <FetchedPart of={fetched}>{() => <EmptyText>{emptyText}</EmptyText>}</FetchedPart>
        </View>
      }
    />
  );
});

// What `observer` makes is an object, which cannot be called.
const drawRow = <Item,>(renderItem: FetchedListProps<Item>['renderItem'], row: Row<Item>): ReactNode =>
  typeof renderItem === 'function'
    ? (renderItem as (row: Row<Item>) => ReactNode)(row)
    : createElement(renderItem as ComponentType<Row<Item>>, row);

const EmptyText = observer(function EmptyText({ children }: { children: string }) {
  return <AppText style={styles.empty}>{children}</AppText>;
});

const styles = StyleSheet.create({ empty: { textAlign: 'center', paddingVertical: 24 } });
