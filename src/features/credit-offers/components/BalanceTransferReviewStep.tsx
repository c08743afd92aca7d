import { observer } from 'mobx-react-lite';
import { ConsentCheckRow } from '@/components/consent/ConsentCheckRow';
import { Form } from '@/components/fields/Form';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { DetailRow } from '@/components/lists/DetailRow';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import { formatCurrency } from '@/core/util/formatting/money';
import { spokenDigits } from '@/core/util/formatting/speech';
import { formatCardNumber } from '@/core/util/input/cardNumber';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { BalanceTransferRoutes } from '@/navigation/destinations/BalanceTransferRoutes';
import { fillOfferHtml } from '../controllers/fillOffer';
import type { NewBalanceTransfer, ReviewedTransfer } from '../controllers/NewBalanceTransfer';
import { reviewAutoPay } from '../controllers/reviewAutoPay';
import { reviewTexts as texts } from '../texts/transferStepTexts';
import { BalanceTransferSummaryBox } from './BalanceTransferSummaryBox';
import { CancelTransferButton } from './CancelTransferButton';
import { TransferStep } from './TransferStep';

/** Nobody compares a number that goes on in the next line. */
const unbreakableBlank = '\u00a0';

interface BalanceTransferReviewStepProps {
  transfer: NewBalanceTransfer;
  reviewed: ReviewedTransfer;
}

/** The second step: what will be moved at which cost, and the cardholder's word that it may be done. */
export const BalanceTransferReviewStep = observer(function BalanceTransferReviewStep({
  transfer,
  reviewed,
}: BalanceTransferReviewStepProps) {
  const { form, offer } = transfer;
  const { amount, cardNumber, payee } = reviewed;
  const agreement = fillOfferHtml(texts.agreement, offer, { ...reviewed, bankName: payee.bankName });
  const submit = async () => {
    const outcome = await transfer.submit();
    if (outcome === 'submitted') void reviewAutoPay();
    if (outcome === 'unknown') await BalanceTransferRoutes.replaceWithHistory();
  };
  return (
    <Form refusals={form.refusals}>
      <TransferStep title={texts.title}>
        <WhiteCard>
          <DetailRow label={texts.amount}>{formatCurrency(amount)}</DetailRow>
          <OptionalReplayMask mask>
            <DetailRow label={texts.cardNumber} spoken={spokenDigits(cardNumber)}>
              {formatCardNumber(cardNumber).replaceAll(' ', unbreakableBlank)}
            </DetailRow>
          </OptionalReplayMask>
          <DetailRow label={texts.bankName}>{payee.bankName}</DetailRow>
          <SecondaryButton onPress={transfer.edit}>{texts.edit}</SecondaryButton>
        </WhiteCard>
        <BalanceTransferSummaryBox reviewed={reviewed} offer={offer} terms={texts.reviewedTerms} />
        {/* The bank can name the card in it. */}
        <OptionalReplayMask mask>
          <DesignHtmlText html={agreement} token="bodyText1" />
        </OptionalReplayMask>
        <ConsentCheckRow
          label={texts.consent}
          isChecked={form.values.isAgreed}
          errorText={form.errors.isAgreed}
          onChange={isAgreed => form.change({ isAgreed })}
        />
        <PrimaryButton size="large" testID="balanceTransferAgreeSubmit" onPress={submit}>
          {texts.submit}
        </PrimaryButton>
        <CancelTransferButton pageName="Balance Transfer Step 2" />
      </TransferStep>
    </Form>
  );
});
