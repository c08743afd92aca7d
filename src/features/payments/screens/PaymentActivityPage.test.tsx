import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppFrame } from '@/app/AppFrame';
import { AlertBannerManager, SecureAlert } from '@/components/alerts/AlertBannerManager';
import { controllerOf } from '@/core/scopes/useController';
import { router } from '@/navigation/Router';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { PaymentActivityPage } from './PaymentActivityPage';

const sandbox = startSandbox();

it('takes away no banner that comes with the page to which it leads back', async () => {
  await sandbox.signIn('jane_roe');
  await startWithEmptyPages('/home', '/home/payment-activity');
  await router.go('/home/payment-activity');
  const banners = controllerOf(AlertBannerManager);
  banners.followAccount(() => (router.location === '/home' ? [SecureAlert.decode({ alertId: 'new' })] : []));
  render(<PaymentActivityPage />, { wrapper: AppFrame });

  fireEvent.press(screen.getByTestId('actionBack'));

  expect(router.location).toBe('/home');
  expect(banners.alerts).toMatchObject([{ alertId: 'new' }]);
});
