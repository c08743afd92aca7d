/*
 * Shows the list components with sample data, next to a long `FlashList` and an unfolding text.
 * Most examples are fixed; two react to buttons. One button scrolls the long list through a ref,
 * the other flips the state that opens and closes the text.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { AppText } from '@/design-system/text/AppText';
import { Unfolding } from '../measuring/Unfolding';
import { AmountRow } from './AmountRow';
import { DetailRow } from './DetailRow';
import { EdgeFadeScrollWrapper } from './EdgeFadeScrollWrapper';
import { LinkList } from './LinkList';
import { ListSectionHeader } from './ListSectionHeader';

/**
 * Every third row, beginning with the first, has a second line: rows 1, 4, 7 and so on. The uneven
 * heights make the jump to a far row a real test, since its place can't be had by multiplying one
 * row height.
 */
const rows = Array.from({ length: 500 }, (_, index) => `Row ${index + 1}${index % 3 ? '' : '\nwith a second line'}`);

/**
 * One entry for each extra that a row can have: an unread badge and a value. Opening them does
 * nothing here.
 */
const links = [
  { label: 'Secure Message Center', unreadCount: 3, open: () => undefined },
  { label: 'Paperless', value: 'on', open: () => undefined },
];

export default observer(function ListsGallery() {
  // Decides both whether the text is unfolded and which word the button shows.
  const [isUnfolded, setUnfolded] = useState(false);
  // Null until the list is mounted, hence the `?.` in the button. Indexes count from 0, so 399 is
  // row 400, which has a second line as 399 is divisible by 3.
  const list = useRef<FlashListRef<string>>(null);
  // Of the two amount rows, only the first has an `onPress`, so it is a tap area with an arrow and
  // the other a plain view. The 20 rows in the fading box make 27 lines, more than its 200 points
  // hold.
  return (
    <GalleryPart title="Lists">
      <Example name="ListSectionHeader">
        <View style={styles.fullWidth}>
          <ListSectionHeader aria-label="5th March 2024">3/5/2024</ListSectionHeader>
        </View>
      </Example>
      <Example name="AmountRow">
        <View style={styles.fullWidth}>
          <AmountRow title="OAK & PINE HARDWARE" note="03/05/2024" amount="$47.99" onPress={() => undefined} />
          <AmountRow title="Used on 3/5/2024" note="1/5/2024" amount="$10.00" />
        </View>
      </Example>
      <Example name="DetailRow">
        <View style={styles.wide}>
          <DetailRow label="Transaction date">May 01, 2024</DetailRow>
          <DetailRow label="Merchant details">OAK & PINE HARDWARE, RIVERSIDE MALL</DetailRow>
        </View>
      </Example>
      <Example name="LinkList">
        <View style={styles.wide}>
          <LinkList isRuled entries={links} />
        </View>
      </Example>
      <Example name="EdgeFadeScrollWrapper">
        <EdgeFadeScrollWrapper style={styles.box}>
          <AppText>{rows.slice(0, 20).join('\n')}</AppText>
        </EdgeFadeScrollWrapper>
      </Example>
      <Example name="Long lists scroll to any row by themselves">
        <View style={styles.box}>
          <FlashList
            ref={list}
            data={rows}
            renderItem={({ item }) => <AppText style={styles.row}>{item}</AppText>}
            tabIndex={0}
          />
        </View>
        <PrimaryButton size="mediumSmall" onPress={() => list.current?.scrollToIndex({ index: 399, animated: true })}>
          To row 400
        </PrimaryButton>
      </Example>
      <Example name="Unfolding">
        <Unfolding isOpen={isUnfolded}>
          <AppText>An answer that unfolds to the height that it needs, whatever the screen.</AppText>
        </Unfolding>
        <PrimaryButton size="mediumSmall" onPress={() => setUnfolded(!isUnfolded)}>
          {isUnfolded ? 'Fold' : 'Unfold'}
        </PrimaryButton>
      </Example>
    </GalleryPart>
  );
});

/**
 * `box` has a fixed height because both scrolling examples need a limit to scroll within.
 * `fullWidth` reaches 20 points further out at each side, for rows and bands that bring their own
 * padding.
 */
const styles = StyleSheet.create({
  wide: { alignSelf: 'stretch', gap: 8 },
  fullWidth: { alignSelf: 'stretch', marginHorizontal: -20 },
  box: { height: 200, alignSelf: 'stretch' },
  row: { paddingVertical: 8 },
});
