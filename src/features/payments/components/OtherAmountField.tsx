import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { FieldError } from '@/components/fields/FieldError';
import { FieldInput, type TypingProps } from '@/components/fields/FieldInput';
import { FieldPill } from '@/components/fields/FieldPill';
import { spokenErrorText, spokenFieldLabel } from '@/components/fields/spokenTexts';
import { currencyInputFormatter, type InputFormatter } from '@/core/util/input/inputFormatters';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { otherAmountTexts } from '../texts/otherAmountTexts';

interface OtherAmountFieldProps extends Pick<TypingProps, 'onFocus' | 'onBlur'> {
  /** "$12.50"; empty for nothing. */
  value: string;
  onChangeText(text: string): void;
  errorText?: string;
  /** Lets people type at once. */
  autoFocus?: boolean;
  /** What the amount is for. */
  'aria-label': string;
  testID: string;
}

const nothing = '$0.00';

/** "$9,999,999.99" is the longest amount. */
const refuseLonger: InputFormatter = (before, after) => (after.text.length > 13 ? before : after);

const formatters = [currencyInputFormatter(), refuseLonger];

/** An amount of the cardholder's own, too large to be overlooked. */
export const OtherAmountField = observer(function OtherAmountField(props: OtherAmountFieldProps) {
  const { value, onChangeText, errorText, autoFocus, onFocus, onBlur, testID, 'aria-label': label } = props;
  const { fill, onFill } = useDesignTheme().colors;
  const input = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  const hasError = errorText !== undefined;
  const ground = hasError ? colors.errorTextRed : fill;
  const color = hasError ? colors.white : onFill;
  const spokenError = spokenErrorText(errorText);
  return (
    <View>
      <FieldPill height={63} ground={ground} outline={ground} isFilled={false}>
        <FieldInput
          ref={input}
          testID={testID}
          autoFocus={autoFocus}
          aria-label={`${spokenError} ${spokenFieldLabel(label, value || nothing)}`.trim()}
          value={value}
          placeholder={nothing}
          onChangeText={onChangeText}
          formatters={formatters}
          selectTextOnFocus
          keyboard="number"
          fontSize={value.length > 10 ? 24 : 34}
          textAlign="center"
          color={color}
          hasError={hasError}
          isFocused={isFocused}
          setFocused={setFocused}
          onFocus={onFocus}
          onBlur={onBlur}
        />
        {hasError ? (
          <View style={styles.clear}>
            <ActionIconButton
              icon="closeInCircle"
              size={24}
              color={color}
              aria-label={otherAmountTexts.clear}
              onPress={() => {
                onChangeText('');
                input.current?.focus();
              }}
            />
          </View>
        ) : null}
      </FieldPill>
      <FieldError aria-label={spokenError}>{errorText}</FieldError>
    </View>
  );
});

const styles = StyleSheet.create({
  clear: { position: 'absolute', right: 10, top: 0, bottom: 0, justifyContent: 'center' },
});
