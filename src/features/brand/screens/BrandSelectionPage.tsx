import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { PageGround } from '@/components/frames/PageGround';
import { withLineBreaks } from '@/content/pageTexts';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AppText } from '@/design-system/text/AppText';
import { bankTheme } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext } from '@/design-system/theme/useDesignTheme';
import type { BrandSelectionArgs } from '@/navigation/destinations/BrandRoutes';
import type { PageProps } from '@/navigation/Route';
import { AlphabetSideBar } from '../components/AlphabetSideBar';
import { BrandGrid } from '../components/BrandGrid';
import { BrandSelectionBody, PinnedGround } from '../components/BrandSelectionBody';
import { BrandSelectionSaveBar } from '../components/BrandSelectionSaveBar';
import { CardSearchResults } from '../components/CardSearchResults';
import { SelectedCardsStrip } from '../components/SelectedCardsStrip';
import { gridRight, searchHeaderHeight } from '../components/selectionLayout';
import { BrandGridController } from '../controllers/BrandGridController';
import { BrandSelectionController } from '../controllers/BrandSelectionController';
import { CardSearchController } from '../controllers/CardSearchController';
import { selectionTexts } from '../texts/brandTexts';

/** Where cardholders find their stores' cards among hundreds. */
export const BrandSelectionPage = observer(function BrandSelectionPage(
  props: PageProps<BrandSelectionArgs | undefined>,
) {
  const isOffline = props.extra?.isOffline === true;
  const [selection] = useState(() => new BrandSelectionController());
  const [search] = useState(() => new CardSearchController());
  const [grid] = useState(() => new BrandGridController(selection));
  const { isSearching } = search;
  const showsCards = !isSearching && !isOffline;
  const { top: statusBarHeight } = useSafeAreaInsets();

  useTrackedPage('Brand Selection Page');
  // What the search shows is shorter than the list of cards: it must not begin somewhere below its end.
  useEffect(() => grid.scrollTo(0), [grid, isSearching]);
  useEffect(() => {
    if (!isOffline) void selection.loadMissingLists();
  }, [selection, isOffline]);

  return (
    <DesignThemeContext value={bankTheme}>
      <PageGround isDark entry="shortRise" background={selectionTexts.multiBrandCardSelectBackgroundScreen}>
        <View style={{ height: statusBarHeight }}>
          <PinnedGround grid={grid} />
        </View>
        <View style={styles.filling}>
          <BrandSelectionBody
            grid={grid}
            search={search}
            top={
              isSearching ? null : (
                <>
                  <WelcomeHeader />
                  <SelectedCardsStrip selection={selection} />
                </>
              )
            }
          >
            {isSearching ? <CardSearchResults search={search} selection={selection} /> : null}
            {showsCards ? <BrandGrid grid={grid} selection={selection} /> : null}
          </BrandSelectionBody>
          {showsCards && selection.brands.length > 0 ? (
            <View style={styles.alphabet}>
              <AlphabetSideBar grid={grid} />
            </View>
          ) : null}
        </View>
        {isSearching ? null : <BrandSelectionSaveBar onSave={selection.save} />}
      </PageGround>
    </DesignThemeContext>
  );
});

const WelcomeHeader = observer(function WelcomeHeader() {
  const { top } = useSafeAreaInsets();
  // From the edge of the screen, where phones may have a camera.
  const room = screenSize.height > 800 ? 64 : 49;
  const coinSize = Math.min(83, DesignSizeScaling.scaledHeight(83));
  return (
    <View style={[styles.header, { paddingTop: Math.max(16, room - top) }]}>
      <ImageSourceView source={selectionTexts.enhancedSearchCoinIcon} style={{ width: coinSize, height: coinSize }} />
      <AppText role="heading" token="headline4">
        {selectionTexts.welcomeScreenHelloText}
      </AppText>
      <AppText token="subtitle3" style={styles.centred}>
        {withLineBreaks(selectionTexts.selectOneOrMoreCardsText)}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  filling: { flex: 1 },
  alphabet: {
    position: 'absolute',
    right: 0,
    top: searchHeaderHeight,
    bottom: 8,
    width: gridRight,
    pointerEvents: 'box-none',
  },
  header: { alignItems: 'center', gap: 8, paddingHorizontal: 28, paddingBottom: 14 },
  centred: { textAlign: 'center' },
});
