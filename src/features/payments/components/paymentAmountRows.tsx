import { observer } from 'mobx-react-lite';
import { formatCurrency } from '@/core/util/formatting/money';
import { InlineLinkWithIcon } from '@/design-system/buttons/InlineLinkWithIcon';
import type { AmountChoice, PaymentAmountOptionsController } from '../controllers/PaymentAmountOptionsController';
import { chooseAmountTexts as texts } from '../texts/chooseAmountTexts';
import type { PaymentAmountRow } from './AmountOptions';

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

interface OptionWords extends Pick<PaymentAmountRow, 'label' | 'testID' | 'radioTestID'> {
  /** Why more than is owed cannot be chosen. */
  note?: string;
}

/** What a page has no words for, it does not offer. */
export type AmountWords = Partial<Record<AmountChoice, OptionWords>>;

/** What can be paid now, in the words of the page that offers it. Call it while drawing. */
export function paymentAmountRows(amounts: PaymentAmountOptionsController, words: AmountWords): PaymentAmountRow[] {
  return amounts.options.flatMap(({ type, amount, isTooHigh, isDisabled }) => {
    const optionWords = words[type];
    if (!optionWords) return [];
    const note = isTooHigh ? optionWords.note : undefined;
    const spoken = spokenWords[type];
    const spokenAmount = note || amount === null ? '' : ` ${formatCurrency(amount)}`;
    return {
      ...optionWords,
      type,
      note,
      spoken: texts[(note && spoken.note) || spoken.label] + spokenAmount,
      amount,
      isTyped: type === 'other',
      isDisabled,
      link: type === 'saveOnInterest' ? <CalculateLink onPress={amounts.calculate} /> : undefined,
      onChoose: () => amounts.choose(type),
    };
  });
}

const CalculateLink = observer(function CalculateLink({ onPress }: { onPress(): void }) {
  return (
    <InlineLinkWithIcon
      testID="paymentAmountCalculateButton"
      aria-label={texts.billPaySaveOnInterestCalculateTextAccessibility}
      onPress={onPress}
    >
      {texts.billPaySaveOnInterestCalculateText}
    </InlineLinkWithIcon>
  );
});
