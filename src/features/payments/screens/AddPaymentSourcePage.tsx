import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { showPageExitDialog } from '@/components/dialogs/showPageExitDialog';
import { AppText } from '@/design-system/text/AppText';
import type { AddPaymentSourceArgs } from '@/navigation/destinations/PaymentInfoRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { useLeaveQuestion } from '@/navigation/useLeaveQuestion';
import { addPaymentSourceTexts as texts } from '../addPaymentSourceTexts';
import { BankAccountForm } from '../components/BankAccountForm';
import { PaymentPage } from '../components/PaymentPage';
import { BankAccountFormController } from '../controllers/BankAccountFormController';
import { paymentInfoTexts } from '../paymentInfoTexts';

/** Adds an account from which the card is paid, or changes one. */
export const AddPaymentSourcePage = observer(function AddPaymentSourcePage({ extra }: PageProps<AddPaymentSourceArgs>) {
  const { source } = extra ?? {};
  const [account] = useState(() => new BankAccountFormController('payments', source));
  const leave = useLeaveQuestion(account.form, askToLeave);
  useTrackedPage('Add a Payment Source', { loggedIn: true });
  return (
    <PaymentPage
      title={source ? paymentInfoTexts.paymentInfoEditIcon : texts.billpayDialogAddPaymentTitle}
      onBack={leave}
    >
      <AppText token="bodyText1">{texts.billpayDialogAddPaymentDesc}</AppText>
      <BankAccountForm account={account} onSaved={() => router.pop(true)} onCancel={leave} />
    </PaymentPage>
  );
});

const askToLeave = async () => (await showPageExitDialog('leaveSignUp')) === 'leave';
