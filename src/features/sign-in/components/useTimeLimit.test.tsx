import { act, render, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { App } from '@/app/App';
import { AppText } from '@/design-system/text/AppText';
import { router } from '@/navigation/Router';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { useTimeLimit } from './useTimeLimit';

function CardNumber() {
  useTimeLimit();
  return <AppText token="bodyText1">4111 1111 1111 4821</AppText>;
}

it('takes a page away together with the cover when the app comes back after hours', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await startWithEmptyPages('/', { path: '/card-activation', page: () => CardNumber });
  render(<App />);
  await act(() => router.go('/card-activation'));
  expect(screen.getByText('4111 1111 1111 4821')).toBeOnTheScreen();

  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 3 * 3_600_000);
  act(() => listen.mock.calls.forEach(([, change]) => change('active')));

  expect(screen.queryByText('4111 1111 1111 4821')).toBeNull();
  await waitFor(() => expect(router.location).toBe('/'));
});

it('lets people go back to a page that they opened long ago while they were using the next one', async () => {
  const minute = 60_000;
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now');
  const page = () => CardNumber;
  await startWithEmptyPages('/', { path: '/request-id-code', page }, { path: '/have-id-code', page });
  render(<App />);
  await act(() => router.go('/request-id-code'));
  clock.mockReturnValue(start + 8 * minute);
  await act(async () => void router.push('/have-id-code'));

  clock.mockReturnValue(start + 16 * minute);
  act(() => void router.pop());
  expect(router.location).toBe('/request-id-code');

  await act(async () => void router.push('/'));
  clock.mockReturnValue(start + 23 * minute);
  act(() => void router.pop());
  expect(router.location).not.toBe('/request-id-code');
});

it('warns in the words of the page on show, also when another one has lain above it', async () => {
  const SignUp = () => {
    useTimeLimit('Finish signing up');
    return null;
  };
  const signUp = { path: '/find-my-account', page: () => SignUp };
  await startWithEmptyPages('/', signUp, { path: '/forgot-username', page: () => CardNumber });
  render(<App />);
  await act(() => router.go('/find-my-account'));
  await act(async () => void router.push('/forgot-username'));

  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 14.5 * 60_000);
  act(() => void router.pop());

  expect(await screen.findByText('Finish signing up')).toBeOnTheScreen();
});
