import { observer } from 'mobx-react-lite';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { textStyle } from '@/design-system/text/textStyles';
import { colors } from '@/design-system/theme/colors';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';

interface SearchFieldProps extends Pick<TextInputProps, 'placeholder' | 'onFocus' | 'onBlur' | 'testID'> {
  value: string;
  onChangeText(text: string): void;
  'aria-label': string;
}

/** Finds things by what somebody types, with every key. */
export const SearchField = observer(function SearchField(props: SearchFieldProps) {
  // It is white on dark pages, too.
  const { text, primary } = themeOnPage('white', useDesignTheme()).colors;
  const { fontFamily, fontSize } = textStyle('subtitle3');
  return (
    <View style={styles.field}>
      <DesignIcon icon="search" size={24} color={text} />
      <TextInput
        {...props}
        // Read instead of the text, once there is one.
        accessibilityValue={props.value ? undefined : { text: 'EditBox' }}
        placeholderTextColor={colors.textGrey}
        allowFontScaling={false}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        returnKeyType="search"
        selectionColor={primary}
        style={[styles.input, { fontFamily, fontSize, color: text }]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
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
    fontWeight: 500,
    // The caret shows where the focus is; a frame would be cut off by the round field.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
