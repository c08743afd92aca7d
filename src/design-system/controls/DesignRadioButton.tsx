import { observer } from 'mobx-react-lite';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { DesignIcon } from '../icons/DesignIcon';
import { colors } from '../theme/colors';
import { useDesignTheme } from '../theme/useDesignTheme';
import { TapArea } from '../touch/TapArea';
import { touchSlop } from '../touch/touchSlop';

interface DesignRadioButtonProps {
  isSelected: boolean;
  onSelect(): void;
  isDisabled?: boolean;
  hasError?: boolean;
  /** The page behind it is dark in the bank's own palette. */
  onDark?: boolean;
  'aria-label'?: string;
  testID?: string;
}

const size = 18;

export const DesignRadioButton = observer(function DesignRadioButton(props: DesignRadioButtonProps) {
  const { isSelected, onSelect, isDisabled = false, hasError = false, onDark = false, testID } = props;
  const theme = useDesignTheme();
  const isPageDark = onDark && theme.usesUnifiedBranding;
  const plainColor = isPageDark ? colors.white : theme.colors.text;
  const selectedColor = isPageDark ? colors.white : theme.colors.primary;
  const look = () => {
    if (hasError) return { icon: 'radioNone', color: colors.errorRed } as const;
    if (isDisabled) return { icon: 'disabled1', color: plainColor } as const;
    return isSelected
      ? ({ icon: 'radioSelected', color: selectedColor } as const)
      : ({ icon: 'radioNone', color: plainColor } as const);
  };
  return (
    <TapArea
      role="radio"
      aria-checked={isSelected}
      aria-disabled={isDisabled}
      aria-label={props['aria-label'] ?? (isSelected ? 'Selected' : 'UnSelected')}
      testID={testID}
      hitSlop={touchSlop(size)}
      onPress={() => {
        void HapticFeedbackHelper.play('light');
        if (!isDisabled) onSelect();
      }}
    >
      <DesignIcon size={size} {...look()} />
    </TapArea>
  );
});
