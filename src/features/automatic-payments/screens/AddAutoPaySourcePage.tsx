import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AddAccountPage } from '@/features/payments/components/AddAccountPage';
import { BankAccountFormController } from '@/features/payments/controllers/BankAccountFormController';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';

/** Adds an account from which the card is paid each month. */
export const AddAutoPaySourcePage = observer(function AddAutoPaySourcePage() {
  const [account] = useState(() => new BankAccountFormController('autopay'));
  useSurveyScreen('Add Auto Payment Source Page');
  return <AddAccountPage account={account} />;
});
