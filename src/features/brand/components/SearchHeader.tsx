import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/fields/SearchField';
import { fillText } from '@/content/placeholders/fillValues';
import { AppText } from '@/design-system/text/AppText';
import type { CardSearchController } from '../controllers/CardSearchController';
import { selectionTexts } from '../texts/brandTexts';
import { besideCards, searchHeaderHeight } from './selectionLayout';

/** "Let's find your cards", with the field to do it. */
export const SearchHeader = observer(function SearchHeader({ search }: { search: CardSearchController }) {
  return (
    <View style={styles.header}>
      <AppText role="heading" token="subtitle3" letterSpacing={0.5}>
        {selectionTexts.letsFindYourCard}
      </AppText>
      <SearchField
        testID="cardSearchTextFieldKey"
        aria-label={fillText(selectionTexts.searchBrandsAccessibility, { value: 'Double Tap to Activate' })}
        placeholder={selectionTexts.searchHintText}
        value={search.text}
        onChangeText={search.setText}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    height: searchHeaderHeight,
    justifyContent: 'center',
    gap: 10,
    ...besideCards,
  },
});
