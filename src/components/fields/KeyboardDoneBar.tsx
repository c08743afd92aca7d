import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { TapArea } from '@/design-system/touch/TapArea';
import { watchKeyboardTop } from '@/platform/watchKeyboardTop';
import { type OverlayEntry, OverlayRegistry } from '../overlays/OverlayRegistry';
import { keepFocus } from './keepFocus';

let entry: OverlayEntry | undefined;

/** Number keyboards have no key that closes them: while one is open, a bar with "Done" lies on top of it. */
export const KeyboardDoneBar = {
  /** `onDone` is called before the keyboard closes. */
  show(onDone?: () => void) {
    KeyboardDoneBar.hide();
    entry = OverlayRegistry.insert(<DoneBar onDone={onDone} />, { passesTouches: true });
  },

  hide() {
    entry?.remove();
    entry = undefined;
  },
};

const DoneBar = observer(function DoneBar({ onDone }: { onDone?: () => void }) {
  const [keyboardTop, setKeyboardTop] = useState<number>();
  useEffect(() => watchKeyboardTop(setKeyboardTop), []);
  if (keyboardTop === undefined) return null;
  return (
    <View style={[styles.aboveKeyboard, { height: keyboardTop }]}>
      <View style={styles.bar} {...keepFocus}>
        <TapArea
          aria-label="Tap to close keyboard"
          testID="tapToClose"
          onPress={() => {
            onDone?.();
            Keyboard.dismiss();
          }}
          style={styles.button}
        >
          <AppText size={17} weight={700} color="#0062CC">
            Done
          </AppText>
        </TapArea>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  aboveKeyboard: { justifyContent: 'flex-end', pointerEvents: 'box-none' },
  bar: { alignItems: 'flex-end', backgroundColor: '#EFEFF4' },
  button: { paddingVertical: 10, paddingHorizontal: 20 },
});
