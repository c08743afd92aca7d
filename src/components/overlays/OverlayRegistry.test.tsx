import { act, render } from '@testing-library/react-native';
import { View } from 'react-native';
import { session } from '@/core/session/Session';
import { insertAnimated } from './insertAnimated';
import { OverlayHost } from './OverlayHost';
import { OverlayRegistry } from './OverlayRegistry';

jest.mock('@/platform/useNativeDriver', () => ({ useNativeDriver: false }));

it('leaves nothing behind at log-out but the log-out notice', () => {
  const removed = jest.fn();
  OverlayRegistry.insert(<View />, { lasts: 'session', onRemoved: removed });
  const notice = OverlayRegistry.insert(<View />, { lasts: 'always' });
  OverlayRegistry.insert(<View />);

  OverlayRegistry.removeAtPageChange();
  expect(OverlayRegistry.entries).toHaveLength(2);

  session.end();
  expect(OverlayRegistry.entries.map(({ key }) => key)).toEqual([notice.key]);
  expect(removed).toHaveBeenCalledTimes(1);
  notice.remove();
});

it('shows what is urgent above dialogs that come later', () => {
  const warning = OverlayRegistry.insert(<View />, { staysOnTop: true });
  const dialog = OverlayRegistry.insert(<View />);
  const nextWarning = OverlayRegistry.insert(<View />, { staysOnTop: true });

  expect(OverlayRegistry.entries.map(({ key }) => key)).toEqual([dialog.key, warning.key, nextWarning.key]);
});

it('takes away also what was closed before it was drawn', () => {
  jest.useFakeTimers();
  const onGone = jest.fn();
  insertAnimated(<View />).leave(onGone);

  render(<OverlayHost>{null}</OverlayHost>);
  act(() => jest.advanceTimersByTime(2000));

  expect(onGone).toHaveBeenCalled();
});
