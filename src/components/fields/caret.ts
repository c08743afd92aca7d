import { type FocusEvent, Platform, type TextInput, type TextInputChangeEvent } from 'react-native';

/** Where the caret stands after an edit. Phones tell it with every change, which the types do not know. */
export function caretAfterEdit({ nativeEvent }: TextInputChangeEvent, before: string): number {
  const { text, selection } = nativeEvent as typeof nativeEvent & { selection: { end: number } };
  // Android tells of what it fills in before it moves the caret behind that. Else only a deletion leaves it in front.
  return selection.end || (before.endsWith(text) ? 0 : text.length);
}

export const placeCaret = (input: TextInput, position: number) => input.setSelection(position, position);

/** Lets the first key take the place of the text. iPhones forget `selectTextOnFocus` in a field that opens with the focus. */
export function selectOnFocus({ target }: FocusEvent, text: string) {
  if (Platform.OS === 'ios') (target as unknown as TextInput).setSelection(0, text.length);
}
