import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedDrawer } from '@/components/drawer/AnimatedDrawer';
import { SideDrawerScreenPanel } from '@/components/drawer/SideDrawerScreenPanel';
import { PeekingPageContext } from '@/components/frames/usePageSpace';
import { useController } from '@/core/scopes/useController';
import { screenSize } from '@/design-system/scaling/screenSize';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { LeavingSettingsMenu } from '@/features/settings/components/SettingsMenu';
import { router } from '@/navigation/Router';
import { BottomBarController, type BottomNavigationOption } from '@/navigation/shell/BottomBarController';
import { TabsView } from '@/navigation/TabsView';
import { useSystemBack } from '@/navigation/useSystemBack';

/** The pages of the tab on show. Those below "More" lie behind the page that was left for them. */
export const ShellBody = observer(function ShellBody() {
  const { currentTab, returnToTab, goBack } = useController(BottomBarController);
  useSystemBack(goBack);
  const theme = useDesignTheme();
  const isInSettings = currentTab === 'settings';
  const [pageTab, setPageTab] = useState<BottomNavigationOption>('home');
  if (!isInSettings && currentTab !== pageTab) setPageTab(currentTab);
  const isBelowMenu = isInSettings && router.tree.tabs?.[3].at(-1)?.route.path !== '/settings';

  return (
    <TabsView
      arrange={([home, payment, rewards, settings]) => (
        <AnimatedDrawer
          isOpen={isInSettings}
          onTapClose={() => returnToTab(pageTab)}
          slideDistance={screenSize.width * (isBelowMenu ? 0.75 : 0.65)}
          backLayerColor={theme.usesUnifiedBranding ? colors.accentTeal : colors.trackGrey}
          middleLayerColor={theme.colors.fill}
          dimColor={isBelowMenu ? colors.lineGrey : undefined}
          menu={
            <SideDrawerScreenPanel
              isOpen={isInSettings}
              isMenuAway={isBelowMenu}
              menu={transition => <LeavingSettingsMenu transition={transition} />}
              color={colors.textNavy}
            >
              <PeekingPageContext value={true}>{settings}</PeekingPageContext>
            </SideDrawerScreenPanel>
          }
        >
          {Object.entries({ home, payment, rewards }).map(([tab, pages]) => (
            <View key={tab} collapsable={false} style={[styles.tab, tab !== pageTab && styles.hidden]}>
              {pages}
            </View>
          ))}
        </AnimatedDrawer>
      )}
    />
  );
});

const styles = StyleSheet.create({ tab: { flex: 1 }, hidden: { display: 'none' } });
