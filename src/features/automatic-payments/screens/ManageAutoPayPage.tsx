import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { PageNotice } from '@/components/alerts/PageNotice';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { DetailRow } from '@/components/lists/DetailRow';
import { useFetched } from '@/components/loader/useFetched';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { useController } from '@/core/scopes/useController';
import { formatDateMmDdYyyy } from '@/core/util/dates/formatDate';
import { spokenDigits } from '@/core/util/formatting/speech';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { AppText } from '@/design-system/text/AppText';
import { PaymentPage } from '@/features/payments/components/PaymentPage';
import { nextAutoPayDay } from '@/features/payments/controllers/paymentDays';
import { AutoPayDetails, AutoPayRepository } from '@/features/payments/data/autoPay';
import { paymentActivityTexts } from '@/features/payments/texts/paymentActivityTexts';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { dueDayTip, PaymentDay } from '../components/PaymentDay';
import { amountLabel } from '../controllers/amountLabel';
import { cancelAutoPay } from '../controllers/cancelAutoPay';
import { editAutoPay } from '../controllers/editAutoPay';
import { autoPayDetailTexts, autoPayTexts } from '../texts/autoPayTexts';
import { manageAutoPayTexts as texts } from '../texts/manageAutoPayTexts';
import { AutoPayPreferencesPage } from './AutoPayPreferencesPage';

/** What is paid each month by itself, and the ways to change or end that. */
export const ManageAutoPayPage = observer(function ManageAutoPayPage() {
  const autoPay = useController(AutoPayRepository);
  const details = autoPay.value ?? AutoPayDetails.empty;
  const { accountName, accountEndingIn, status } = details;
  const nextDueDate = useFetched(useController(AccountSummaryCache))?.autopay.nextDueDate;
  useTrackedPage('Manage Autopay Page', { loggedIn: true });
  useSurveyScreen('Automatic Payment Page');
  if (autoPay.value && status !== 'ENROLLED') {
    // It has ended without the cardholder's doing, or there was none.
    if (!autoPay.wasCancelled) return <AutoPayPreferencesPage />;
    // The bank has cancelled it after the app had given up waiting.
    return (
      <PaymentPage title={autoPayTexts.manage} onBack={() => router.pop()}>
        <AppText token="bodyText1">{texts.cancelled}</AppText>
      </PaymentPage>
    );
  }
  return (
    <PaymentPage title={autoPayTexts.manage} onBack={() => router.pop()} needs={autoPay}>
      {autoPay.isInDoubt ? <PageNotice>{paymentActivityTexts.inDoubt}</PageNotice> : null}
      <WhiteCard>
        <DetailRow label={autoPayDetailTexts.amount}>
          {amountLabel(details.paymentType, details.paymentAmount)}
        </DetailRow>
        <PaymentDay
          label={texts.nextPaymentDate}
          helpLabel={autoPayTexts.paymentDateHelp}
          toolTip={dueDayTip(details.dueDay)}
          testID="manageAutopayTooltipIconButton"
        >
          {formatDateMmDdYyyy(nextAutoPayDay(nextDueDate ?? details.nextDueDate)) || '-'}
        </PaymentDay>
        <DetailRow
          label={autoPayDetailTexts.paymentSource}
          spoken={
            accountEndingIn ? `${accountName}, Card number ending with, ${spokenDigits(accountEndingIn)}` : undefined
          }
        >
          {sourceText(details)}
        </DetailRow>
      </WhiteCard>
      <TwoButtonColumn>
        <PrimaryButton
          size="large"
          testID="autoPayEditButton"
          aria-label={texts.editAccessibility}
          onPress={() => editAutoPay(details)}
        >
          {texts.edit}
        </PrimaryButton>
        <SecondaryButton
          size="large"
          testID="autoPayCancelButton"
          aria-label={texts.cancelAccessibility}
          onPress={() => cancelAutoPay(details)}
        >
          {texts.cancel}
        </SecondaryButton>
      </TwoButtonColumn>
    </PaymentPage>
  );
});

function sourceText({ accountName, accountEndingIn }: AutoPayDetails): string {
  if (!accountName) return texts.fromAccount + accountEndingIn;
  return accountEndingIn ? `${accountName} ... ${accountEndingIn}` : accountName;
}
