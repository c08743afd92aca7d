import { observer } from 'mobx-react-lite';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { acceptOnly } from '@/core/util/input/characterFilters';
import type { InputFormatter } from '@/core/util/input/inputFormatters';
import { textStyle } from '@/design-system/text/textStyles';
import { selectOnFocus } from './caret';
import { useReturnKey, useWrongField } from './Form';
import { useOpenKeyboard } from './useOpenKeyboard';
import { useTypedText } from './useTypedText';

/** What a page tells any field, and hears from it. */
export interface TypingProps
  extends Pick<
    TextInputProps,
    'autoCapitalize' | 'autoComplete' | 'contextMenuHidden' | 'maxLength' | 'returnKeyType' | 'selectTextOnFocus'
  > {
  value: string;
  onChangeText(text: string): void;
  /** Each rewrites the result of the one before it, while somebody types. */
  formatters?: readonly InputFormatter[];
  keyboard?: keyof typeof keyboardTypes;
  /** The field is done: by the keyboard's return key, which also leads on, or "Done" above a number keyboard. */
  onSubmit?(): void;
  onFocus?(): void;
  onBlur?(): void;
  /** In the units of the design. */
  fontSize?: number;
  disabled?: boolean;
  ref?: Ref<TextInput>;
}

interface FieldInputProps extends TypingProps, Pick<TextInputProps, 'autoFocus'> {
  /** Stands in the empty field. */
  placeholder?: string;
  /** Shows a dot for each character. */
  isHidden?: boolean;
  hasError: boolean;
  isFocused: boolean;
  setFocused(isFocused: boolean): void;
  color: string;
  textAlign?: 'left' | 'center' | 'right';
  'aria-label': string;
  testID?: string;
}

// Android shows the characters of a hidden text with any other type than "default" and the numbers'.
const keyboardTypes = { text: 'default', number: 'number-pad', email: 'email-address' } as const;

const noFormatters: readonly InputFormatter[] = [];
const withoutBlanks = acceptOnly(/\S/);

/** The number keys of Arabic and Persian phones have digits of their own, which no field and no bank takes. */
const withOurDigits: InputFormatter = (_before, { text, caret }) => ({
  text: text.replace(/[\u0660-\u0669\u06F0-\u06F9]/g, digit => String(digit.charCodeAt(0) % 16)),
  caret,
});

/** Keyboards add a blank to what they complete, and neither user names nor e-mail addresses have any. */
const isNameOrEmail = ({ autoComplete, keyboard }: TypingProps) =>
  keyboard === 'email' || ['username', 'username-new', 'email'].includes(autoComplete ?? '');

/** What comes before the formatters of the page. */
function keyboardFormatters(props: TypingProps): readonly InputFormatter[] {
  if (props.keyboard === 'number') return [withOurDigits];
  return isNameOrEmail(props) ? [withoutBlanks] : [];
}

/** Where the typing happens in every field: one line of text, without any frame. */
export const FieldInput = observer(function FieldInput(props: FieldInputProps) {
  const { value, onChangeText, formatters = noFormatters, keyboard = 'text', isFocused, setFocused, color } = props;
  const input = useRef<TextInput>(null);
  useImperativeHandle(props.ref, () => input.current as TextInput);
  const typing = useTypedText(input, {
    value,
    onChangeText,
    formatters: [...keyboardFormatters(props), ...formatters],
  });

  useWrongField(input, props.hasError);
  useOpenKeyboard(input, { isFocused, needsDoneBar: keyboard === 'number', onSubmit: props.onSubmit });
  const goOn = useReturnKey(input);

  // Without a line height: phones move the text out of the middle by it.
  const { fontFamily, fontSize, letterSpacing } = textStyle('bodyText1', { size: props.fontSize });
  return (
    <TextInput
      ref={input}
      {...typing}
      testID={props.testID}
      aria-label={props['aria-label']}
      {...({ 'aria-invalid': props.hasError } as object)}
      // Read instead of the text, which the label spells out already.
      accessibilityValue={{ text: 'EditBox' }}
      allowFontScaling={false}
      autoCapitalize={props.autoCapitalize ?? 'none'}
      autoComplete={props.autoComplete ?? 'off'}
      autoCorrect={false}
      autoFocus={props.autoFocus}
      contextMenuHidden={props.contextMenuHidden}
      editable={!props.disabled}
      placeholder={props.placeholder}
      placeholderTextColor={color}
      keyboardType={keyboardTypes[keyboard]}
      maxLength={props.maxLength}
      returnKeyType={props.returnKeyType}
      secureTextEntry={props.isHidden}
      cursorColor={color}
      selectionHandleColor={color}
      // In browsers that comes too late for keys that come quickly; see `selectOnFocus`.
      selectTextOnFocus={Platform.OS !== 'web' && props.selectTextOnFocus}
      // Android paints it behind the text as it is, where the text would be lost in its own colour.
      selectionColor={Platform.OS === 'android' ? `${color}40` : color}
      spellCheck={false}
      onBlur={() => {
        setFocused(false);
        props.onBlur?.();
      }}
      onFocus={event => {
        setFocused(true);
        if (props.selectTextOnFocus) selectOnFocus(event, value);
        props.onFocus?.();
      }}
      onSubmitEditing={() => {
        props.onSubmit?.();
        void goOn();
      }}
      // The keyboard stays for the next field.
      submitBehavior="submit"
      style={[styles.input, { fontFamily, fontSize, letterSpacing, color, textAlign: props.textAlign }]}
    />
  );
});

const styles = StyleSheet.create({
  input: {
    // Or a browser draws it below its own ground.
    position: 'relative',
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    // For the ground that browsers give to what they fill in.
    borderRadius: 20,
    paddingVertical: 0,
    paddingHorizontal: 10,
    fontWeight: 700,
    // The pill shows where the focus is.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
