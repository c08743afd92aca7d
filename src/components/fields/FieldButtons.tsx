import { observer } from 'mobx-react-lite';
import { useContext, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { PasswordVisibilityButton } from '@/design-system/buttons/PasswordVisibilityButton';
import { announce } from '@/platform/announce';
import { PageScrollContext } from '../frames/PageScroll';
import { keepFocus } from './keepFocus';

interface FieldButton {
  onPress(): void;
  'aria-label'?: string;
  testID?: string;
}

export interface FieldButtonsProps {
  /** Explains the field. */
  toolTip?: FieldButton;
  /** Another way to fill the field, such as the camera. */
  action?: FieldButton & { icon: TesselIconKey };
  /** Shows and hides the characters. */
  visibility?: { isVisible: boolean; isPassword: boolean; toggle(): void };
  isEmpty: boolean;
  color: string;
}

/** What can be tapped at the end of a field. */
export const FieldButtons = observer(function FieldButtons(props: FieldButtonsProps) {
  const { toolTip, action, visibility, isEmpty, color } = props;
  // There is room for one of them: an empty field needs to be filled, a full one to be read.
  const showsVisibility = visibility && !(action && isEmpty);
  const showsAction = action && !showsVisibility;
  const buttons = useRef<View>(null);
  const pageScroll = useContext(PageScrollContext);
  if (!toolTip && !showsAction && !showsVisibility) return null;
  return (
    <View ref={buttons} style={styles.buttons} {...keepFocus}>
      {showsVisibility ? (
        <PasswordVisibilityButton
          isVisible={visibility.isVisible}
          isPassword={visibility.isPassword}
          color={color}
          onPress={() => {
            visibility.toggle();
            announce(visibility.isVisible ? 'Hide' : 'Show');
          }}
        />
      ) : null}
      {showsAction ? <ActionIconButton color={color} testID="actionButtonKey" {...action} /> : null}
      {toolTip ? (
        <ActionIconButton
          icon="help"
          size={23}
          color={color}
          aria-label="Tool Tip"
          testID="tooltipKey"
          {...toolTip}
          onPress={() => {
            // Out of the way of the bubble that comes now.
            pageScroll?.raise(buttons.current);
            toolTip.onPress();
          }}
        />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 12 },
});
