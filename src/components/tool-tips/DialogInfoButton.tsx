import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { View } from 'react-native';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { showToolTip, type ToolTip } from './showToolTip';

/** From the icon up to the edge of its sheet, and a little further. */
const distanceToBubble = 32;

/** Explains the title of a sheet, in a bubble above that sheet. */
export const DialogInfoButton = observer(function DialogInfoButton(props: { label: string; toolTip: ToolTip }) {
  const icon = useRef<View>(null);
  const { primary } = useDesignTheme().colors;
  const explain = () =>
    icon.current?.measureInWindow((_left, top) => {
      void showToolTip({ ...props.toolTip, endsAt: top - distanceToBubble });
    });
  return (
    <View ref={icon}>
      <ActionIconButton icon="info" size={22} color={primary} aria-label={props.label} onPress={explain} />
    </View>
  );
});
