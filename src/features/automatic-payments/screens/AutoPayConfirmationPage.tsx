import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { FeedbackSurveyBridge } from '@/analytics/FeedbackSurveyBridge';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { PageNotice } from '@/components/alerts/PageNotice';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { DetailRow } from '@/components/lists/DetailRow';
import { fillHtml } from '@/content/placeholders/fillValues';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { formatDateMmDdYyyy } from '@/core/util/dates/formatDate';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { bankAccountItem } from '@/features/payments/components/bankAccountItem';
import { ConfirmationIntro } from '@/features/payments/components/ConfirmationIntro';
import { PaymentPage } from '@/features/payments/components/PaymentPage';
import type { AutoPayConfirmationArgs } from '@/navigation/destinations/AutoPayRoutes';
import type { PageProps } from '@/navigation/Route';
import { useSystemBack } from '@/navigation/useSystemBack';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { dayOfTheMonth, PaymentDay } from '../components/PaymentDay';
import { amountLabel } from '../controllers/amountLabel';
import { fillAutoPayAgreementText } from '../controllers/fillAutoPayAgreementText';
import { leaveAutoPay } from '../controllers/leaveAutoPay';
import {
  autoPayDoneTexts,
  autoPayDoneTipTexts,
  autoPayConfirmationTexts as texts,
} from '../texts/autoPayConfirmationTexts';
import { autoPayDetailTexts, autoPayTexts } from '../texts/autoPayTexts';

/** Says that automatic payment is set up, or changed. No way leads back to its form. */
export const AutoPayConfirmationPage = observer(function AutoPayConfirmationPage(
  props: PageProps<AutoPayConfirmationArgs>,
) {
  const { request, firstDay, dueDay } = props.extra;
  const { type, amount, account } = request;
  const source = bankAccountItem(account);
  useTrackedPage('You’re All Set Page', { loggedIn: true });
  useSystemBack(finish);
  useEffect(() => {
    void HapticFeedbackHelper.play('pulse');
    const timer = setTimeout(() => {
      // The bank's figures need a moment to know of it.
      void controllerOf(AccountSummaryCache).load();
      askForRating();
    }, 2000);
    return () => clearTimeout(timer);
  }, []);
  return (
    <PaymentPage>
      <ConfirmationIntro title={texts.title}>{texts.subtitle}</ConfirmationIntro>
      <WhiteCard>
        <DetailRow label={autoPayDetailTexts.amount}>{amountLabel(type, amount)}</DetailRow>
        <PageNotice>{texts[`${type}Desc`]}</PageNotice>
        <PaymentDay
          label={autoPayTexts.paymentDate}
          helpLabel={autoPayDoneTexts.paymentDateHelp}
          toolTip={{ message: autoPayDoneTipTexts.message }}
        >
          {dayOfTheMonth(dueDay)}
        </PaymentDay>
        <DesignHtmlText
          token="bodyText2"
          textAlign="right"
          html={fillHtml(texts.startDate, { paymentDueDate: formatDateMmDdYyyy(firstDay) || autoPayTexts.nextDueDate })}
        />
        <DetailRow label={autoPayDetailTexts.paymentSource} spoken={source.spokenLabel}>
          {source.label}
        </DetailRow>
      </WhiteCard>
      <DesignHtmlText
        token="bodyText2"
        html={fillAutoPayAgreementText(autoPayDoneTexts.thingsToKnow, account.endingIn)}
      />
      <PrimaryButton size="large" testID="doneButton" aria-label={autoPayDoneTexts.doneAccessibility} onPress={finish}>
        {autoPayDoneTexts.done}
      </PrimaryButton>
    </PaymentPage>
  );
});

async function finish() {
  await leaveAutoPay();
  askForRating();
}

const askForRating = () => FeedbackSurveyBridge.showRating('autoPayCompleteAction');
