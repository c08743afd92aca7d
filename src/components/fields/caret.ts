import type { FocusEvent, TextInput, TextInputChangeEvent } from 'react-native';

/** Where the caret stands after an edit. Phones tell it with every change, which the types do not know. */
export const caretAfterEdit = ({ nativeEvent }: TextInputChangeEvent): number | undefined =>
  (nativeEvent as { selection?: { end: number } }).selection?.end;

export const placeCaret = (input: TextInput, position: number) => input.setSelection(position, position);

/** Phones do it themselves: see `selectTextOnFocus`. */
export const selectOnFocus = (_event: FocusEvent) => {};
