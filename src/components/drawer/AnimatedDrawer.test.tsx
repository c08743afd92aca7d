import { act, fireEvent, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AnimatedDrawer } from './AnimatedDrawer';

const pay = jest.fn();
const drawer = (isOpen: boolean, onTapClose: () => void) => (
  <AnimatedDrawer
    isOpen={isOpen}
    onTapClose={onTapClose}
    slideDistance={240}
    backLayerColor="teal"
    middleLayerColor="navy"
    menu={<Text>Sign out</Text>}
  >
    <Text onPress={pay}>Pay now</Text>
  </AnimatedDrawer>
);

it('lets a tap on the page that lies aside only bring it back', () => {
  jest.useFakeTimers();
  const onTapClose = jest.fn();
  const { rerender, queryByText, getByText, getByTestId, queryByTestId } = render(drawer(false, onTapClose));
  expect([queryByText('Pay now'), queryByText('Sign out')]).toEqual([expect.anything(), null]);

  rerender(drawer(true, onTapClose));
  expect([queryByText('Pay now'), queryByText('Sign out')]).toEqual([null, expect.anything()]);

  fireEvent.press(getByTestId('animatedDrawerTapClose'));
  expect(onTapClose).toHaveBeenCalledTimes(1);
  rerender(drawer(false, onTapClose));
  expect(queryByTestId('animatedDrawerTapClose')).toBeNull();

  // The second of two quick taps.
  fireEvent.press(getByText('Pay now'));
  expect(pay).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(500));
  fireEvent.press(getByText('Pay now'));
  expect(pay).toHaveBeenCalledTimes(1);
});
