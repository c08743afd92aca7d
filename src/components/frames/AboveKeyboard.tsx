import { observer } from 'mobx-react-lite';
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { watchKeyboardTop } from '@/platform/watchKeyboardTop';

/**
 * Keeps what scrolls above the keyboard on Android; on iOS scroll views do that by themselves. `KeyboardAvoidingView`
 * counts from the top of its parent, and leaves the field in use covered on a page that lies below a banner.
 */
export const AboveKeyboard = observer(function AboveKeyboard({ children }: { children: ReactNode }) {
  const frame = useRef<View>(null);
  const [bottom, setBottom] = useState(0);
  const [keyboardTop, setKeyboardTop] = useState<number>();
  const findBottom = useCallback(
    () => frame.current?.measureInWindow((_left, top, _width, height) => setBottom(top + height)),
    [],
  );
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    return watchKeyboardTop(top => {
      setKeyboardTop(top);
      // What has moved as a whole since it was laid out has told nobody.
      findBottom();
    });
  }, [findBottom]);
  const paddingBottom = keyboardTop === undefined ? 0 : Math.max(0, bottom - keyboardTop);
  return (
    <View ref={frame} onLayout={findBottom} style={[styles.frame, { paddingBottom }]}>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({ frame: { flex: 1 } });
