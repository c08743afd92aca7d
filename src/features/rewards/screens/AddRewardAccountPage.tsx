import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { controllerOf } from '@/core/scopes/useController';
import { AddAccountPage } from '@/features/payments/components/AddAccountPage';
import { BankAccountFormController } from '@/features/payments/controllers/BankAccountFormController';
import { BankAccountRepository } from '@/features/payments/data/bankAccounts';
import { addRewardAccountTexts as texts } from '../texts/redeemTexts';

/** Adds an account to which rewards are paid. */
export const AddRewardAccountPage = observer(function AddRewardAccountPage() {
  const [account] = useState(() => new BankAccountFormController('directDeposit'));
  // After a lost answer only what was there before tells whether the account is new: it may pay the card already.
  useEffect(() => void controllerOf(BankAccountRepository).get(), []);
  return <AddAccountPage account={account} title={texts.title} description={texts.description} />;
});
