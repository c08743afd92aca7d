import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { router } from '@/navigation/Router';
import { tabPaths } from '@/navigation/Route';
import { bottomBarTexts } from './bottomBarTexts';

const icons = ['home', 'payment', 'rewards', 'moreHori'] as const;

/** The way between the four tabs. */
export const BottomNavigationBarView = observer(function BottomNavigationBarView() {
  const theme = useDesignTheme();
  const { bottom } = useSafeAreaInsets();
  const labels = [bottomBarTexts.home, bottomBarTexts.payment, bottomBarTexts.rewards, bottomBarTexts.settings];
  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: bottom }]}>
      {tabPaths.map((path, index) => {
        const isSelected = index === router.tree.tabIndex;
        const color = isSelected ? theme.colors.primary : theme.colors.text;
        return (
          <Pressable
            key={path}
            role="tab"
            aria-selected={isSelected}
            onPress={() => router.go(path)}
            style={styles.item}
          >
            <DesignIcon icon={icons[index]} size={23} color={color} />
            <AppText size={14} color={color}>
              {labels[index]}
            </AppText>
          </Pressable>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: colors.white, boxShadow: '0 -1px 6px #0002' },
  item: { flex: 1, height: 65, alignItems: 'center', justifyContent: 'center', gap: 4 },
});
