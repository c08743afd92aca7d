import { observer } from 'mobx-react-lite';
import { StyleSheet, TextInput, View } from 'react-native';
import { fillText } from '@/content/placeholders/fillValues';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { textStyle } from '@/design-system/text/textStyles';
import { colors } from '@/design-system/theme/colors';
import { selectionTexts } from '../brandTexts';
import type { CardSearchController } from '../controllers/CardSearchController';
import { besideCards, searchHeaderHeight } from './selectionLayout';

/** "Let's find your cards", with the field to do it. */
export const SearchHeader = observer(function SearchHeader({ search }: { search: CardSearchController }) {
  const { fontFamily, fontSize } = textStyle('subtitle3');
  return (
    <View style={styles.header}>
      <AppText role="heading" token="subtitle3" letterSpacing={0.5}>
        {selectionTexts.letsFindYourCard}
      </AppText>
      <View style={styles.field}>
        <DesignIcon icon="search" size={24} color={colors.textNavy} />
        <TextInput
          testID="cardSearchTextFieldKey"
          aria-label={fillText(selectionTexts.searchBrandsAccessibility, { value: 'Double Tap to Activate' })}
          // Read instead of the text, once there is one.
          accessibilityValue={search.text ? undefined : { text: 'EditBox' }}
          placeholder={selectionTexts.searchHintText}
          placeholderTextColor={colors.textGrey}
          value={search.text}
          onChangeText={search.setText}
          allowFontScaling={false}
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="search"
          selectionColor={colors.brandTeal}
          style={[styles.input, { fontFamily, fontSize }]}
        />
      </View>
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
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 45,
    gap: 10,
    paddingLeft: 15,
    borderRadius: 22.5,
    backgroundColor: colors.white,
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.25)',
  },
  input: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    paddingVertical: 0,
    paddingRight: 15,
    color: colors.textNavy,
    fontWeight: 500,
    // The caret shows where the focus is; a frame would be cut off by the round field.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
