import { type RefObject, useContext, useEffect } from 'react';
import type { TextInput } from 'react-native';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { watchKeyboardTop } from '@/platform/watchKeyboardTop';
import { PageScrollContext } from '../frames/PageScroll';
import { KeyboardDoneBar } from './KeyboardDoneBar';

/** Enough for the Done bar and for what stands below a field. */
const roomAboveKeyboard = 80;

interface FieldInUse {
  isFocused: boolean;
  /** Its keyboard has no key that closes it: a number keyboard, or one whose return key begins a new line. */
  needsDoneBar: boolean;
  onSubmit?(): void;
}

/** Keeps the field in use above the keyboard, and every keyboard closable. */
export function useOpenKeyboard(input: RefObject<TextInput | null>, field: FieldInUse) {
  const { isFocused, needsDoneBar } = field;
  const pageScroll = useContext(PageScrollContext);
  const submit = useLatestCallback(() => field.onSubmit?.());

  useEffect(() => {
    if (!isFocused) return;
    let letGo: (() => void) | undefined;
    const stopWatching = watchKeyboardTop(top => {
      letGo?.();
      letGo = top === undefined ? undefined : pageScroll?.keepAbove(top - roomAboveKeyboard, input.current);
    });
    return () => {
      letGo?.();
      stopWatching();
    };
  }, [input, isFocused, pageScroll]);

  useEffect(() => {
    if (!isFocused || !needsDoneBar) return;
    KeyboardDoneBar.show(submit);
    return KeyboardDoneBar.hide;
  }, [isFocused, needsDoneBar, submit]);
}
