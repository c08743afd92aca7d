import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { RadioRow } from '@/components/selectors/RadioRow';
import { fillText } from '@/content/placeholders/fillValues';
import { formatCurrency } from '@/core/util/formatting/money';
import { InlineLinkWithIcon } from '@/design-system/buttons/InlineLinkWithIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { chooseAmountTexts as texts } from '../chooseAmountTexts';
import type {
  AmountChoice,
  AmountOption,
  PaymentAmountOptionsController,
} from '../controllers/PaymentAmountOptionsController';
import { OtherAmountField } from './OtherAmountField';

/** What a screen reader says of each, wherever it is offered; the note in place of the label. */
const spokenWords = {
  minimum: {
    label: 'billpayMinimumPaymentOptionTextAccessibility',
    note: 'minimumPaymentMoreMessageAccessibility',
  },
  statementBalance: {
    label: 'billpayStatementBalanceOptionTextAccessibility',
    note: 'statementBalanceMoreMessageAccessibility',
  },
  currentBalance: { label: 'billpayCurrentBalanceOptionTextAccessibility', note: undefined },
  saveOnInterest: { label: 'billPaySaveOnInterestTextAccessibility', note: undefined },
  other: { label: 'billpayOtherAmountOptionTextAccessibility', note: undefined },
} as const;

interface OptionWords {
  label: string;
  /** Why more than is owed cannot be chosen. */
  note?: string;
  testID?: string;
  radioTestID: string;
}

/** What a page has no words for, it does not offer. */
export type AmountWords = Partial<Record<AmountChoice, OptionWords>>;

interface AmountOptionsProps {
  amounts: PaymentAmountOptionsController;
  words: AmountWords;
  fieldTestID: string;
}

/** What can be paid, one below the other, with a field for any other amount. */
export const AmountOptions = observer(function AmountOptions({ amounts, words, fieldTestID }: AmountOptionsProps) {
  const { values, errors, change, hasChanges } = amounts.form;
  const options = amounts.options.flatMap(option => {
    const optionWords = words[option.type];
    return optionWords ? [{ option, words: optionWords }] : [];
  });
  return (
    <>
      <View
        role="radiogroup"
        aria-label={fillText(texts.paymentAmountOptionGroupAccessibility, { value: options.length })}
      >
        {options.map((row, index) => (
          <AmountRow
            {...row}
            key={row.option.type}
            amounts={amounts}
            place={fillText(texts.paymentOptionSelectPaymentListAccessibility, {
              selectedItem: index + 1,
              listLength: options.length,
            })}
          />
        ))}
      </View>
      {values.type === 'other' ? (
        <OtherAmountField
          testID={fieldTestID}
          autoFocus={hasChanges}
          value={values.otherAmount}
          errorText={errors.otherAmount}
          onChangeText={otherAmount => change({ otherAmount })}
        />
      ) : null}
    </>
  );
});

interface AmountRowProps {
  option: AmountOption;
  words: OptionWords;
  amounts: PaymentAmountOptionsController;
  /** "1 out of 5" */
  place: string;
}

const AmountRow = observer(function AmountRow({ option, words, amounts, place }: AmountRowProps) {
  const { type, amount, isTooHigh, isDisabled } = option;
  const { choose, calculate, form } = amounts;
  const { text, disabled } = useDesignTheme().colors;
  const note = isTooHigh ? words.note : undefined;
  const spoken = spokenWords[type];
  return (
    <RadioRow
      testID={words.testID}
      radioTestID={words.radioTestID}
      isSelected={type === form.values.type}
      onSelect={() => choose(type)}
      disabled={isDisabled}
      hasError={Boolean(form.errors.type)}
      aria-label={`${texts[(note && spoken.note) || spoken.label]}  ${place}`}
      style={styles.row}
    >
      <View style={styles.words}>
        <AppText token="bodyText1">{words.label}</AppText>
        {note ? (
          <AppText token="bodyText2" color={disabled}>
            {note}
          </AppText>
        ) : null}
      </View>
      {amount === null ? null : (
        <AppText token="subtitle2" weight={700} color={isDisabled ? disabled : text}>
          {formatCurrency(amount)}
        </AppText>
      )}
      {type === 'saveOnInterest' ? (
        <InlineLinkWithIcon
          testID="paymentAmountCalculateButton"
          aria-label={texts.billPaySaveOnInterestCalculateTextAccessibility}
          onPress={calculate}
        >
          {texts.billPaySaveOnInterestCalculateText}
        </InlineLinkWithIcon>
      ) : null}
    </RadioRow>
  );
});

const styles = StyleSheet.create({
  row: { paddingVertical: 6 },
  words: { flex: 1 },
});
