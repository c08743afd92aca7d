import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { RadioRow } from '@/components/selectors/RadioRow';
import { fillText } from '@/content/placeholders/fillValues';
import { formatCurrency } from '@/core/util/formatting/money';
import { InlineLinkWithIcon } from '@/design-system/buttons/InlineLinkWithIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { chooseAmountTexts as texts } from '../chooseAmountTexts';
import type { AmountOption, PaymentAmountOptionsController } from '../controllers/PaymentAmountOptionsController';
import { OtherAmountField } from './OtherAmountField';

/** By kind: its texts, and the ids of its row and button. */
const rows = {
  minimum: {
    label: 'billpayMinimumPaymentOptionText',
    note: 'minimumPaymentMoreMessage',
    testID: 'paymentAmountListMinimumAmount',
    radioTestID: 'minimumBalancePaymentOptionRadioButton',
  },
  statementBalance: {
    label: 'billpayStatementBalanceOptionText',
    note: 'statementBalanceMoreMessage',
    testID: 'paymentAmountListStatementBalance',
    radioTestID: 'statementBalancePaymentOptionRadioButton',
  },
  currentBalance: {
    label: 'billpayCurrentBalanceOptionText',
    note: undefined,
    testID: 'paymentAmountOptionListCurrentBalance',
    radioTestID: 'currentBalancePaymentOptionRadioButton',
  },
  saveOnInterest: {
    label: 'billPaySaveOnInterestText',
    note: undefined,
    testID: undefined,
    radioTestID: 'paymentAmountSaveOnInterest',
  },
  other: {
    label: 'billpayOtherAmountOptionText',
    note: undefined,
    testID: 'paymentAmountListOtherAmount',
    radioTestID: 'otherAmountPaymentOptionRadioButton',
  },
} as const;

interface AmountOptionsProps {
  amounts: PaymentAmountOptionsController;
}

/** What can be paid, one below the other, with a field for any other amount. */
export const AmountOptions = observer(function AmountOptions({ amounts }: AmountOptionsProps) {
  const { options, form } = amounts;
  const { values, errors, change } = form;
  return (
    <WhiteCard style={styles.card}>
      <View
        role="radiogroup"
        aria-label={fillText(texts.paymentAmountOptionGroupAccessibility, { value: options.length })}
      >
        {options.map((option, index) => (
          <AmountRow
            key={option.type}
            option={option}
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
          value={values.otherAmount}
          errorText={errors.otherAmount}
          onChangeText={otherAmount => change({ otherAmount })}
        />
      ) : null}
    </WhiteCard>
  );
});

interface AmountRowProps extends AmountOptionsProps {
  option: AmountOption;
  /** "1 out of 5" */
  place: string;
}

const AmountRow = observer(function AmountRow({ option, amounts, place }: AmountRowProps) {
  const { type, amount, isTooHigh, isDisabled } = option;
  const { choose, calculate, form } = amounts;
  const { text, disabled } = useDesignTheme().colors;
  const { label, note, ...testIDs } = rows[type];
  const hasNote = isTooHigh && note;
  const spoken = hasNote ? texts[`${note}Accessibility`] : texts[`${label}Accessibility`];
  return (
    <RadioRow
      {...testIDs}
      isSelected={type === form.values.type}
      onSelect={() => choose(type)}
      disabled={isDisabled}
      hasError={Boolean(form.errors.type)}
      aria-label={`${spoken}  ${place}`}
      style={styles.row}
    >
      <View style={styles.words}>
        <AppText token="bodyText1">{texts[label]}</AppText>
        {hasNote ? (
          <AppText token="bodyText2" color={disabled}>
            {texts[note]}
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
  card: { paddingVertical: 10, paddingHorizontal: 16 },
  row: { paddingVertical: 6 },
  words: { flex: 1 },
});
