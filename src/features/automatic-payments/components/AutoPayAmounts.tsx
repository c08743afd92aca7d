import { observer } from 'mobx-react-lite';
import { PageNotice } from '@/components/alerts/PageNotice';
import { AmountOptions } from '@/features/payments/components/AmountOptions';
import type { AutoPaymentType } from '@/features/payments/data/autoPay';
import type { AutoPayPreferences } from '../controllers/AutoPayPreferences';
import { editAutoPayTexts } from '../texts/editAutoPayTexts';

/** What is said of each amount: its name and what it is, for eye and ear, and what to mind when it is chosen. */
type AmountWords = Record<`${AutoPaymentType}${'' | 'Desc' | 'Spoken' | 'Note'}`, string>;

interface AutoPayAmountsProps {
  preferences: AutoPayPreferences;
  texts: AmountWords;
  onChoose?(type: AutoPaymentType): void;
}

const rowKeys = [
  { type: 'minimumPayment', testID: 'autoPaySelectMinimumPaymentRadio', radioTestID: 'autoPayMinimumPaymentOption' },
  { type: 'statementBalance', testID: 'autoPaySelectMyBalanceRadio', radioTestID: 'autoPayMyBalanceOption' },
  { type: 'otherAmount', testID: 'autoPaySelectOtherAmountRadio', radioTestID: 'autoPayOtherAmountOption' },
] as const;

/** How much can be paid each month. */
export const AutoPayAmounts = observer(function AutoPayAmounts(props: AutoPayAmountsProps) {
  const { preferences, texts, onChoose } = props;
  const { form } = preferences;
  const rows = rowKeys.map(({ type, ...keys }) => ({
    ...keys,
    type,
    label: texts[type],
    note: texts[`${type}Desc`],
    spoken: texts[`${type}Spoken`],
    isTyped: type === 'otherAmount',
    onChoose: () => {
      form.change({ type });
      onChoose?.(type);
    },
  }));
  return (
    <>
      <AmountOptions
        form={form}
        rows={rows}
        fieldTestID="autoPayOtherAmountTextField"
        fieldLabel={editAutoPayTexts.typedAmount}
      />
      <PageNotice>{texts[`${form.values.type}Note`]}</PageNotice>
    </>
  );
});
