import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { BottomBarIndicator } from '@/components/bottom-bar/BottomBarIndicator';
import { UnreadCountBadge } from '@/components/indicators/UnreadCountBadge';
import { fillText } from '@/content/placeholders/fillValues';
import { useController } from '@/core/scopes/useController';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { BottomBarController, type BottomNavigationOption } from '@/navigation/shell/BottomBarController';
import { announce } from '@/platform/announce';
import { bottomBarTexts, unreadTexts } from '../texts/bottomBarTexts';

/** The way between the tabs. It lies above the pages, which show through its notch. */
export const BottomNavigationBarView = observer(function BottomNavigationBarView() {
  const { tabs, currentTab } = useController(BottomBarController);
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="navigation" style={styles.bar}>
      <BottomBarIndicator icons={tabs.map(tab => tabIcons[tab])} selectedIndex={Math.max(tabs.indexOf(currentTab), 0)}>
        {position => (
          <View style={styles.items}>
            {tabs.map((tab, index) => (
              <View key={tab} testID={`bottomNavigationBar${index}`} style={styles.item}>
                <BottomBarItem tab={tab} barPosition={position} />
              </View>
            ))}
          </View>
        )}
      </BottomBarIndicator>
      <View style={[styles.foot, { height: bottom }]} />
    </View>
  );
});

const tabIcons = { home: 'home', payment: 'payment', rewards: 'rewards', settings: 'moreHori' } as const;

interface BottomBarItemProps {
  tab: BottomNavigationOption;
  /** Where the mark of the selected tab is just now, as a share of the bar's width. */
  barPosition: Animated.Value;
}

/** One tab of the bottom bar. Its icon rises and fades when the mark, which has one of its own, comes to it. */
const BottomBarItem = observer(function BottomBarItem({ tab, barPosition }: BottomBarItemProps) {
  const { tabs, currentTab, unreadMessageCount, selectTab } = useController(BottomBarController);
  const { removeInfoAlertsIfFirstDismissible } = useController(AlertBannerManager);
  const { primary, text } = useDesignTheme().colors;
  const index = tabs.indexOf(tab);
  const isSelected = tab === currentTab;
  const color = isSelected ? primary : text;
  const unreadCount = tab === 'settings' ? unreadMessageCount : 0;
  const spoken = [
    `${bottomBarTexts[`${tab}Accessibility`]} ${index + 1} of ${tabs.length}`,
    isSelected && 'Selected',
    unreadCount > 0 && fillText(unreadTexts.moreSmcCount, { count: unreadCount }),
  ];

  const nearness = barPosition.interpolate({
    inputRange: [index - 1, index, index + 1].map(place => place / tabs.length),
    outputRange: [0, 1, 0],
    extrapolate: 'clamp',
  });
  return (
    <TapArea
      aria-label={spoken.filter(Boolean).join(' ')}
      testID={`bottomNavigation${bottomBarTexts[tab]}Button`}
      onPress={async () => {
        if (!(await selectTab(tab))) return;
        announce('Selected');
        removeInfoAlertsIfFirstDismissible();
      }}
      style={styles.tab}
    >
      <Animated.View
        style={{
          opacity: Animated.subtract(1, nearness),
          transform: [{ translateY: Animated.multiply(nearness, -5) }],
        }}
      >
        {/* In one colour: it cannot be seen while its tab is selected, and Firefox would keep the other one. */}
        <DesignIcon icon={tabIcons[tab]} size={23} color={text} />
      </Animated.View>
      <AppText size={14} color={color}>
        {bottomBarTexts[tab]}
      </AppText>
      {unreadCount > 0 ? (
        <Animated.View style={[styles.badge, { transform: [{ translateY: Animated.multiply(nearness, -16) }] }]}>
          <UnreadCountBadge count={unreadCount} />
        </Animated.View>
      ) : null}
    </TapArea>
  );
});

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  items: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 75, flexDirection: 'row' },
  item: { flex: 1 },
  foot: { backgroundColor: colors.white },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4, paddingTop: 10 },
  badge: { position: 'absolute', top: 9, left: '50%', marginLeft: 9 },
});
