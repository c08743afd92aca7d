import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { session } from '@/core/session/Session';
import { TapArea } from '@/design-system/touch/TapArea';
import { insertAnimated } from './insertAnimated';
import { OverlayHost } from './OverlayHost';
import { OverlayRegistry } from './OverlayRegistry';

jest.mock('@/platform/useNativeDriver', () => ({ useNativeDriver: false }));

beforeAll(() => jest.useFakeTimers());
afterEach(() => OverlayRegistry.removeAtLogOut());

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
  const onGone = jest.fn();
  insertAnimated(<View />).leave(onGone);

  render(<OverlayHost>{null}</OverlayHost>);
  act(() => jest.advanceTimersByTime(2000));

  expect(onGone).toHaveBeenCalled();
});

it.each(['page', 'sheet'])('leaves a %s alone when a double tap that slips closes a list above it', below => {
  const pay = jest.fn();
  const form = <TapArea testID="pay" onPress={pay} />;
  render(<OverlayHost>{below === 'page' ? form : null}</OverlayHost>);
  act(() => {
    if (below === 'sheet') OverlayRegistry.insert(form);
    const list = OverlayRegistry.insert(<TapArea testID="option" onPress={() => list.remove()} />);
  });
  const tapAfter = (waitMs: number, testID: string, pageY: number) => {
    act(() => jest.advanceTimersByTime(waitMs));
    fireEvent.press(screen.getByTestId(testID), { nativeEvent: { pageX: 100, pageY } });
  };
  tapAfter(1000, 'option', 600);
  tapAfter(200, 'pay', 625);
  expect(pay).not.toHaveBeenCalled();

  tapAfter(500, 'pay', 625);
  expect(pay).toHaveBeenCalledTimes(1);
});
