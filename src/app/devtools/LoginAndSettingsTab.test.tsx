import { fireEvent, render, screen } from '@testing-library/react-native';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { BrandSecrets } from '@/core/storage/BrandSecrets';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { startSandbox } from '../../../sandbox/startSandbox';
import { AppFrame } from '../AppFrame';
import { LoginAndSettingsTab } from './LoginAndSettingsTab';

startSandbox();

it('deletes the preference cookie', async () => {
  await new BrandSecrets(CurrentBrand.brandKey).write('userPreferenceCookie', 'PF=1');
  render(<LoginAndSettingsTab />, { wrapper: AppFrame });
  await screen.findByText('Cookie: PF=1');

  fireEvent.press(screen.getByTestId('deleteCookieButton'));

  await screen.findByText('Cookie: No Cookie');
  expect(await SecureStorageService.readUserPreferenceCookie()).toBe('');
});
