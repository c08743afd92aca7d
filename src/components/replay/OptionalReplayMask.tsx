import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface OptionalReplayMaskProps {
  mask: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Hides what is personal from recordings of the session. The recorder lives on the native side of the app and blackens
 * every view with this test id.
 */
export const OptionalReplayMask = observer(function OptionalReplayMask(props: OptionalReplayMaskProps) {
  const { mask, style, children } = props;
  if (!mask) return children;
  return (
    // Phones lift what stands in it out of a collapsable view: nothing personal would be black. And TalkBack would read it
    // as one thing.
    <View testID="replayMask" importantForAccessibility="no" collapsable={false} style={style}>
      {children}
    </View>
  );
});
