import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { stripHtml } from '@/core/util/formatting/html';
import { CustomCheckBox } from '@/design-system/controls/CustomCheckBox';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { colors } from '@/design-system/theme/colors';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { announce } from '@/platform/announce';
import { FormError } from '../fields/FormError';

interface ConsentCheckRowProps {
  isChecked: boolean;
  onChange(isChecked: boolean): void;
  /** What is agreed to; HTML. */
  label: string;
  /** Says that it is missing, once somebody wanted to go on. It shows until the box is checked. */
  errorText?: string;
  /** Without it, links of the label lead where they lead everywhere in the app. */
  onLinkTap?(href: string): void;
  testID?: string;
  errorTestID?: string;
}

/** A check box with what it stands for, framed when it was forgotten. A `Form` around it leads to what it says then. */
export const ConsentCheckRow = observer(function ConsentCheckRow(props: ConsentCheckRowProps) {
  const { isChecked, onChange, label, errorText, onLinkTap, errorTestID } = props;
  const { testID = 'balanceTransferConsent' } = props;
  const theme = useDesignTheme();
  const hasError = errorText !== undefined && !isChecked;
  return (
    <View>
      <DesignThemeContext value={hasError ? themeOnPage('white', theme) : theme}>
        <View style={[styles.row, hasError && styles.framed]}>
          <CustomCheckBox
            testID={testID}
            size={18}
            label={stripHtml(label).trim()}
            isChecked={isChecked}
            hasError={hasError}
            onChange={onChange}
          />
          {/* Screen readers have the box, and the links in the text. */}
          <TapArea
            role="none"
            accessible={false}
            tabIndex={-1}
            style={styles.label}
            onPress={() => {
              // Their double tap on the text comes here, too: nobody agrees without hearing of it.
              announce(isChecked ? 'Unchecked' : 'Checked');
              onChange(!isChecked);
            }}
          >
            <DesignHtmlText html={label} token="bodyText2" onLinkTap={onLinkTap} />
          </TapArea>
        </View>
      </DesignThemeContext>
      <FormError testID={errorTestID} style={styles.error}>
        {hasError ? errorText : undefined}
      </FormError>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    marginVertical: 5,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.transparent,
  },
  framed: { backgroundColor: '#FAFAFA', borderColor: colors.errorTextRed },
  label: { flex: 1 },
  error: { marginBottom: 8 },
});
