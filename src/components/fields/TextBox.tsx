import { observer } from 'mobx-react-lite';
import { useContext, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextStyle } from 'react-native';
import { limitLength } from '@/core/util/input/characterFilters';
import { AppText } from '@/design-system/text/AppText';
import { textStyle } from '@/design-system/text/textStyles';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { PageScrollContext } from '../frames/PageScroll';
import { OptionalReplayMask } from '../replay/OptionalReplayMask';
import type { TypingProps } from './FieldInput';
import { useWrongField } from './Form';
import { useOpenKeyboard } from './useOpenKeyboard';
import { useTypedText } from './useTypedText';

interface TextBoxProps extends Pick<TypingProps, 'value' | 'onChangeText' | 'ref'> {
  label: string;
  /** Stands in the empty box. */
  hint: string;
  maxLength: number;
  hasError: boolean;
  /** What a screen reader says instead of the label. */
  'aria-label'?: string;
  testID?: string;
}

const lowest = 125;
const tallest = 220;
/** Below a banner a small screen has no room for more. */
const twoLines = 60;

/** A field for whole letters. It grows with them until the keyboard needs the rest of a small screen. */
export const TextBox = observer(function TextBox(props: TextBoxProps) {
  const { label, hint, value, onChangeText, maxLength, hasError, 'aria-label': spokenLabel = label, testID } = props;
  const { accent } = useDesignTheme().colors;
  const input = useRef<TextInput>(null);
  useImperativeHandle(props.ref, () => input.current as TextInput);
  const [isFocused, setFocused] = useState(false);
  const typing = useTypedText(input, { value, onChangeText, formatters: [limitLength(maxLength)] });
  useWrongField(input, hasError);
  useOpenKeyboard(input, { isFocused, needsDoneBar: true });
  const room = Math.max(twoLines, useContext(PageScrollContext)?.room ?? tallest);
  return (
    <>
      <AppText token="bodyText2" aria-hidden style={styles.label}>
        {label}
      </AppText>
      <OptionalReplayMask mask>
        <TextInput
          ref={input}
          {...typing}
          multiline
          testID={testID}
          aria-label={spokenLabel}
          {...({ 'aria-invalid': hasError } as object)}
          allowFontScaling={false}
          placeholder={hint}
          placeholderTextColor={hasError ? colors.errorTextRed : colors.textGrey}
          cursorColor={colors.textCharcoal}
          selectionColor={Platform.OS === 'android' ? `${accent}40` : undefined}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={[
            textStyle('bodyText1', { weight: hasError ? 700 : 400 }),
            styles.box,
            { minHeight: Math.min(lowest, room), maxHeight: Math.min(tallest, room) },
            { borderColor: hasError ? colors.errorRed : accent },
          ]}
        />
      </OptionalReplayMask>
    </>
  );
});

const styles = StyleSheet.create({
  label: { marginBottom: 5, paddingHorizontal: 11 },
  box: {
    padding: 14,
    borderWidth: 1,
    borderRadius: 20,
    backgroundColor: colors.white,
    color: colors.textCharcoal,
    textAlignVertical: 'top',
    outlineColor: colors.focusBlue,
    // Phones do this by themselves.
    fieldSizing: 'content',
  } as TextStyle,
});
