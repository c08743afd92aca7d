import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import {
  DeviceEventEmitter,
  type MeasureInWindowOnSuccessCallback,
  type ScrollView,
  TextInput,
  type TextInputChangeEvent,
  type View,
} from 'react-native';
import { newPasswordItems } from '@/content/validation/considerations';
import { session } from '@/core/session/Session';
import { currencyInputFormatter } from '@/core/util/input/inputFormatters';
import { announce } from '@/platform/announce';
import { PageScroll, PageScrollContext } from '../frames/PageScroll';
import { OverlayRegistry } from '../overlays/OverlayRegistry';
import { AmountField } from './AmountField';
import type * as Caret from './caret';
import { placeCaret } from './caret';
import { EditBox, type EditBoxProps } from './EditBox';
import { KeyboardDoneBar } from './KeyboardDoneBar';
import { NewPasswordField } from './NewPasswordField';
import { TextBox } from './TextBox';

jest.mock('@/platform/announce');
jest.mock('./caret');

const box = (props: Partial<EditBoxProps>) => (
  <EditBox label="Phone" aria-label="Enter your phone" value="" onChangeText={() => undefined} {...props} />
);
const input = () => screen.getByTestId('textFormFieldKey');

it.each<[Partial<EditBoxProps>, string]>([
  [{ value: '' }, 'Enter your phone'],
  [{ value: '12 34' }, 'Enter your phone [1, 2, 3, 4]'],
  [{ value: 'ab1' }, 'Enter your phone ab1'],
  [{ value: '12345678', secret: 'always' }, 'Enter your phone 8 Characters'],
  [{ value: 'ab1', errorText: 'Wrong' }, 'This is an error message. Wrong Enter your phone ab1'],
])('speaks %j as "%s"', (props, spoken) => {
  render(box(props));

  expect(input()).toHaveProp('aria-label', spoken);
});

it.each<[Partial<EditBoxProps>, string, string]>([
  [{ autoComplete: 'username' }, ' jane_roe ', 'jane_roe'],
  [{ autoComplete: 'username-new' }, ' jane_roe ', 'jane_roe'],
  [{ keyboard: 'email' }, ' jane_roe ', 'jane_roe'],
  [{}, ' jane_roe ', ' jane_roe '],
  [{ keyboard: 'number', formatters: [currencyInputFormatter()] }, '\u0661\u0669\u06F0\u06F9', '$19.09'],
])('a field with %j makes of what a keyboard gives, "%s", "%s"', (props, typed, given) => {
  const onChangeText = jest.fn();
  render(box({ ...props, onChangeText }));
  fireEvent.changeText(input(), typed);
  expect(onChangeText).toHaveBeenCalledWith(given);
});

it('takes a digit and its deletion that a busy phone hands over at once', () => {
  const Page = () => {
    const [value, setValue] = useState('$12.62');
    return box({ value, onChangeText: setValue, formatters: [currencyInputFormatter()] });
  };
  render(<Page />);
  act(() => {
    fireEvent.changeText(input(), '$12.626');
    fireEvent.changeText(input(), '$12.62');
  });
  expect(input()).toHaveProp('value', '$12.62');
  expect(placeCaret).toHaveBeenLastCalledWith(expect.anything(), '$12.62'.length);
});

it.each([
  ['what Android fills in', '', '5551234567', 0, 10],
  ['a deletion in front', '555', '55', 0, 0],
  ['a key', '55', '515', 2, 2],
])('finds the caret after %s', (_edit, before, text, end, caret) => {
  const event = { nativeEvent: { text, selection: { start: end, end } } } as unknown as TextInputChangeEvent;
  expect(jest.requireActual<typeof Caret>('./caret').caretAfterEdit(event, before)).toBe(caret);
});

it('speaks what is wrong, and that a value is missing', () => {
  const { rerender } = render(box({ errorText: 'Try again.' }));
  expect(screen.getByText('Try again.')).toHaveProp(
    'aria-label',
    'This is an error message. Try again. Phone is required',
  );

  rerender(box({ errorText: 'Try again.', spokenError: 'Type it again.', value: '5' }));
  expect(screen.getByText('Try again.')).toHaveProp('aria-label', 'This is an error message. Type it again.');
});

it('hides a text until its button is tapped, and offers another way to fill the field while it is empty', () => {
  const scanned = jest.fn();
  const props = { secret: 'untilShown', action: { icon: 'camera', onPress: scanned } } as const;
  const { rerender } = render(box(props));
  fireEvent.press(screen.getByTestId('actionButtonKey'));
  expect(scanned).toHaveBeenCalledTimes(1);

  rerender(box({ ...props, value: '1228' }));
  expect(input()).toHaveProp('secureTextEntry', true);
  expect(screen.queryByTestId('actionButtonKey')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: /^Show the characters/ }));
  expect(input()).toHaveProp('secureTextEntry', false);
  expect(screen.getByRole('button', { name: /^Hide the characters/ })).toBeVisible();
  expect(announce).toHaveBeenCalledWith('Show');
});

it.each(['', '$0'])('shows a "$" to start with instead of "%s", which is no amount', value => {
  const changed = jest.fn();
  render(
    <AmountField
      testID="amount"
      aria-label="Amount"
      value={value}
      onChangeText={changed}
      formatters={[currencyInputFormatter(0)]}
    />,
  );
  const amount = screen.getByTestId('amount');

  fireEvent(amount, 'focus');
  expect(amount).toHaveDisplayValue('$');
  fireEvent.changeText(amount, '$5');
  expect(changed.mock.calls).toEqual([['$5']]);

  fireEvent(amount, 'blur');
  expect(amount).toHaveDisplayValue(value);
});

it('a letter ends above the keyboard, however long it is and however little a banner leaves of the page', () => {
  const page = new PageScroll();
  const measureInWindow = (tell: MeasureInWindowOnSuccessCallback) => tell(0, 171, 360, 469);
  page.connection.ref({ getNativeScrollRef: () => ({ measureInWindow }), scrollTo() {} } as unknown as ScrollView);
  jest.spyOn(TextInput.prototype as View, 'measureInWindow').mockImplementation(tell => tell(0, 300, 360, 220));
  render(
    <PageScrollContext value={page}>
      <TextBox
        testID="letter"
        label="Your message"
        hint=""
        maxLength={1000}
        hasError={false}
        value=""
        onChangeText={() => undefined}
      />
    </PageScrollContext>,
  );
  const letter = screen.getByTestId('letter');

  fireEvent(letter, 'focus');
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 364 } }));
  expect(letter).toHaveStyle({ maxHeight: 113 });

  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(letter).toHaveStyle({ maxHeight: 220 });
});

it('shows one Done bar at a time, and again after a log-out has taken it away', () => {
  KeyboardDoneBar.show();
  KeyboardDoneBar.show();
  expect(OverlayRegistry.entries).toHaveLength(1);

  session.end();
  expect(OverlayRegistry.entries).toHaveLength(0);
  KeyboardDoneBar.show();
  expect(OverlayRegistry.entries).toHaveLength(1);

  KeyboardDoneBar.hide();
  expect(OverlayRegistry.entries).toHaveLength(0);
});

it('tells a screen reader of the rules that the typing has changed, and of no others', () => {
  const field = (password: string) => (
    <NewPasswordField
      label="Password"
      rules={newPasswordItems(password)}
      value={password}
      onChangeText={() => undefined}
    />
  );
  const { rerender } = render(field(''));
  jest.mocked(announce).mockClear();
  rerender(field('a'));
  expect(announce).not.toHaveBeenCalled();

  rerender(field('a1'));
  rerender(field('a12'));
  rerender(field('a'));
  expect(jest.mocked(announce).mock.calls).toEqual([
    ['consideration Must contain at least one number is fulfilled'],
    ['consideration Must contain at least one number is not fulfilled'],
  ]);
});
