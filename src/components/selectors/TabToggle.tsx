import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet, View } from 'react-native';
import { useAnimatedNumber } from '@/design-system/motion/useAnimatedNumber';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';
import { announce } from '@/platform/announce';

interface Tab<Name> {
  name: Name;
  label: string;
  /** What a screen reader says instead. */
  spokenLabel: string;
  testID?: string;
}

interface TabToggleProps<Name> {
  tabs: readonly [Tab<NoInfer<Name>>, Tab<NoInfer<Name>>];
  selected: Name;
  onChange(name: NoInfer<Name>): void;
}

/** Says which of two lists a page shows, and lets people change that. `useSlideIn` brings in the other one. */
export const TabToggle = observer(function TabToggle<Name extends string>(props: TabToggleProps<Name>) {
  const { tabs, selected, onChange } = props;
  const { primary, fill, onFill } = useDesignTheme().colors;
  const position = useAnimatedNumber(selected === tabs[0].name ? 0 : 1, { duration: 200, useNativeDriver: false });
  const left = position.interpolate({ inputRange: [0, 1], outputRange: ['0%', '50%'] });
  return (
    <View style={[styles.track, { borderColor: primary }]}>
      <Animated.View style={[styles.thumb, { left, backgroundColor: fill }]} />
      {tabs.map(({ name, label, spokenLabel, testID }) => (
        <TapArea
          key={name}
          testID={testID}
          aria-label={spokenLabel}
          aria-checked={name === selected}
          hitSlop={touchSlop(44, 38)}
          style={styles.half}
          onPress={() => {
            announce('Selected');
            onChange(name);
          }}
        >
          <AppText token="bodyText1" weight={600} color={name === selected ? onFill : primary}>
            {label}
          </AppText>
        </TapArea>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    height: 44,
    padding: 2,
    borderWidth: 1,
    borderRadius: 22,
    backgroundColor: colors.white,
  },
  thumb: { position: 'absolute', top: 2, bottom: 2, width: '50%', borderRadius: 20 },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
