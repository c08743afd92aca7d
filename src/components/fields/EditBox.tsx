import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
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
  /** What is wrong with the value; the page decides that. */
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
  const { label, errorText = '', requiredText = `${label} is required`, secret, action, toolTip, ...typing } = props;
  const { value, spokenError = errorText, inputTestID = 'textFormFieldKey', 'aria-label': spokenLabel = label } = props;
  const theme = useDesignTheme();
  const [isFocused, setFocused] = useState(false);
  const [isVisible, setVisible] = useState(false);
  const hasError = errorText !== '';
  const isEmpty = value === '';
  const spokenErrorLine = hasError ? spokenErrorText(spokenError, label, value) : '';
  const isHidden = secret === 'always' || (secret === 'untilShown' && !isVisible);
  const { pill, color } = fieldLook(theme, { hasError, isFocused });
  const inUse = useToggleAnimation(isFocused || hasError, 500);

  return (
    <View testID={props.testID} style={props.disabled ? styles.disabled : undefined}>
      <FieldLabel isFloating={isFocused || hasError || !isEmpty}>{label}</FieldLabel>
      <FieldPill height={40} {...pill}>
        <View style={styles.text}>
          {hasError && isEmpty ? (
            <AppText aria-hidden numberOfLines={2} size={12} weight={700} color={color} style={styles.required}>
              {requiredText}
            </AppText>
          ) : null}
          <FieldInput
            {...typing}
            testID={inputTestID}
            isHidden={isHidden}
            hasError={hasError}
            isFocused={isFocused}
            setFocused={setFocused}
            color={color}
            // An error takes the place of the name, so that it is heard first.
            aria-label={spokenErrorLine || spokenFieldLabel(spokenLabel, value, isHidden)}
          />
        </View>
        <FieldButtons
          action={action}
          toolTip={toolTip}
          visibility={secret === 'untilShown' ? { isVisible, toggle: () => setVisible(!isVisible) } : undefined}
          isEmpty={isEmpty}
          color={color}
        />
      </FieldPill>
      <Animated.View
        style={[
          styles.underline,
          { backgroundColor: theme.colors.accent },
          { transform: [{ scaleX: inUse.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }) }] },
        ]}
      />
      {hasError ? (
        <FieldError testID={props.errorTestID} aria-label={spokenErrorLine}>
          {errorText}
        </FieldError>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  text: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  required: { position: 'absolute', left: 10, right: 10, lineHeight: 16, pointerEvents: 'none' },
  underline: { height: 1, marginTop: -1 },
});
