import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { commonIconTexts } from '@/content/tables/commonIconTexts';
import type { ConsiderationStates } from '@/content/validation/considerations';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';

const size = 20;

/** Whether something typed is as it has to be. */
export const InputValidityIcon = observer(function InputValidityIcon({ state }: { state: ConsiderationStates }) {
  const { isDark, colors: theme } = useDesignTheme();
  const { considerationsAnnouncementFulfilled: met, considerationsAnnouncementNotFulfilled: missed } = commonIconTexts;
  if (state === 'initial') return <DesignIcon icon="radioNone" size={size} color={theme.accent} label={missed} />;
  if (state === 'notValid') {
    return (
      <DesignIcon icon="closeInCircle" size={size} color={theme.accent} label={missed} testID="userInputInvalidIcon" />
    );
  }
  return (
    <View testID="userInputValidIcon" style={[styles.valid, { backgroundColor: theme.accent }]}>
      <DesignIcon icon="checkmark" size={12} color={isDark ? colors.textNavy : colors.white} label={met} />
    </View>
  );
});

const styles = StyleSheet.create({
  valid: { width: size, height: size, borderRadius: size, alignItems: 'center', justifyContent: 'center' },
});
