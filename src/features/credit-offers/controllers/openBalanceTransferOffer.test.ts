import { waitFor } from '@testing-library/react-native';
import { AlertBannerManager, SecureAlert } from '@/components/alerts/AlertBannerManager';
import { controllerOf } from '@/core/scopes/useController';
import { router } from '@/navigation/Router';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { openBalanceTransferOffer } from './openBalanceTransferOffer';

const sandbox = startSandbox();

it('invites nobody to the offer above the offer itself', async () => {
  await sandbox.signIn('jane_roe');
  const offerPage = '/settings/balance-transfer/offer-info';
  await startWithEmptyPages('/home', offerPage);
  const invitation = SecureAlert.decode({ alertId: 'balance-transfer-eligible-alert' });
  const banners = controllerOf(AlertBannerManager);
  // New banners come with the next page.
  banners.followAccount(() => (router.location === offerPage ? [invitation] : []));

  void openBalanceTransferOffer();
  await waitFor(() => expect(router.location).toBe(offerPage));

  expect(banners.alerts).toEqual([]);
});
