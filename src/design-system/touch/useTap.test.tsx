import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { TapArea } from './TapArea';
import { TapContext } from './useTap';

beforeAll(() => jest.useFakeTimers());

const finger = { pointerType: 'touch', detail: 1 };
const mouse = { pointerType: 'mouse', detail: 1 };
const keyboard = { pointerType: '', detail: 0 };

it.each([
  ['the same place at once', { pageX: 105, pageY: 590, afterMs: 200 }, false],
  ['another place', { pageX: 100, pageY: 300, afterMs: 200 }, true],
  ['the same place later', { pageX: 100, pageY: 600, afterMs: 600 }, true],
  ['the same place by a finger in a browser', { pageX: 100, pageY: 600, afterMs: 200, ...finger }, false],
  ['the same place by the first click of a mouse', { pageX: 100, pageY: 600, afterMs: 200, ...mouse }, true],
  ['the same place by a keyboard', { pageX: 100, pageY: 600, afterMs: 200, ...keyboard }, true],
])('after a tap has brought another page, one on %s counts: %j %s', (_place, { afterMs, ...second }, isCounted) => {
  const [haveCode, verify] = [jest.fn(), jest.fn()];
  const page = (name: string, onPress: () => void) => (
    <View>
      <TapArea key={name} onPress={onPress} />
    </View>
  );
  render(page('request a code', haveCode));
  const timestamp = performance.now();
  fireEvent.press(screen.getByRole('button'), { nativeEvent: { pageX: 100, pageY: 600, timestamp } });
  screen.rerender(page('enter the code', verify));
  // Phones that are busy with the next page tell of the second tap late.
  jest.advanceTimersByTime(1000);
  fireEvent.press(screen.getByRole('button'), { nativeEvent: { ...second, timestamp: timestamp + afterMs } });

  expect(haveCode).toHaveBeenCalledTimes(1);
  expect(verify).toHaveBeenCalledTimes(isCounted ? 1 : 0);
  jest.advanceTimersByTime(1000);
});

it('counts a quick tap on the neighbour', () => {
  const onPress = jest.fn();
  render(
    <View>
      <TapArea onPress={() => onPress('minimum')} />
      <TapArea onPress={() => onPress('balance')} />
    </View>,
  );
  const [minimum, balance] = screen.getAllByRole('button');
  fireEvent.press(minimum, { nativeEvent: { pageX: 100, pageY: 306 } });
  fireEvent.press(balance, { nativeEvent: { pageX: 100, pageY: 342 } });

  expect(onPress.mock.calls).toEqual([['minimum'], ['balance']]);
  jest.advanceTimersByTime(1000);
});

it('counts what a browser takes for a tap of the keyboard', () => {
  const onPress = jest.fn();
  render(<TapArea role="checkbox" onPress={onPress} />);

  fireEvent.press(screen.getByRole('checkbox'), { type: 'keyup', nativeEvent: undefined });

  expect(onPress).toHaveBeenCalledTimes(1);
});

it('takes the double tap of VoiceOver, which would touch what lies over its middle, and counts it as activity', () => {
  const [onPress, noticeTap] = [jest.fn(), jest.fn()];
  const area = (disabled: boolean) => (
    <TapContext value={noticeTap}>
      <TapArea disabled={disabled} onPress={onPress} />
    </TapContext>
  );
  const { rerender } = render(area(false));
  const tap = () => fireEvent(screen.getByRole('button'), 'accessibilityTap', { nativeEvent: {} });
  tap();
  rerender(area(true));
  tap();

  expect(onPress).toHaveBeenCalledTimes(1);
  expect(noticeTap).toHaveBeenCalledTimes(1);
});

it.each([
  [{ step: 1 }, { step: 2 }],
  [{ 'aria-expanded': false }, { 'aria-expanded': true }],
])('takes no tap in the half second after a control has turned round, from %j to %j', (before, after) => {
  const goOn = jest.fn();
  render(<TapArea {...before} onPress={goOn} />);
  const tap = () => {
    const nativeEvent = { pageX: 100, pageY: 600, timestamp: performance.now() };
    fireEvent.press(screen.getByRole('button'), { nativeEvent });
  };
  tap();
  // As long as the bank takes for its answer, or the phone sleeps, which touches take no notice of.
  jest.advanceTimersByTime(3000);
  jest.setSystemTime(Date.now() + 600_000);
  screen.rerender(<TapArea {...after} onPress={goOn} />);
  jest.advanceTimersByTime(400);
  tap();
  expect(goOn).toHaveBeenCalledTimes(1);

  jest.advanceTimersByTime(200);
  tap();
  expect(goOn).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(1000);
});
