import { observer } from 'mobx-react-lite';
import { useContext, useRef } from 'react';
import { View } from 'react-native';
import { ActionIconButton, type ActionIconButtonProps } from '@/design-system/buttons/ActionIconButton';
import { PageScrollContext } from '../frames/PageScroll';
import { showToolTip, type ToolTip } from './showToolTip';

interface ToolTipButtonProps extends Pick<ActionIconButtonProps, 'size' | 'color' | 'testID'> {
  'aria-label': string;
  toolTip: ToolTip;
}

/** Explains what it stands beside, which comes up into view first: the bubble covers the middle of the page. */
export const ToolTipButton = observer(function ToolTipButton({ toolTip, ...button }: ToolTipButtonProps) {
  const place = useRef<View>(null);
  const pageScroll = useContext(PageScrollContext);
  const explain = () => {
    pageScroll?.raise(place.current);
    void showToolTip(toolTip);
  };
  return (
    <View ref={place}>
      <ActionIconButton icon="help" size={20} {...button} onPress={explain} />
    </View>
  );
});
