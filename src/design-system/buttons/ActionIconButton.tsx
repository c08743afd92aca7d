import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { DesignIcon } from '../icons/DesignIcon';
import { colors } from '../theme/colors';
import { TapArea } from '../touch/TapArea';
import { touchSlop } from '../touch/touchSlop';

interface ActionIconButtonProps {
  icon: TesselIconKey;
  onPress(): void;
  size?: number;
  color?: string;
  'aria-label'?: string;
  testID?: string;
}

/** An icon that does something when it is tapped. */
export const ActionIconButton = observer(function ActionIconButton(props: ActionIconButtonProps) {
  const { icon, onPress, size = 27, color, 'aria-label': label = 'action button', testID = 'actionButton' } = props;
  return (
    <TapArea
      role="button"
      aria-label={label}
      testID={testID}
      hitSlop={touchSlop(size)}
      onPress={() => {
        void HapticFeedbackHelper.play('light');
        onPress();
      }}
      style={({ pressed }) => [styles.button, { width: size, height: size }, pressed && styles.pressed]}
    >
      <DesignIcon icon={icon} size={size} color={color} />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  button: { borderRadius: 4, outlineColor: colors.focusBlue, outlineOffset: 2 },
  pressed: { opacity: 0.5 },
});
