import { act, render } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { screenSize } from '@/design-system/scaling/screenSize';
import { BottomBarIndicator } from './BottomBarIndicator';

jest.mock('@/platform/useNativeDriver', () => ({ useNativeDriver: false }));

const icons = ['home', 'payment', 'rewards', 'moreHori'] as const;
const bar = (selectedIndex: number) => <BottomBarIndicator icons={icons} selectedIndex={selectedIndex} />;

it('dips half way to another tab, and stays where it is when tapped to and fro at once', () => {
  jest.useFakeTimers();
  const { rerender, UNSAFE_root } = render(bar(0));
  const [circle] = UNSAFE_root.findAllByProps({ collapsable: false });
  const place = () => {
    const [{ translateX }, { translateY }] = StyleSheet.flatten(circle.props.style).transform;
    return { across: translateX / screenSize.width, down: translateY };
  };
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  rerender(bar(3));
  rerender(bar(0));
  wait(250);
  expect(place()).toEqual({ across: 0, down: 0 });

  wait(500);
  rerender(bar(2));
  wait(345);
  expect(place().across).toBeCloseTo(0.25, 1);
  expect(place().down).toBeGreaterThan(60);
  wait(500);
  expect(place()).toEqual({ across: 0.5, down: 0 });
});
