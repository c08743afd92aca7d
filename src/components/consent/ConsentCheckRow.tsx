import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { stripHtml } from '@/core/util/formatting/html';
import { CustomCheckBox } from '@/design-system/controls/CustomCheckBox';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';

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
  const pageTheme = useDesignTheme();
  const onWhite = themeOnPage('white', pageTheme);
  const hasError = isMissed && !isChecked;
  return (
    <View>
      <DesignThemeContext value={hasError ? onWhite : pageTheme}>
        <View style={[styles.row, hasError && styles.framed]}>
          <View style={styles.box}>
            <DesignThemeContext value={onWhite}>
              <CustomCheckBox
                testID="balanceTransferConsent"
                size={18}
                label={stripHtml(label).trim()}
                isChecked={isChecked}
                hasError={hasError}
                onChange={checked => {
                  void HapticFeedbackHelper.play('light');
                  onChange(checked);
                }}
              />
            </DesignThemeContext>
          </View>
          <View style={styles.label}>
            <DesignHtmlText html={label} token="bodyText2" />
          </View>
        </View>
      </DesignThemeContext>
      {hasError && errorText ? (
        <AppText token="bodyText2" color={pageTheme.colors.error} style={styles.error}>
          {errorText}
        </AppText>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    marginVertical: 5,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.transparent,
  },
  framed: { backgroundColor: '#FAFAFA', borderColor: colors.errorTextRed },
  box: { alignSelf: 'flex-start', borderRadius: 5, backgroundColor: colors.white },
  label: { flex: 1 },
  error: { marginBottom: 8 },
});
