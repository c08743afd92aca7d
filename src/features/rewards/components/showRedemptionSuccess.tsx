import { decodeHTML } from 'entities/decode';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FeedbackSurveyBridge } from '@/analytics/FeedbackSurveyBridge';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SuccessDialog } from '@/components/dialogs/SuccessDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { AnimationFileView } from '@/components/media/AnimationFileView';
import { FallingConfetti } from '@/components/media/FallingConfetti';
import { fillHtml } from '@/content/placeholders/fillValues';
import type { AmountInCents } from '@/core/records/conversions';
import { formatCurrency } from '@/core/util/formatting/money';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { depositPage, trackRedemption, trackRewards } from '../controllers/trackRewards';
import { redeemSuccessTexts as texts } from '../texts/redeemTexts';

/** Celebrates rewards that have become money: a statement credit, or the given deposit. */
export async function showRedemptionSuccess(deposit?: { amount: AmountInCents }) {
  trackRewards('Reward Redemption Completed', {
    rewardRedemptionType: deposit ? 'Direct Deposit' : 'Statement Credit',
  });
  if (deposit) trackRedemption(depositPage, 'Reward Redemption Completed');
  const message = deposit
    ? fillHtml(decodeHTML(texts.directDeposit), { paymentAmount: formatCurrency(deposit.amount).replace('$', '') })
    : decodeHTML(texts.statementCredit);
  await showDialog<'close'>(answer => <RedemptionSuccessDialog message={message} onClose={() => answer('close')} />, {
    name: 'Reward Success',
    backAnswer: 'close',
  });
  FeedbackSurveyBridge.showRating(deposit ? 'redeemCashBackCompleteAction' : 'redeemStatementCreditCompleteAction');
}

interface RedemptionSuccessDialogProps {
  message: string;
  onClose(): void;
}

const RedemptionSuccessDialog = observer(function RedemptionSuccessDialog(props: RedemptionSuccessDialogProps) {
  const [hasBurst, setBurst] = useState(false);
  useTrackedPage('Reward Success', { loggedIn: true });
  return (
    <>
      <SuccessDialog
        testID="rewardSuccessDialog"
        closeTestID="rewardSuccessDialogCloseButton"
        title={texts.title}
        picture={
          <AnimationFileView source={texts.fireworks} style={styles.fireworks} onFinished={() => setBurst(true)} />
        }
        closesOutside
        onClose={props.onClose}
      >
        <DesignHtmlText html={props.message} token="bodyText1" textAlign="center" />
      </SuccessDialog>
      {hasBurst ? <FallingConfetti source={texts.confetti} /> : null}
    </>
  );
});

const styles = StyleSheet.create({ fireworks: { width: 140, height: 140 } });
