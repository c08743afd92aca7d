import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { ToolTipButton } from '@/components/tool-tips/ToolTipButton';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { router } from '@/navigation/Router';
import { digitalWalletTexts as texts } from '../texts/digitalWalletTexts';

/** With which wallets the card works. Only links of the bank's texts lead here. */
export const DigitalWalletPage = observer(function DigitalWalletPage() {
  useTrackedPage('Digital Wallet - Account Settings', { screenName: 'Digital Wallet', loggedIn: true });
  return (
    <SettingsBackgroundPage title="Manage your digital wallet" onBack={() => router.pop()}>
      <View style={styles.title}>
        <AppText token="subtitle3">{texts.compatibleWallets}</AppText>
        <ToolTipButton
          aria-label={texts.compatibleWalletsAccessibility}
          toolTip={{ title: texts.question, message: texts.answer }}
        />
      </View>
      <DigitalWalletItem />
    </SettingsBackgroundPage>
  );
});

const DigitalWalletItem = observer(function DigitalWalletItem() {
  const { text, accent } = useDesignTheme().colors;
  return (
    <View testID="digitalWalletItemWidget" style={[styles.wallet, { borderColor: `${accent}59` }]}>
      <ImageSourceView source={texts.logo} tint={text} aria-label={texts.spokenLogo} style={styles.logo} />
    </View>
  );
});

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wallet: { paddingVertical: 16, borderTopWidth: 1, borderBottomWidth: 1 },
  logo: { width: 161, height: 34 },
});
