import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import type { TextInput, TextInputChangeEvent } from 'react-native';
import type { InputFormatter } from '@/core/util/input/inputFormatters';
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
  const typedCaret = useRef<number>(undefined);
  const [rewritten, setRewritten] = useState<{ caret: number }>();
  useLayoutEffect(() => {
    if (rewritten && input.current) placeCaret(input.current, rewritten.caret);
  }, [input, rewritten]);

  return {
    value,
    // Comes before `onChangeText`.
    onChange: (event: TextInputChangeEvent) => {
      typedCaret.current = caretAfterEdit(event);
    },
    onChangeText: (text: string) => {
      const typed = { text, caret: typedCaret.current ?? text.length };
      // An edit leaves alone what stands behind the caret.
      const before = { text: value, caret: Math.max(0, value.length - (text.length - typed.caret)) };
      const shown = formatters.reduce((after, format) => format(before, after), typed);
      if (shown.text !== text) setRewritten({ caret: shown.caret });
      if (shown.text !== value) onChangeText(shown.text);
    },
  };
}
