import { observer } from 'mobx-react-lite';
import { useImperativeHandle, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, type TextInput, View } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { useToggleAnimation } from '../motion/useToggleAnimation';
import { FieldButtons, type FieldButtonsProps } from './FieldButtons';
import { FieldError } from './FieldError';
import { FieldInput, type TypingProps } from './FieldInput';
import { FieldLabel } from './FieldLabel';
import { FieldPill } from './FieldPill';
import { fieldLook } from './fieldLook';
import { spokenErrorText, spokenFieldLabel } from './spokenTexts';

export interface EditBoxProps extends TypingProps, Pick<FieldButtonsProps, 'action' | 'toolTip'> {
  label: string;
  /** What is wrong with the value; the page decides that. "" marks the field without a word. */
  errorText?: string;
  /** Stands in an empty field that is wrong. */
  requiredText?: string;
  /** Shows dots instead of the characters, always or until a button is tapped. */
  secret?: 'always' | 'untilShown';
  /** What a screen reader says instead of the label, and instead of the error. */
  'aria-label'?: string;
  spokenError?: string;
  /** Of the whole field; `inputTestID` is that of the place to type. */
  testID?: string;
  inputTestID?: string;
  errorTestID?: string;
}

/** One line of text with its label and with what is wrong about it. */
export const EditBox = observer(function EditBox(props: EditBoxProps) {
  const { label, errorText, requiredText = `${label} is required`, secret, action, toolTip, ...typing } = props;
  const { value, spokenError = errorText, inputTestID = 'textFormFieldKey', 'aria-label': spokenLabel = label } = props;
  // Browsers ignore "off" where characters are hidden: they fill in the saved password, and save a number as one.
  const { disabled, autoComplete = secret && Platform.OS === 'web' ? 'one-time-code' : 'off' } = props;
  const theme = useDesignTheme();
  const input = useRef<TextInput>(null);
  useImperativeHandle(props.ref, () => input.current as TextInput);
  const [isFocused, setFocused] = useState(false);
  const [isVisible, setVisible] = useState(false);
  const hasError = errorText !== undefined;
  const isEmpty = value === '';
  const spokenErrorLine = hasError ? spokenErrorText(spokenError, label, value) : '';
  const isPassword = autoComplete.endsWith('password');
  const isHidden = secret === 'always' || (secret === 'untilShown' && !isVisible);
  // The error of an empty field names it already.
  const spokenName = hasError && isEmpty ? '' : spokenFieldLabel(spokenLabel, value, isHidden);
  const { pill, color } = fieldLook(theme, { hasError, isFocused, disabled });
  const inUse = useToggleAnimation(isFocused || hasError, 500);

  return (
    <View testID={props.testID}>
      <FieldLabel
        isFloating={isFocused || hasError || !isEmpty}
        buttonCount={[toolTip, action ?? secret === 'untilShown'].filter(Boolean).length}
        disabled={disabled}
        onPress={() => input.current?.focus()}
      >
        {label}
      </FieldLabel>
      <FieldPill height={40} {...pill}>
        <View style={styles.text}>
          {hasError && isEmpty ? (
            <AppText aria-hidden numberOfLines={2} size={12} weight={700} color={color} style={styles.required}>
              {requiredText}
            </AppText>
          ) : null}
          <FieldInput
            {...typing}
            autoComplete={autoComplete}
            ref={input}
            testID={inputTestID}
            isHidden={isHidden}
            hasError={hasError}
            isFocused={isFocused}
            setFocused={setFocused}
            color={color}
            aria-label={`${spokenErrorLine} ${spokenName}`.trim()}
          />
        </View>
        <FieldButtons
          action={action}
          toolTip={toolTip}
          visibility={
            secret === 'untilShown' ? { isVisible, isPassword, toggle: () => setVisible(!isVisible) } : undefined
          }
          isEmpty={isEmpty}
          color={color}
        />
      </FieldPill>
      <Animated.View
        style={[
          styles.underline,
          { backgroundColor: disabled ? theme.colors.disabled : theme.colors.accent },
          { transform: [{ scaleX: inUse.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }) }] },
        ]}
      />
      <FieldError testID={props.errorTestID} aria-label={spokenErrorLine}>
        {errorText}
      </FieldError>
    </View>
  );
});

const styles = StyleSheet.create({
  text: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  required: { position: 'absolute', left: 10, right: 10, lineHeight: 16, pointerEvents: 'none' },
  underline: { height: 1, marginTop: -1 },
});
