/*
 * Draws a radio button as an icon and reports a tap through `onSelect`. It does not keep the
 * choice: the caller has to pass a new `isSelected`, and to deselect the others of the group.
 */
import { observer } from 'mobx-react-lite';
import { announce } from '@/platform/announce';
import { DesignIcon } from '../icons/DesignIcon';
import { useDesignTheme } from '../theme/useDesignTheme';
import { TapArea } from '../touch/TapArea';
import { touchSlop } from '../touch/touchSlop';

interface DesignRadioButtonProps {
  isSelected: boolean;
  onSelect(): void;
  disabled?: boolean;
  hasError?: boolean;
  'aria-label'?: string;
  testID?: string;
}

const size = 18;

export const DesignRadioButton = observer(function DesignRadioButton(props: DesignRadioButtonProps) {
  const { isSelected, onSelect, disabled = false, hasError = false, testID } = props;
  const { text, accent, error } = useDesignTheme().colors;
  // The first match counts: an error hides whether the button is disabled, and either of them
  // hides whether it is selected.
  const look = () => {
    if (hasError) return { icon: 'radioNone', color: error } as const;
    if (disabled) return { icon: 'disabled1', color: text } as const;
    return isSelected
      ? ({ icon: 'radioSelected', color: accent } as const)
      : ({ icon: 'radioNone', color: text } as const);
  };
  return (
    <TapArea
      role="radio"
      aria-checked={isSelected}
      aria-disabled={disabled}
      aria-label={props['aria-label'] ?? (isSelected ? 'Selected' : 'UnSelected')}
      testID={testID}
      hitSlop={touchSlop(size)}
      onPress={() => {
        // `TapArea` only gets `aria-disabled`, so taps still arrive here and are felt. Without
        // this line a disabled button would announce and select.
        if (disabled) return;
        announce('Selected');
        onSelect();
      }}
    >
      <DesignIcon size={size} {...look()} />
    </TapArea>
  );
});
