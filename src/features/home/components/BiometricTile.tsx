/*
 * Offers biometric sign-in on the home page. The kind passed in does no more than choose the icon,
 * with everything but 'face' getting the identity one. A press hands over to enableBiometrics
 * together with the page name. The tile holds no state and has no case in which it hides itself,
 * so whoever renders it decides when it is shown.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { HomeTile } from '@/components/frames/HomeTile';
import { fillText } from '@/content/placeholders/fillValues';
import { biometricDialogTexts as texts } from '@/content/tables/biometricDialogTexts';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { enableBiometrics } from '@/features/profile/controllers/biometrics';
import type { BiometricKind } from '@/platform/BiometricKind';

/** Lets people sign in without typing from the next time on. */
export const BiometricTile = observer(function BiometricTile({ kind }: { kind: BiometricKind }) {
  const { primary } = useDesignTheme().colors;
  // Read again at each render, to fill client_name in the title. The trim comes after the filling,
  // so a name that is blank at the edge of the sentence leaves no loose space there.
  const { clientName } = LocalStorageService.readClientCapabilities();
  return (
    <HomeTile>
      <View style={styles.head}>
        <DesignIcon icon={kind === 'face' ? 'face' : 'identity'} size={32} color={primary} />
        <AppText role="heading" token="headline9" style={styles.title}>
          {fillText(texts.biometricAlertTitle, { client_name: clientName }).trim()}
        </AppText>
      </View>
      <AppText token="bodyText1">{texts.biometricTooltipDesc}</AppText>
      <SecondaryButton
        aria-label={texts.biometricAlertEnable}
        testID="enableBiometricsOnEnableTap"
        onPress={() => enableBiometrics('Secure Home')}
      >
        {texts.enableCta}
      </SecondaryButton>
    </HomeTile>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  title: { flex: 1 },
});
