import { act, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { AppCover } from './AppCover';

it('hides the page from the app switcher until the app is in front again', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(<AppCover />);
  const changeTo = (state: AppStateStatus) => act(() => listen.mock.calls[0][1](state));
  expect(screen.queryByTestId('appCover')).toBeNull();

  changeTo('inactive');
  expect(screen.getByTestId('appCover')).toBeOnTheScreen();

  changeTo('active');
  expect(screen.queryByTestId('appCover')).toBeNull();
});
