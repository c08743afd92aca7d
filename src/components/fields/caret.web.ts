import type { FocusEvent, TextInput, TextInputChangeEvent } from 'react-native';

// Fields for e-mail addresses tell scripts nothing of their caret, and refuse to have it placed.
const caretOf = (input: unknown): number | undefined => (input as HTMLInputElement).selectionEnd ?? undefined;

export const caretAfterEdit = ({ target }: TextInputChangeEvent, _before: string) => caretOf(target);

export function placeCaret(input: TextInput, position: number) {
  if (caretOf(input) !== undefined) (input as unknown as HTMLInputElement).setSelectionRange(position, position);
}

/**
 * Lets the first key take the place of what the field holds. The browser sets its own caret after the focus, so this
 * waits a moment, but not longer than until that key: on a busy page it can come sooner.
 */
export function selectOnFocus({ target }: FocusEvent, _text: string) {
  const field = target as unknown as HTMLInputElement;
  const select = () => {
    clearTimeout(timer);
    field.removeEventListener('keydown', select);
    if (document.activeElement === field) field.select();
  };
  const timer = setTimeout(select);
  field.addEventListener('keydown', select);
}
