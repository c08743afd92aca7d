import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { session } from '@/core/session/Session';
import { announce } from '@/platform/announce';
import { OverlayHost } from '../overlays/OverlayHost';
import { OverlayRegistry } from '../overlays/OverlayRegistry';
import type { SelectorProps } from './SelectorProps';
import { DropdownSelector } from './selectorFamily';

jest.mock('@/platform/announce');

const accounts = [
  { value: 'a1', label: 'Checking' },
  { value: 'a2', label: 'Savings ••09', spokenLabel: 'Savings 0 9' },
];
const metrics = { frame: { x: 0, y: 0, width: 375, height: 812 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
const changed = jest.fn();

const page = (selector: Partial<SelectorProps> | null) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <OverlayHost>
      {selector ? (
        <DropdownSelector label="Pay From" items={accounts} value="a1" onChange={changed} {...selector} />
      ) : null}
    </OverlayHost>
  </SafeAreaProvider>
);

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});

afterEach(() => OverlayRegistry.removeAtLogOut());

/** The one on the page, below its label; the open list has another over it. */
const header = () => screen.getAllByRole('button', { includeHiddenElements: true })[1];

it('says what it is for, what is chosen, and where each row stands', () => {
  const { rerender } = render(page({ value: '', hint: 'Select', errorText: 'Please choose.' }));
  expect(header()).toHaveAccessibleName('This is an error message. Please choose. Drop Down, Pay From, Select');

  rerender(page({ value: 'a2' }));
  expect(header()).toHaveAccessibleName('Drop Down, Pay From, Savings 0 9');
  fireEvent.press(header());
  expect(screen.getByRole('radio', { name: 'Checking 1 of 2', checked: false })).toBeOnTheScreen();
  expect(screen.getByRole('radio', { name: 'Savings 0 9, 2 of 2', checked: true })).toBeOnTheScreen();
});

it('takes one choice, however often somebody taps', () => {
  render(page({}));
  fireEvent.press(header());
  fireEvent.press(header());
  expect(OverlayRegistry.entries).toHaveLength(1);

  const row = screen.getByRole('radio', { name: /Savings/ });
  fireEvent.press(row);
  fireEvent.press(row);

  expect(changed.mock.calls).toEqual([['a2']]);
  expect(jest.mocked(announce).mock.calls).toEqual([['Expanded'], ['Collapsed']]);
});

it('keeps an open list up to date', () => {
  const { rerender } = render(page({}));
  fireEvent.press(header());
  const changedLater = jest.fn();
  rerender(page({ items: [accounts[1], { value: 'a3', label: 'Joint' }], onChange: changedLater }));

  expect(screen.queryByRole('radio', { name: /Checking/ })).toBeNull();
  fireEvent.press(screen.getByRole('radio', { name: 'Joint 2 of 2' }));
  expect(changedLater).toHaveBeenCalledWith('a3');
  expect(changed).not.toHaveBeenCalled();
});

it('forgets a choice that is no longer offered, but none whose list is still to come', () => {
  const { rerender } = render(page({ value: 'a2', items: [] }));
  rerender(page({ value: 'a2' }));
  rerender(page({ value: 'a1' }));
  expect(changed).not.toHaveBeenCalled();

  rerender(page({ value: 'a1', items: [accounts[1]] }));
  expect(changed.mock.calls).toEqual([['']]);
});

it('takes its list along when it leaves the page, and opens again after a log-out', () => {
  const { rerender } = render(page({}));
  fireEvent.press(header());
  act(() => session.end());
  expect(OverlayRegistry.entries).toHaveLength(0);

  fireEvent.press(header());
  expect(OverlayRegistry.entries).toHaveLength(1);
  rerender(page(null));
  act(() => jest.advanceTimersByTime(1000));
  expect(OverlayRegistry.entries).toHaveLength(0);
});
