import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppFrame } from '@/app/AppFrame';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { RedeemController } from '../controllers/RedeemController';
import { RedemptionAmount } from './RedemptionAmount';

const sandbox = startSandbox();

it('says how many points an amount costs while it is being typed', async () => {
  await sandbox.signIn('jane_roe');
  LocalStorageService.saveClientProperties({
    canRedeemStatementCredit: true,
    rewardsInfoRewardProgramType: ['Points'],
  });
  const redemption = new RedeemController();
  await redemption.redeemable.get();
  redemption.choose('statementCredit');
  redemption.editAmount();

  render(<RedemptionAmount redemption={redemption} />, { wrapper: AppFrame });
  fireEvent.changeText(screen.getByTestId('rewardsRedeemAmountEditTextbox'), '$10.00');
  expect(screen.getByText('$10.00 = 1,000 points')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByTestId('rewardsRedeemAmountEditTextbox'), '');
  expect(screen.queryByText(/points/)).toBeNull();
});
