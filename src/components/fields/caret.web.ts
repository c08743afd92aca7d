import type { TextInput, TextInputChangeEvent } from 'react-native';

// Fields for e-mail addresses tell scripts nothing of their caret, and refuse to have it placed.
const caretOf = (input: unknown): number | undefined => (input as HTMLInputElement).selectionEnd ?? undefined;

export const caretAfterEdit = ({ target }: TextInputChangeEvent): number | undefined => caretOf(target);

export function placeCaret(input: TextInput, position: number) {
  if (caretOf(input) !== undefined) (input as unknown as HTMLInputElement).setSelectionRange(position, position);
}
