import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppFrame } from '@/app/AppFrame';
import * as alertCards from '@/components/dialogs/showAlertCard';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { PaymentSourceChangeNotifier } from '../controllers/PaymentSourceChangeNotifier';
import { BankAccountRepository } from '../data/bankAccounts';
import { PaymentAuthorization } from './PaymentAuthorization';

const sandbox = startSandbox();

it.each(['Credit Card', 'Harbor Home Credit Card'])('names the store in its terms, once, for a "%s"', async card => {
  await sandbox.signIn('jane_roe');
  LocalStorageService.saveClientProperties({ clientName: 'Harbor Home', clientCardName: card });
  await controllerOf(BankAccountRepository).get();
  const payment = new PaymentSourceChangeNotifier({ type: 'minimum', amount: 3500 });
  payment.form.change({ bankAccountId: '7002' });
  const show = jest.spyOn(alertCards, 'showAlertCard').mockResolvedValue('close');
  render(<PaymentAuthorization payment={payment} />, { wrapper: AppFrame });

  fireEvent.press(screen.getByLabelText('Learn more about Payment Authorization Terms'));

  const message = expect.stringContaining('$35.00 for your Harbor Home Credit Card account');
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ message }));
});
