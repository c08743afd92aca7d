import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AppText } from '@/design-system/text/AppText';
import { router } from '@/navigation/Router';
import { useLeaveQuestion } from '@/navigation/useLeaveQuestion';
import type { BankAccountFormController } from '../controllers/BankAccountFormController';
import { addPaymentSourceTexts as texts } from '../texts/addPaymentSourceTexts';
import { paymentInfoTexts } from '../texts/paymentInfoTexts';
import { BankAccountForm } from './BankAccountForm';
import { PaymentPage } from './PaymentPage';

interface AddAccountPageProps {
  account: BankAccountFormController;
  title?: string;
  description?: string;
}

/** The page around the form for a bank account; it closes with true when the bank has the account. */
export const AddAccountPage = observer(function AddAccountPage(props: AddAccountPageProps) {
  const { account, description = texts.billpayDialogAddPaymentDesc } = props;
  const { title = account.edited ? paymentInfoTexts.paymentInfoEditIcon : texts.billpayDialogAddPaymentTitle } = props;
  const leave = useLeaveQuestion(account.form);
  useTrackedPage(account.purpose.pageName, { loggedIn: true });
  return (
    <PaymentPage title={title} onBack={leave}>
      <AppText token="bodyText1">{description}</AppText>
      <BankAccountForm account={account} onSaved={() => router.pop(true)} onCancel={leave} />
    </PaymentPage>
  );
});
