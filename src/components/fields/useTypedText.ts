import { type RefObject, useLayoutEffect, useState } from 'react';
import type { TextInput, TextInputChangeEvent } from 'react-native';
import type { EditValue, InputFormatter } from '@/core/util/input/inputFormatters';
import { caretAfterEdit, placeCaret } from './caret';

interface TypedText {
  value: string;
  onChangeText(text: string): void;
  formatters: readonly InputFormatter[];
}

/**
 * Lets formatters rewrite a text while it is typed. Text and caret change in one step, before the next key is handled:
 * otherwise fast typing loses or swaps digits.
 */
export function useTypedText(input: RefObject<TextInput | null>, { value, onChangeText, formatters }: TypedText) {
  const [rewritten, setRewritten] = useState<EditValue>();
  useLayoutEffect(() => {
    if (rewritten && input.current) placeCaret(input.current, rewritten.caret);
  }, [input, rewritten]);

  // What the last edit has left. A busy phone hands over several before the field is drawn again.
  const held: EditValue & { typedCaret?: number } = { text: value, caret: 0 };
  return {
    value,
    // Comes before `onChangeText`.
    onChange: (event: TextInputChangeEvent) => {
      held.typedCaret = caretAfterEdit(event, held.text);
    },
    onChangeText: (text: string) => {
      const typed = { text, caret: held.typedCaret ?? text.length };
      // An edit leaves alone what stands behind the caret.
      const before = { text: held.text, caret: Math.max(0, held.text.length - (text.length - typed.caret)) };
      const shown = formatters.reduce((after, format) => format(before, after), typed);
      // By the time that the field is drawn, it has the caret of the last edit.
      if (shown.text !== text) setRewritten(held);
      if (shown.text !== held.text) onChangeText(shown.text);
      Object.assign(held, shown);
    },
  };
}
