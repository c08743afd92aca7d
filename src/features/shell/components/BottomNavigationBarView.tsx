import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomBarIndicator } from '@/components/bottom-bar/BottomBarIndicator';
import { useController } from '@/core/scopes/useController';
import { colors } from '@/design-system/theme/colors';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { BottomBarItem, tabIcons } from './BottomBarItem';

/** The way between the tabs. It lies above the pages, which show through its notch. */
export const BottomNavigationBarView = observer(function BottomNavigationBarView() {
  const { tabs, currentTab, menuOpen } = useController(BottomBarController);
  const { bottom } = useSafeAreaInsets();
  return (
    <View aria-hidden={menuOpen} style={styles.bar}>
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

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  items: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 75, flexDirection: 'row' },
  item: { flex: 1 },
  foot: { backgroundColor: colors.white },
});
