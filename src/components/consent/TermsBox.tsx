import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { termsTexts as texts } from '@/content/tables/termsTexts';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { EdgeFadeScrollWrapper } from '../lists/EdgeFadeScrollWrapper';

interface TermsBoxProps {
  html: string;
  /** Without it there is no e-mail. */
  onEmail?(): void;
  onPrint(): void;
  testID?: string;
}

/** An agreement to read before its box is ticked, and the ways to keep a copy. */
export const TermsBox = observer(function TermsBox({ html, onEmail, onPrint, testID }: TermsBoxProps) {
  return (
    <View style={styles.block}>
      <DesignThemeContext value={themeOnPage('white', useDesignTheme())}>
        <EdgeFadeScrollWrapper
          nestedScrollEnabled
          // The page around it stays within reach of a finger.
          style={[styles.box, { maxHeight: Math.min(400, screenSize.height * 0.4) }]}
          contentContainerStyle={styles.text}
        >
          <DesignHtmlText html={html} token="bodyText2" hasMargins testID={testID} />
        </EdgeFadeScrollWrapper>
      </DesignThemeContext>
      <View style={styles.copies}>
        {onEmail ? (
          <Copy icon="emailCircle" testID="accountVantelEmailButtonKey" onPress={onEmail}>
            {texts.email}
          </Copy>
        ) : null}
        <Copy icon="printCircle" testID="accountVantelPrintButton" onPress={onPrint}>
          {texts.print}
        </Copy>
      </View>
    </View>
  );
});

interface CopyProps {
  icon: 'emailCircle' | 'printCircle';
  children: string;
  testID: string;
  onPress(): void;
}

const Copy = observer(function Copy({ icon, children, ...tap }: CopyProps) {
  const { accent } = useDesignTheme().colors;
  return (
    <TapArea {...tap} style={styles.copy}>
      <DesignIcon icon={icon} size={26} color={accent} />
      <AppText token="bodyText2" style={styles.underlined}>
        {children}
      </AppText>
    </TapArea>
  );
});

const styles = StyleSheet.create({
  block: { gap: 6 },
  box: {
    flexShrink: 0,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.trackGrey,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  text: { paddingLeft: 14, paddingRight: 18, paddingVertical: 14 },
  copies: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  copy: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  underlined: { textDecorationLine: 'underline' },
});
