import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AddAccountPage } from '@/features/payments/components/AddAccountPage';
import { BankAccountFormController } from '@/features/payments/controllers/BankAccountFormController';
import { addRewardAccountTexts as texts } from '../texts/redeemTexts';

/** Adds an account to which rewards are paid. */
export const AddRewardAccountPage = observer(function AddRewardAccountPage() {
  const [account] = useState(() => new BankAccountFormController('directDeposit'));
  return <AddAccountPage account={account} title={texts.title} description={texts.description} />;
});
