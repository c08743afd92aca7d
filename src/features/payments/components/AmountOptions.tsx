import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FormState } from '@/components/fields/FormState';
import { RadioRow } from '@/components/selectors/RadioRow';
import { fillText } from '@/content/placeholders/fillValues';
import type { AmountInCents } from '@/core/records/conversions';
import { formatCurrency } from '@/core/util/formatting/money';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { chooseAmountTexts as texts } from '../texts/chooseAmountTexts';
import { OtherAmountField } from './OtherAmountField';

/** One of the amounts on offer. */
export interface PaymentAmountRow {
  type: string;
  label: string;
  /** Below the label. */
  note?: string;
  /** What a screen reader says of both. */
  spoken: string;
  /** Null while it is not known, and for what is typed or calculated. */
  amount?: AmountInCents | null;
  /** People type it into a field below the rows. */
  isTyped?: boolean;
  isDisabled?: boolean;
  /** Behind all that, as a way to the amount. */
  link?: ReactNode;
  onChoose(): void;
  testID?: string;
  radioTestID: string;
}

interface AmountOptionsProps {
  form: FormState<{ type?: string; otherAmount: string }>;
  rows: readonly PaymentAmountRow[];
  fieldTestID: string;
  /** What the amount is for that people type. */
  fieldLabel?: string;
}

/** What can be paid, one below the other, with a field for any other amount. */
export const AmountOptions = observer(function AmountOptions(props: AmountOptionsProps) {
  const { form, rows, fieldTestID, fieldLabel = texts.billpayOtherAmountOptionTextAccessibility } = props;
  const { values, errors, change, hasChanges } = form;
  return (
    <>
      <NamedGroup
        role="radiogroup"
        aria-label={fillText(texts.paymentAmountOptionGroupAccessibility, { value: rows.length })}
      >
        {rows.map((row, index) => (
          <AmountOption
            key={row.type}
            row={row}
            isSelected={row.type === values.type}
            hasError={errors.type !== undefined}
            place={fillText(texts.paymentOptionSelectPaymentListAccessibility, {
              selectedItem: index + 1,
              listLength: rows.length,
            })}
          />
        ))}
      </NamedGroup>
      {rows.some(({ type, isTyped }) => isTyped && type === values.type) ? (
        <OtherAmountField
          testID={fieldTestID}
          aria-label={fieldLabel}
          autoFocus={hasChanges}
          value={values.otherAmount}
          errorText={errors.otherAmount}
          onChangeText={otherAmount => change({ otherAmount })}
        />
      ) : null}
    </>
  );
});

interface AmountOptionProps {
  row: PaymentAmountRow;
  isSelected: boolean;
  hasError: boolean;
  /** "1 out of 5" */
  place: string;
}

const AmountOption = observer(function AmountOption({ row, isSelected, hasError, place }: AmountOptionProps) {
  const { label, note, spoken, amount = null, isDisabled, link, onChoose, testID, radioTestID } = row;
  const { text, disabled } = useDesignTheme().colors;
  const color = isDisabled ? disabled : text;
  return (
    <RadioRow
      testID={testID}
      radioTestID={radioTestID}
      isSelected={isSelected}
      onSelect={onChoose}
      disabled={isDisabled}
      hasError={hasError}
      aria-label={`${spoken}  ${place}`}
      style={styles.row}
    >
      <View style={styles.words}>
        <AppText token="bodyText1" weight={note ? 600 : undefined}>
          {label}
        </AppText>
        {note ? (
          <AppText token="bodyText2" color={color}>
            {note}
          </AppText>
        ) : null}
      </View>
      {amount === null ? null : (
        <AppText token="subtitle2" weight={700} color={color}>
          {formatCurrency(amount)}
        </AppText>
      )}
      {link}
    </RadioRow>
  );
});

const styles = StyleSheet.create({
  row: { paddingVertical: 6 },
  words: { flex: 1 },
});
