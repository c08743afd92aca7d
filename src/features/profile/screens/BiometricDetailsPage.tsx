import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { biometricDialogTexts } from '@/content/tables/biometricDialogTexts';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { DesignToggleSwitch } from '@/design-system/controls/DesignToggleSwitch';
import { AppText } from '@/design-system/text/AppText';
import { router } from '@/navigation/Router';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { declineBiometrics, enableBiometrics } from '../controllers/biometrics';
import { useBiometricKind } from '../controllers/useBiometricKind';
import { biometricDetailsTexts as texts } from '../texts/biometricDetailsTexts';

/** Explains sign-in by face or finger, and switches it on and off for the current card. */
export const BiometricDetailsPage = observer(function BiometricDetailsPage() {
  const { isBiometricEnabled } = LocalStorageService;
  const kind = useBiometricKind();

  async function change() {
    void HapticFeedbackHelper.play('long');
    if (isBiometricEnabled) declineBiometrics();
    else await enableBiometrics('Account Setting');
  }

  return (
    <SettingsBackgroundPage title={texts.title} onBack={() => router.pop()}>
      <View style={styles.answer}>
        <AppText role="heading" token="headline9">
          {texts.question}
        </AppText>
        <AppText token="subtitle3">{texts.answer}</AppText>
      </View>
      <View style={styles.row}>
        <AppText token="headline9" style={styles.label}>
          {texts[kind ?? 'anyKind']}
        </AppText>
        <DesignToggleSwitch
          isOn={isBiometricEnabled}
          aria-label={
            isBiometricEnabled
              ? 'Select to disable Biometric authentication'
              : biometricDialogTexts.biometricAlertEnableSwitch
          }
          testID="touchIdKey"
          onPress={change}
        />
      </View>
    </SettingsBackgroundPage>
  );
});

const styles = StyleSheet.create({
  answer: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: { flex: 1 },
});
