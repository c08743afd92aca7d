import { act, render } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { Animated } from 'react-native';
import { useAnimatedNumber } from './useAnimatedNumber';

jest.mock('@/platform/useNativeDriver', () => ({ useNativeDriver: false }));

const Bar = observer(function Bar({ width }: { width: number }) {
  return <Animated.View testID="bar" style={{ width: useAnimatedNumber(width, { duration: 200 }) }} />;
});

it('glides to each new value', () => {
  jest.useFakeTimers();
  const { rerender, getByTestId } = render(<Bar width={10} />);
  for (const width of [40, 20]) {
    rerender(<Bar width={width} />);
    act(() => jest.advanceTimersByTime(300));
    expect(getByTestId('bar')).toHaveStyle({ width });
  }
});
