import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import type { NewBalanceTransfer } from '../controllers/NewBalanceTransfer';

const icons = {
  enter: { onWhite: 'stepperOneOutOfThree', onDark: 'stepperOneOutOfThreeDark' },
  review: { onWhite: 'stepperTwoOutOfThree', onDark: 'stepperTwoOutOfThreeDark' },
  submitted: { onWhite: 'stepperThreeOutOfThree', onDark: 'stepperThreeOutOfThreeDark' },
} as const;

/** Which of the three steps this is. */
export const BalanceTransferStepIndicator = observer(function BalanceTransferStepIndicator({
  step,
}: Pick<NewBalanceTransfer, 'step'>) {
  const { isDark, colors } = useDesignTheme();
  return (
    <View testID="stepperStepsTile" style={styles.band}>
      <DesignIcon icon={icons[step][isDark ? 'onDark' : 'onWhite']} size={iconSize} color={colors.accent} />
    </View>
  );
});

const iconSize = 120;

const styles = StyleSheet.create({
  // The icon is a wide one in the middle of a square.
  band: { height: 34, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
