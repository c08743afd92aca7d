import { render, screen } from '@testing-library/react-native';
import { AppFrame } from '@/app/AppFrame';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { changeAccountVantel } from '../data/accountVantel';
import { AccountVantelPage } from './AccountVantelPage';

const sandbox = startSandbox();

it('offers no other change until the profile tells what has become of an unclear one', async () => {
  await sandbox.signIn('eva_moss');
  await controllerOf(SharedDataRepository).get();
  await sandbox.answer(
    { path: '/api/ac/v1/account/account-vantel', status: 0 },
    { path: '/api/ac/v1/profile', status: 500 },
  );
  await changeAccountVantel('enroll');

  render(<AccountVantelPage />, { wrapper: AppFrame });

  expect(await screen.findByText('Try again')).toBeOnTheScreen();
  expect(screen.queryByTestId('accountVantelEnrollUnEnrollButton')).toBeNull();
});
