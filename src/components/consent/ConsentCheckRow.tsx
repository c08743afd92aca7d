import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { stripHtml } from '@/core/util/formatting/html';
import { CustomCheckBox } from '@/design-system/controls/CustomCheckBox';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';

interface ConsentCheckRowProps {
  isChecked: boolean;
  onChange(isChecked: boolean): void;
  /** What is agreed to; HTML. */
  label: string;
  /** Somebody wanted to go on; the frame shows what is missing until the box is checked. */
  isMissed: boolean;
  errorText?: string;
}

/** A check box with what it stands for, framed when it was forgotten. */
export const ConsentCheckRow = observer(function ConsentCheckRow(props: ConsentCheckRowProps) {
  const { isChecked, onChange, label, isMissed, errorText } = props;
  const theme = useDesignTheme();
  const hasError = isMissed && !isChecked;
  return (
    <View>
      <DesignThemeContext value={hasError ? themeOnPage('white', theme) : theme}>
        <View style={[styles.row, hasError && styles.framed]}>
          <CustomCheckBox
            testID="balanceTransferConsent"
            size={18}
            label={stripHtml(label).trim()}
            isChecked={isChecked}
            hasError={hasError}
            onChange={onChange}
          />
          <View style={styles.label}>
            <DesignHtmlText html={label} token="bodyText2" />
          </View>
        </View>
      </DesignThemeContext>
      {hasError && errorText ? (
        <AppText role="alert" token="bodyText2" color={theme.colors.error} style={styles.error}>
          {errorText}
        </AppText>
      ) : null}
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
