import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { Form } from '@/components/fields/Form';
import { fillText } from '@/content/placeholders/fillValues';
import { formatCurrency } from '@/core/util/formatting/money';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { PaymentAmountOptionsController } from '../controllers/PaymentAmountOptionsController';
import { cutOffTimeText } from '../controllers/paymentDays';
import type { PaymentFlowArgs } from '../data/oneTimePayment';
import { editAmountTexts as texts } from '../texts/editAmountTexts';
import { AmountOptions } from './AmountOptions';
import { type AmountWords, paymentAmountRows } from './paymentAmountRows';

type PaidAmount = Pick<PaymentFlowArgs, 'type' | 'amount'>;

/** Lets people choose another amount for a scheduled payment; undefined when they keep the one it has. */
export async function showEditAmountSheet(current: PaidAmount): Promise<PaidAmount | undefined> {
  const answer = await showDialog<PaidAmount | 'closed'>(
    close => <EditPaymentAmountSheet current={current} onAnswer={close} />,
    { backAnswer: 'closed' },
  );
  return answer === 'closed' ? undefined : answer;
}

interface EditPaymentAmountSheetProps {
  current: PaidAmount;
  onAnswer(answer: PaidAmount | 'closed'): void;
}

const EditPaymentAmountSheet = observer(function EditPaymentAmountSheet(props: EditPaymentAmountSheetProps) {
  const { current, onAnswer } = props;
  const [amounts] = useState(() => {
    const { type, amount } = current;
    const otherAmount = type === 'other' ? formatCurrency(amount) : '';
    return new PaymentAmountOptionsController({ type, otherAmount }, texts);
  });
  useTrackedPage('Edit Payment - Step One', { loggedIn: true });

  const update = () => {
    const chosen = amounts.accept();
    if (chosen) onAnswer(chosen);
  };
  return (
    <Form refusals={amounts.form.refusals} onSubmit={update}>
      <BaseDialog
        type="wideSheet"
        testID="spuMainKey"
        title={texts.schedulePaymentEditAmountText}
        closeTestID="spuHeaderKey"
        onClose={() => onAnswer('closed')}
        buttons={
          <>
            <PrimaryButton testID="scheduledPaymentUpdateButton" onPress={update}>
              {texts.schedulePaymentUpdateCta}
            </PrimaryButton>
            <DesignHtmlText
              html={fillText(texts.schedulePaymentInfoMessageHtmlText, { dueTime: cutOffTimeText() })}
              token="bodyText2"
              textAlign="center"
            />
          </>
        }
      >
        <AmountOptions
          form={amounts.form}
          rows={paymentAmountRows(amounts, amountWords())}
          fieldTestID="editPaymentAmountInput"
        />
      </BaseDialog>
    </Form>
  );
});

const amountWords = (): AmountWords => ({
  minimum: {
    label: texts.schedulePaymentMinimumPaymentOptionText,
    note: texts.schedulePaymentMinimumPaymentMoreMessageText,
    radioTestID: 'radioOptionKey1',
  },
  statementBalance: {
    label: texts.schedulePaymentStatementBalanceOptionText,
    note: texts.schedulePaymentStatementBalanceMoreMessageText,
    radioTestID: 'radioOptionKey2',
  },
  currentBalance: { label: texts.schedulePaymentCurrentBalanceOptionText, radioTestID: 'radioOptionKey3' },
  other: { label: texts.schedulePaymentOtherAmountOptionText, radioTestID: 'radioOptionKey4' },
});
