import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet, View } from 'react-native';
import { useAnimatedNumber } from '@/design-system/motion/useAnimatedNumber';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { announce } from '@/platform/announce';
import { transactionsPageTexts as texts } from '../transactionsPageTexts';

const tabs = ['transactions', 'statements'] as const;
export type TransactionsTab = (typeof tabs)[number];

const testIDs = { transactions: 'transactionToggleKey', statements: 'statementToggleKey' };

interface TransactionsStatementsToggleProps {
  tab: TransactionsTab;
  onChange(tab: TransactionsTab): void;
}

export const TransactionsStatementsToggle = observer(function TransactionsStatementsToggle(
  props: TransactionsStatementsToggleProps,
) {
  const { primary, fill, onFill } = useDesignTheme().colors;
  const position = useAnimatedNumber(tabs.indexOf(props.tab), { duration: 200, useNativeDriver: false });
  const left = position.interpolate({ inputRange: [0, 1], outputRange: ['0%', '50%'] });
  return (
    <View style={[styles.track, { borderColor: primary }]}>
      <Animated.View style={[styles.thumb, { left, backgroundColor: fill }]} />
      {tabs.map(tab => (
        <TapArea
          key={tab}
          testID={testIDs[tab]}
          aria-label={texts[`${tab}Accessibility`]}
          aria-checked={tab === props.tab}
          style={styles.half}
          onPress={() => {
            announce('Selected');
            props.onChange(tab);
          }}
        >
          <AppText token="bodyText1" weight={600} color={tab === props.tab ? onFill : primary}>
            {texts[tab]}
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
