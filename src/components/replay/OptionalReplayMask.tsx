import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';

/**
 * Hides what is personal from recordings of the session. The recorder lives on the native side of the app and blackens
 * every view with this test id.
 */
export const OptionalReplayMask = observer(function OptionalReplayMask(props: { mask: boolean; children: ReactNode }) {
  const { mask, children } = props;
  if (!mask) return children;
  return (
    // TalkBack would read it as one thing.
    <View testID="replayMask" importantForAccessibility="no">
      {children}
    </View>
  );
});
