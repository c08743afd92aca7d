import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { FieldInput, type TypingProps } from './FieldInput';
import { FieldPill } from './FieldPill';
import { fieldLook } from './fieldLook';
import { spokenFieldLabel } from './spokenTexts';

interface AmountFieldProps extends Omit<TypingProps, 'keyboard'> {
  /** It is only heard: the page says what the amount is for, and what is wrong with it. */
  'aria-label': string;
  hasError?: boolean;
  testID?: string;
}

/** An amount of dollars. The "$" that an empty field shows while it is in use is never part of its value. */
export const AmountField = observer(function AmountField(props: AmountFieldProps) {
  const { 'aria-label': label, hasError = false, ...typing } = props;
  const theme = useDesignTheme();
  const [isFocused, setFocused] = useState(false);
  // A zero only says that there is no amount. With one behind the caret, the keys 2 5 0 would give $2,050.
  const isEmpty = ['', '$0'].includes(props.value);
  const amount = isFocused && isEmpty ? '' : props.value;
  const value = amount || (isFocused ? '$' : '');
  const { pill, color } = fieldLook(theme, { hasError, isFocused });
  const isResting = !isFocused && !hasError;
  // It has no underline that would show where it is.
  const restingPill = { ...pill, ground: value ? colors.white : pill.ground, outline: theme.colors.accent };
  return (
    <FieldPill height={45} {...(isResting ? restingPill : pill)}>
      <FieldInput
        {...typing}
        value={value}
        // The first key takes the place of an old amount: behind it, 2 0 0 would make $100,200 of $100.
        selectTextOnFocus={!isEmpty}
        keyboard="number"
        hasError={hasError}
        isFocused={isFocused}
        setFocused={setFocused}
        color={isResting ? theme.colors.primary : color}
        textAlign="right"
        aria-label={spokenFieldLabel(label, value)}
      />
    </FieldPill>
  );
});
