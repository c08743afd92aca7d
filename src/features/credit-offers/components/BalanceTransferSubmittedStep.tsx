import { observer } from 'mobx-react-lite';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PageNotice } from '@/components/alerts/PageNotice';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { DetailRow } from '@/components/lists/DetailRow';
import { controllerOf, useController } from '@/core/scopes/useController';
import { formatCurrency } from '@/core/util/formatting/money';
import { spokenDigits } from '@/core/util/formatting/speech';
import { PrimaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { BalanceTransferRoutes } from '@/navigation/destinations/BalanceTransferRoutes';
import { router } from '@/navigation/Router';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { BalanceTransferController } from '../controllers/BalanceTransferController';
import { fillOfferHtml } from '../controllers/fillOffer';
import type { ReviewedTransfer } from '../controllers/NewBalanceTransfer';
import { openBalanceTransferOffer } from '../controllers/openBalanceTransferOffer';
import type { BalanceTransferOffer } from '../data/balanceTransferOffers';
import { reviewTexts, submittedTexts as texts } from '../texts/transferStepTexts';
import { BalanceTransferSummaryBox } from './BalanceTransferSummaryBox';
import { TransferStep } from './TransferStep';

interface BalanceTransferSubmittedStepProps {
  reviewed: ReviewedTransfer;
  offer: BalanceTransferOffer;
}

/** The last step: says that the transfer is under way, and how much more can be transferred. */
export const BalanceTransferSubmittedStep = observer(function BalanceTransferSubmittedStep({
  reviewed,
  offer,
}: BalanceTransferSubmittedStepProps) {
  const { amount, accountNoEndingIn, payee } = reviewed;
  const { firstOffer } = useController(BalanceTransferController);
  return (
    <TransferStep title={texts.title}>
      <DesignHtmlText aria-label={texts.spokenDetails} html={texts.details} token="bodyText1" textAlign="center" />
      {firstOffer ? <PageNotice>{fillOfferHtml(texts.remaining, firstOffer)}</PageNotice> : null}
      <WhiteCard>
        <DetailRow label={reviewTexts.amount}>{formatCurrency(amount)}</DetailRow>
        <DetailRow label={reviewTexts.cardNumber} spoken={`... ${spokenDigits(accountNoEndingIn)}`}>
          {`... ${accountNoEndingIn}`}
        </DetailRow>
        <DetailRow label={reviewTexts.bankName}>{payee.bankName}</DetailRow>
      </WhiteCard>
      <BalanceTransferSummaryBox reviewed={reviewed} offer={offer} terms={reviewTexts.submittedTerms} />
      <PrimaryButton size="large" testID="balanceTransferToDashboard" onPress={goHome}>
        {texts.backToDashboard}
      </PrimaryButton>
      <TertiaryButton testID="balanceTransferToOfferPage" onPress={transferAnother}>
        {texts.transferAnother}
      </TertiaryButton>
    </TransferStep>
  );
});

async function goHome() {
  const action = 'Balance Transfer Step 3 Continue';
  AdobeAnalyticsServices.adobeTrackAction('Balance Transfer Step 3', action, { loggedIn: true });
  if (await controllerOf(BottomBarController).selectTab('home')) BalanceTransferRoutes.closeAll();
}

/** From the start, with what the bank offers now: neither this transfer nor the old offer stays below. */
function transferAnother() {
  router.pop();
  router.pop();
  return openBalanceTransferOffer();
}
