import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { fillText } from '@/content/placeholders/fillValues';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { LoadMoreButton } from '@/design-system/buttons/LoadMoreButton';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';
import { addFoundCard } from '../controllers/addFoundCard';
import type { BrandSelectionController } from '../controllers/BrandSelectionController';
import type { CardSearchController } from '../controllers/CardSearchController';
import type { CardSearchResult } from '../data/searchCards';
import { searchTexts } from '../texts/brandTexts';
import { CardRow } from './CardRow';

interface CardSearchProps {
  search: CardSearchController;
  selection: BrandSelectionController;
}

/** What the search has found, or why there is nothing to show. */
export const CardSearchResults = observer(function CardSearchResults({ search, selection }: CardSearchProps) {
  if (!search.found) return null;
  return (
    <View style={styles.results}>
      <FetchedPart of={search.found}>
        {({ length }) =>
          length > 0 ? (
            <CardSearchResultsList search={search} selection={selection} />
          ) : (
            <AppText style={styles.nothing}>{searchTexts.noResultFoundText}</AppText>
          )
        }
      </FetchedPart>
    </View>
  );
});

const CardSearchResultsList = observer(function CardSearchResultsList({ search, selection }: CardSearchProps) {
  return (
    <>
      <View style={styles.header}>
        <AppText role="heading" token="headline10">
          {searchTexts.searchCardDialogHeader}
        </AppText>
        <TapArea
          aria-label={searchTexts.searchCardDialogCloseIcon}
          testID="brandSelectorCardSearchCloseButton"
          hitSlop={touchSlop(27)}
          onPress={search.clear}
        >
          <DesignIcon icon="close" size={27} />
        </TapArea>
      </View>
      <ScrollView
        testID="cardSearchList"
        nestedScrollEnabled
        persistentScrollbar
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        style={[styles.panel, { maxHeight: screenSize.height * 0.6 }]}
        contentContainerStyle={styles.rows}
      >
        {search.shownResults.map((result, index) => (
          <FoundCard
            // The web site gives no ids, and two cards may have one name.
            key={`${result.title} ${index}`}
            result={result}
            testID={`cardSearchListItem${index}`}
            search={search}
            selection={selection}
          />
        ))}
      </ScrollView>
      {search.canShowMore ? <LoadMoreButton onPress={search.showMore}>{searchTexts.loadMoreCta}</LoadMoreButton> : null}
    </>
  );
});

const FoundCard = observer(function FoundCard({
  result,
  testID,
  search,
  selection,
}: CardSearchProps & { result: CardSearchResult; testID: string }) {
  const { title, thumbnailUrl } = result;
  const isAdded = selection.isSelectedByName(title);
  const { searchCardDialogAddedCtaAccessibility, searchCardDialogAddCardCtaAccessibility } = searchTexts;
  const spoken = isAdded ? searchCardDialogAddedCtaAccessibility : searchCardDialogAddCardCtaAccessibility;
  return (
    <CardRow
      testID={testID}
      name={title}
      pictureUrl={thumbnailUrl ? EnvironmentEndpoints.publicSiteBaseUrl + thumbnailUrl : null}
      linkLabel={isAdded ? searchTexts.searchCardDialogAddedCta : searchTexts.searchCardDialogAddCardCta}
      linkSpoken={fillText(spoken, { value: title })}
      linkTestID="addCreditCardButtonKey"
      onPress={() => (isAdded ? selection.selectByName(title, false) : addFoundCard(result, selection, search))}
    />
  );
});

const styles = StyleSheet.create({
  results: { gap: 12, paddingHorizontal: 16, paddingTop: 10, paddingBottom: 24 },
  nothing: { textAlign: 'center', paddingVertical: 18 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 12 },
  panel: {
    flexGrow: 0,
    borderWidth: 1,
    borderColor: colors.paleTeal,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: '0 4px 4px rgba(0, 0, 0, 0.25)',
  },
  rows: { gap: 12, padding: 14 },
});
