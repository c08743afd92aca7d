import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AboveKeyboard } from '@/components/frames/AboveKeyboard';
import { colors } from '@/design-system/theme/colors';
import type { BrandGridController } from '../controllers/BrandGridController';
import type { CardSearchController } from '../controllers/CardSearchController';
import { SearchHeader } from './SearchHeader';
import { searchHeaderHeight } from './selectionLayout';

interface BrandSelectionBodyProps {
  grid: BrandGridController;
  search: CardSearchController;
  /** Lies above the search field. */
  top: ReactNode;
  /** The cards, or what the search has found. */
  children: ReactNode;
}

/** All that scrolls. The search field stays when it has reached the top. */
export const BrandSelectionBody = observer(function BrandSelectionBody(props: BrandSelectionBodyProps) {
  const { grid, search, top, children } = props;
  return (
    <AboveKeyboard>
      <ScrollView
        {...grid.connection}
        stickyHeaderIndices={[1]}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.cards}
        // A card that is added to the selection at the top must not move those that somebody is looking at.
        maintainVisibleContentPosition={{ minIndexForVisible: 2 }}
      >
        <View onLayout={({ nativeEvent }) => grid.setTopHeight(nativeEvent.layout.height)}>{top}</View>
        <View>
          <PinnedGround grid={grid} />
          <SearchHeader search={search} />
        </View>
        {children}
      </ScrollView>
    </AboveKeyboard>
  );
});

/** Lies behind the search field, and behind the clock above it, as soon as cards scroll below them. */
export const PinnedGround = observer(function PinnedGround({ grid }: { grid: BrandGridController }) {
  if (!grid.isHeaderPinned) return null;
  return (
    <LinearGradient
      colors={[colors.textNavy, colors.focusBlue]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={StyleSheet.absoluteFill}
    />
  );
});

const styles = StyleSheet.create({
  // Browsers scroll to what has the focus: it must not lie below the search field.
  cards: { scrollPaddingTop: searchHeaderHeight } as object,
});
