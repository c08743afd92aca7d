import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { AddPaymentSourceArgs } from '@/navigation/destinations/PaymentInfoRoutes';
import type { PageProps } from '@/navigation/Route';
import { AddAccountPage } from '../components/AddAccountPage';
import { BankAccountFormController } from '../controllers/BankAccountFormController';

/** Adds an account from which the card is paid, or changes one. */
export const AddPaymentSourcePage = observer(function AddPaymentSourcePage({ extra }: PageProps<AddPaymentSourceArgs>) {
  const [account] = useState(() => new BankAccountFormController('payments', extra?.source));
  return <AddAccountPage account={account} />;
});
