import { observer } from 'mobx-react-lite';
import { type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BackIconButton } from '@/components/frames/HeaderRow';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { bankTheme, themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { router } from '@/navigation/Router';
import { DebugEventLogPage } from './DebugEventLogPage';
import { LoginAndSettingsTab } from './LoginAndSettingsTab';
import { MockApiTab } from './MockApiTab';

const tabs: Record<string, ReactElement | null> = {
  'Login & Settings': <LoginAndSettingsTab />,
  Mocks: <MockApiTab />,
  'Adobe Analytics': <DebugEventLogPage table="Adobe" />,
  EDW: <DebugEventLogPage table="EDW" />,
  Dynatrace: <DebugEventLogPage table="Dynatrace" />,
  // For what the phone keeps in its boxes. Nothing brings that here yet.
  Boxes: null,
};

/** What a test build tells about itself. Builds for cardholders do not have this folder. */
export const DevelopmentSettingsPage = observer(function DevelopmentSettingsPage() {
  const [shown, setShown] = useState('Login & Settings');
  const { top, side } = usePageSpace();
  return (
    <DesignThemeContext value={bankTheme}>
      <View style={styles.page}>
        <DesignThemeContext value={themeOnPage('dark', bankTheme)}>
          <View style={[styles.bar, { paddingTop: top, paddingHorizontal: side }]}>
            {router.canPop() ? <BackIconButton onPress={() => router.pop()} /> : null}
            <AppText role="heading" aria-level={1} token="headline7">
              Development Settings
            </AppText>
          </View>
        </DesignThemeContext>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.tabs}>
          <View role="tablist" style={styles.tabList}>
            {Object.keys(tabs).map(name => (
              <TapArea
                key={name}
                role="tab"
                aria-selected={name === shown}
                onPress={() => setShown(name)}
                style={[styles.tab, name === shown && styles.shownTab]}
              >
                <AppText token="bodyText1" weight={name === shown ? 700 : 500}>
                  {name}
                </AppText>
              </TapArea>
            ))}
          </View>
        </ScrollView>
        <View role="tabpanel" aria-label={shown} style={styles.panel}>
          {tabs[shown]}
        </View>
      </View>
    </DesignThemeContext>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 14, backgroundColor: colors.brandTeal },
  tabs: { flexGrow: 0, borderBottomWidth: 1, borderColor: colors.lineGrey },
  tabList: { flexDirection: 'row', paddingHorizontal: 14 },
  tab: {
    justifyContent: 'center',
    height: 48,
    paddingHorizontal: 16,
    borderBottomWidth: 3,
    borderColor: colors.transparent,
  },
  shownTab: { borderColor: colors.brandTeal },
  panel: { flex: 1 },
});
