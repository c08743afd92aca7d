import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { AppFrame } from '@/app/AppFrame';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { LockUnlockCardsPage } from './LockUnlockCardsPage';

const sandbox = startSandbox();

it('lets phones say one title, that which fits the cards', async () => {
  await sandbox.signIn('ana_diaz');
  await sandbox.answer({ path: '/api/ac/v1/card-services/controls/settings', delayMs: 300 });
  render(<LockUnlockCardsPage extra={undefined} />, { wrapper: AppFrame });

  await screen.findByText('Unlock card');
  const { calls } = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock;
  await waitFor(() => expect(calls).not.toEqual([]));
  await act(() => new Promise(done => setTimeout(done, 200)));

  expect(calls.map(([title]) => title)).toEqual(['Your card is locked']);
});

it('leaves the card unlocked when somebody taps twice', async () => {
  await sandbox.signIn('ana_diaz');
  render(<LockUnlockCardsPage extra={undefined} />, { wrapper: AppFrame });
  const tapAt = (timeStamp: number) =>
    fireEvent.press(screen.getByTestId('cardLockUnlockButton'), { nativeEvent: { pageX: 190, pageY: 300 }, timeStamp });

  await screen.findByText('Unlock card');
  tapAt(1000);
  await waitFor(() => expect(screen.getByTestId('cardLockUnlockButton')).toHaveTextContent('Lock card'));
  tapAt(1300);
  await act(() => new Promise(done => setTimeout(done, 200)));

  const received = await sandbox.received('/api/ac/v1/card-services/controls/settings');
  expect(received.filter(({ method }) => method === 'PUT')).toHaveLength(1);
});

it('calls no card unlocked that is locked again', async () => {
  await sandbox.signIn('ana_diaz');
  render(<LockUnlockCardsPage extra={undefined} />, { wrapper: AppFrame });
  const banners = controllerOf(AlertBannerManager);

  fireEvent.press(await screen.findByTestId('cardLockUnlockButton'));
  await waitFor(() => expect(banners.alerts).toMatchObject([{ alertTitle: 'Your card is unlocked' }]));
  fireEvent.press(screen.getByTestId('cardLockUnlockButton'));

  await waitFor(() => expect(banners.alerts).toEqual([]));
  expect(screen.getByTestId('cardLockUnlockButton')).toHaveTextContent('Unlock card');
});
