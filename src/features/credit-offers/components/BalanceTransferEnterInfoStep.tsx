import { observer } from 'mobx-react-lite';
import { CardNumberField } from '@/components/card-owner/CardNumberField';
import { Form } from '@/components/fields/Form';
import { FormField } from '@/components/fields/FormField';
import { showToolTip } from '@/components/tool-tips/showToolTip';
import { limitLength } from '@/core/util/input/characterFilters';
import { currencyInputFormatter } from '@/core/util/input/inputFormatters';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { findMyAccountTexts } from '@/features/recovery/texts/findMyAccountTexts';
import type { NewBalanceTransfer } from '../controllers/NewBalanceTransfer';
import { amountTipTexts, enterTexts as texts } from '../texts/transferStepTexts';
import { CancelTransferButton } from './CancelTransferButton';
import { choosePayee } from './choosePayee';
import { TransferStep } from './TransferStep';

const amountFormatters = [limitLength(10), currencyInputFormatter()];

/** The first step: how much is owed on which card, and which bank has issued it. */
export const BalanceTransferEnterInfoStep = observer(function BalanceTransferEnterInfoStep({
  transfer,
}: {
  transfer: NewBalanceTransfer;
}) {
  const { form } = transfer;
  const goOn = async () => {
    const checked = await transfer.check();
    const payee = checked && (await choosePayee(checked.payees));
    if (payee) transfer.review(checked, payee);
  };
  return (
    <Form refusals={form.refusals} onSubmit={goOn}>
      <TransferStep title={texts.title}>
        <FormField
          form={form}
          name="amount"
          label={texts.amount}
          requiredText=""
          keyboard="number"
          formatters={amountFormatters}
          selectTextOnFocus
          inputTestID="balanceTransferAmountField"
          toolTip={{ onPress: () => showToolTip({ message: amountTipTexts.tip }) }}
        />
        <CardNumberField
          form={form}
          label={findMyAccountTexts.fmaPageCreditcardText}
          aria-label={findMyAccountTexts.fmaPageCreditcardText}
          inputTestID="balanceTransferCardField"
          toolTip={{ onPress: () => showToolTip({ message: texts.cardNumberTip }) }}
        />
        <PrimaryButton
          size="large"
          testID="balanceTransferSubmitInput"
          aria-label={texts.continueAccessibility}
          onPress={goOn}
        >
          {texts.continue}
        </PrimaryButton>
        <CancelTransferButton pageName="Balance Transfer Step 1" />
      </TransferStep>
    </Form>
  );
});
