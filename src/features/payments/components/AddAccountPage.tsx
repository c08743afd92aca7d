import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { showPageExitDialog } from '@/components/dialogs/showPageExitDialog';
import { AppText } from '@/design-system/text/AppText';
import { router } from '@/navigation/Router';
import { useLeaveQuestion } from '@/navigation/useLeaveQuestion';
import { addPaymentSourceTexts as texts } from '../addPaymentSourceTexts';
import type { BankAccountFormController } from '../controllers/BankAccountFormController';
import { paymentInfoTexts } from '../paymentInfoTexts';
import { BankAccountForm } from './BankAccountForm';
import { PaymentPage } from './PaymentPage';

/** The page around the form for a bank account; it closes with true when the bank has the account. */
export const AddAccountPage = observer(function AddAccountPage({ account }: { account: BankAccountFormController }) {
  const leave = useLeaveQuestion(account.form, askToLeave);
  useTrackedPage('Add a Payment Source', { loggedIn: true });
  return (
    <PaymentPage
      title={account.edited ? paymentInfoTexts.paymentInfoEditIcon : texts.billpayDialogAddPaymentTitle}
      onBack={leave}
    >
      <AppText token="bodyText1">{texts.billpayDialogAddPaymentDesc}</AppText>
      <BankAccountForm account={account} onSaved={() => router.pop(true)} onCancel={leave} />
    </PaymentPage>
  );
});

const askToLeave = async () => (await showPageExitDialog('leaveSignUp')) === 'leave';
