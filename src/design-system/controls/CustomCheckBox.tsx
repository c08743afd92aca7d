import { observer } from 'mobx-react-lite';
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
  const theme = useDesignTheme();
  return (
    <TapArea
      role="checkbox"
      aria-checked={isChecked}
      aria-label={`${label} Double Tap to Activate`}
      testID={testID}
      hitSlop={touchSlop(size)}
      onPress={() => onChange(!isChecked)}
    >
      <DesignIcon
        icon={isChecked ? 'checkboxChecked' : 'checkboxUnchecked'}
        size={size}
        color={hasError ? colors.errorTextRed : theme.colors.primary}
      />
    </TapArea>
  );
});
