import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet } from 'react-native';
import { withLogOutNotice } from '@/components/dialogs/withLogOutNotice';
import type { ZoomOutMenuTransition } from '@/components/drawer/ZoomOutMenuTransition';
import { PageGround } from '@/components/frames/PageGround';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { AlertsRoutes } from '@/navigation/destinations/AlertsRoutes';
import { SecureMessageRoutes } from '@/navigation/destinations/SecureMessageRoutes';
import { SettingsRoutes } from '@/navigation/destinations/SettingsRoutes';
import { router } from '@/navigation/Router';
import { signOut } from '@/navigation/signOut';
import { settingsMenuTexts as texts } from '../settingsMenuTexts';

/** Only the rows that people need most; the whole menu comes with the settings. */
const rows = {
  editProfile: SettingsRoutes.pushProfile,
  alerts: AlertsRoutes.goAccountAlerts,
  secureMessages: SecureMessageRoutes.goToSecureMessageCenter,
  help: () => router.push('/settings/faq-ask-help'),
  logOut: () => withLogOutNotice('exit', signOut),
};

interface SettingsMenuProps {
  /** While a page opens over the menu. */
  transition?: ZoomOutMenuTransition;
}

/** What is behind "More". The page that was left for it peeks in at the left. */
export const SettingsMenu = observer(function SettingsMenu({ transition }: SettingsMenuProps) {
  const space = usePageSpace();
  const padding = { paddingTop: space.top, paddingLeft: screenSize.width * 0.3, paddingRight: space.side };
  const leaving = transition && { opacity: transition.opacity, transform: [{ translateY: transition.translateY }] };
  return (
    <PageGround isDark>
      <Animated.View style={[padding, leaving]}>
        {Object.entries(rows).map(([name, open]) => (
          <SettingsMenuRow key={name} name={name as keyof typeof rows} onPress={open} />
        ))}
      </Animated.View>
    </PageGround>
  );
});

const SettingsMenuRow = observer(function SettingsMenuRow(props: { name: keyof typeof rows; onPress(): unknown }) {
  const { name, onPress } = props;
  const { accent } = useDesignTheme().colors;
  return (
    <TapArea aria-label={texts[`${name}Accessibility`]} style={styles.row} onPress={onPress}>
      <AppText token="subtitle3" style={styles.label}>
        {texts[name]}
      </AppText>
      <DesignIcon icon="right" size={16} color={accent} />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: 12 },
  label: { flex: 1 },
});
