import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { image, pageTexts } from '@/content/pageTexts';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';

const texts = pageTexts('automaticPaymentSetPaymentPreferences', {
  alertImage: image('auto-pay-set-payment-preference-alert-image', 'assets/images/icons/icon_alert_general.png'),
});

/** Says within a page what is worth knowing there, such as that a card is locked. The text is HTML. */
export const PageNotice = observer(function PageNotice({ children }: { children: string }) {
  return (
    <DesignThemeContext value={themeOnPage('tinted', useDesignTheme())}>
      <View style={styles.notice}>
        <ImageSourceView source={texts.alertImage} style={styles.icon} />
        <View style={styles.words}>
          <DesignHtmlText testID="billingCycleTxt" html={children} token="bodyText1" />
        </View>
      </View>
    </DesignThemeContext>
  );
});

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 14,
    borderRadius: 20,
    backgroundColor: '#E5F2F8',
  },
  icon: { width: 35, height: 35 },
  words: { flex: 1, justifyContent: 'center' },
});
