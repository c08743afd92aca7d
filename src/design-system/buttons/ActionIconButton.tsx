/*
 * Draws one icon as a button, in a tap area exactly as large as the icon. The reach of a tap
 * beyond that box comes from `touchSlop`, so a small icon can stay small on the page.
 */
import { observer } from 'mobx-react-lite';
import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import { DesignIcon } from '../icons/DesignIcon';
import { TapArea } from '../touch/TapArea';
import { touchSlop } from '../touch/touchSlop';

export interface ActionIconButtonProps {
  icon: TesselIconKey;
  onPress(): void;
  size?: number;
  color?: string;
  'aria-label'?: string;
  testID?: string;
}

/** An icon that does something when it is tapped. */
export const ActionIconButton = observer(function ActionIconButton(props: ActionIconButtonProps) {
  // A button without `aria-label` is spoken as "action button", so callers should pass a label
  // that names the action.
  const { icon, onPress, size = 27, color, 'aria-label': label = 'action button', testID = 'actionButton' } = props;
  return (
    <TapArea
      aria-label={label}
      testID={testID}
      hitSlop={touchSlop(size)}
      onPress={onPress}
      style={{ width: size, height: size }}
    >
      <DesignIcon icon={icon} size={size} color={color} />
    </TapArea>
  );
});
