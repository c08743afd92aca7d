import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { type BlurEvent, Keyboard, StyleSheet, View } from 'react-native';
import { keepFocus } from '@/components/fields/keepFocus';
import { SearchField } from '@/components/fields/SearchField';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import type { SearchSuggestion } from '../controllers/suggestSearches';
import type { TransactionsController } from '../controllers/TransactionsController';
import { transactionsPageTexts as texts } from '../texts/transactionsPageTexts';

/** Finds transactions while somebody types, and suggests what else to type. */
export const TransactionSearch = observer(function TransactionSearch({ list }: { list: TransactionsController }) {
  const [isTyping, setTyping] = useState(false);
  const { search } = list.filters;
  return (
    <View style={styles.search} onBlur={event => hasLeft(event) && setTyping(false)}>
      <SearchField
        testID="transactionSearchBarKey1"
        aria-label={`${texts.searchHintAccessibility} ${search}`.trimEnd()}
        placeholder={texts.searchHint}
        value={search}
        onChangeText={typed => {
          setTyping(true);
          list.change({ search: typed });
        }}
      />
      {isTyping && list.suggestions.length > 0 ? (
        <SearchSuggestionsList
          suggestions={list.suggestions}
          onChoose={text => {
            setTyping(false);
            list.takeSuggestion(text);
            Keyboard.dismiss();
          }}
        />
      ) : null}
    </View>
  );
});

/** In browsers the keyboard goes on from the field to the suggestions. */
function hasLeft(event: BlurEvent): boolean {
  const { currentTarget, relatedTarget } = event as unknown as FocusEvent;
  return !relatedTarget || !(currentTarget as Node).contains(relatedTarget as Node);
}

interface SearchSuggestionsListProps {
  suggestions: readonly SearchSuggestion[];
  onChoose(text: string): void;
}

const SearchSuggestionsList = observer(function SearchSuggestionsList(props: SearchSuggestionsListProps) {
  const { text: color, primary } = useDesignTheme().colors;
  return (
    <View style={[styles.suggestions, { borderColor: primary }]} {...keepFocus}>
      {props.suggestions.map(({ text, icon }) => (
        <TapArea key={text} style={styles.suggestion} onPress={() => props.onChoose(text)}>
          <DesignIcon icon={icon} size={20} color={primary} />
          <AppText token="bodyText1" color={color} numberOfLines={1} style={styles.text}>
            {text}
          </AppText>
        </TapArea>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  search: { gap: 8, paddingHorizontal: 2, paddingVertical: 6 },
  suggestions: { paddingVertical: 6, borderWidth: 1, borderRadius: 20, backgroundColor: colors.white },
  suggestion: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 14, paddingHorizontal: 16 },
  text: { flexShrink: 1 },
});
