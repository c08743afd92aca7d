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
