import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { TapArea } from './TapArea';

beforeAll(() => jest.useFakeTimers());

it.each([
  ['the same place at once', { pageX: 105, pageY: 590, afterMs: 200 }, false],
  ['another place', { pageX: 100, pageY: 300, afterMs: 200 }, true],
  ['the same place later', { pageX: 100, pageY: 600, afterMs: 600 }, true],
  ['the same place, which a browser takes for a first tap,', { pageX: 100, pageY: 600, afterMs: 200, detail: 1 }, true],
])('after a tap has brought another page, one on %s counts: %j %s', (_place, { afterMs, ...second }, isCounted) => {
  const [haveCode, verify] = [jest.fn(), jest.fn()];
  const page = (name: string, onPress: () => void) => (
    <View>
      <TapArea key={name} onPress={onPress} />
    </View>
  );
  render(page('request a code', haveCode));
  fireEvent.press(screen.getByRole('button'), { nativeEvent: { pageX: 100, pageY: 600 } });
  screen.rerender(page('enter the code', verify));
  jest.advanceTimersByTime(afterMs);
  fireEvent.press(screen.getByRole('button'), { nativeEvent: second });

  expect(haveCode).toHaveBeenCalledTimes(1);
  expect(verify).toHaveBeenCalledTimes(isCounted ? 1 : 0);
  jest.advanceTimersByTime(1000);
});

it('counts what a browser takes for a tap of the keyboard', () => {
  const onPress = jest.fn();
  render(<TapArea role="checkbox" onPress={onPress} />);

  fireEvent.press(screen.getByRole('checkbox'), { type: 'keyup', nativeEvent: undefined });

  expect(onPress).toHaveBeenCalledTimes(1);
});

it('takes the second half of a double tap for no step further', () => {
  const goOn = jest.fn();
  render(<TapArea step={1} onPress={goOn} />);
  const tap = () => fireEvent.press(screen.getByRole('button'), { nativeEvent: { pageX: 100, pageY: 600 } });
  tap();
  screen.rerender(<TapArea step={2} onPress={goOn} />);
  tap();
  expect(goOn).toHaveBeenCalledTimes(1);

  jest.advanceTimersByTime(600);
  tap();
  expect(goOn).toHaveBeenCalledTimes(2);
});
