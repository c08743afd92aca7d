import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DesignIcon } from '../icons/DesignIcon';
import { colors } from '../theme/colors';
import { useDesignTheme } from '../theme/useDesignTheme';
import { TapArea } from '../touch/TapArea';
import { touchSlop } from '../touch/touchSlop';

interface CustomCheckBoxProps {
  isChecked: boolean;
  onChange(isChecked: boolean): void;
  /** The side of the square. */
  size: number;
  hasError?: boolean;
  /** What it is for, spoken. */
  label?: string;
  testID?: string;
}

export const CustomCheckBox = observer(function CustomCheckBox(props: CustomCheckBoxProps) {
  const { isChecked, onChange, size, hasError = false, label = '', testID = 'customCheckBox' } = props;
  const { primary } = useDesignTheme().colors;
  return (
    <TapArea
      role="checkbox"
      aria-checked={isChecked}
      aria-label={`${label} Double Tap to Activate`}
      testID={testID}
      hitSlop={touchSlop(size)}
      onPress={() => onChange(!isChecked)}
    >
      <View style={[styles.ground, { inset: size * 0.16 }]} />
      <DesignIcon
        icon={isChecked ? 'checkboxChecked' : 'checkboxUnchecked'}
        size={size}
        color={hasError ? colors.errorTextRed : primary}
      />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  // The box is white on dark pages, too. It is a little smaller than the outline around it.
  ground: { position: 'absolute', backgroundColor: colors.white },
});
