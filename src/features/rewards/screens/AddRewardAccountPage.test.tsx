import { render, screen } from '@testing-library/react-native';
import { AppFrame } from '@/app/AppFrame';
import { contentBoxOf, contentStore } from '@/content/contentStore';
import { SubCapabilityId } from '@/content/SubCapabilityId';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { AddRewardAccountPage } from './AddRewardAccountPage';

const sandbox = startSandbox();

it('asks for an account for rewards in the words that the bank has for that', async () => {
  await sandbox.signIn();
  const page = 'rewardsAddPaymentSourcePage';
  const text = [{ id: 'redeem-add-payment-disclaimer', plainText: 'Rewards go to accounts of your own only.' }];
  contentBoxOf(page).set(SubCapabilityId[page], { data: { screenByPath: { item: { text } } } });
  contentStore.reloadPage(page);

  render(<AddRewardAccountPage />, { wrapper: AppFrame });
  expect(screen.getByText('Rewards go to accounts of your own only.')).toBeOnTheScreen();
});
