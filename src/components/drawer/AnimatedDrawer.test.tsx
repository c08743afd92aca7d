import { fireEvent, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AnimatedDrawer } from './AnimatedDrawer';

const drawer = (isOpen: boolean, onTapClose: () => void) => (
  <AnimatedDrawer
    isOpen={isOpen}
    onTapClose={onTapClose}
    slideDistance={240}
    backLayerColor="teal"
    middleLayerColor="navy"
    menu={<Text>Sign out</Text>}
  >
    <Text>Pay now</Text>
  </AnimatedDrawer>
);

it('lets a tap on the page that lies aside only bring it back', () => {
  const onTapClose = jest.fn();
  const { rerender, queryByText, getByTestId, queryByTestId } = render(drawer(false, onTapClose));
  expect([queryByText('Pay now'), queryByText('Sign out')]).toEqual([expect.anything(), null]);

  rerender(drawer(true, onTapClose));
  expect([queryByText('Pay now'), queryByText('Sign out')]).toEqual([null, expect.anything()]);

  fireEvent.press(getByTestId('animatedDrawerTapClose'));
  expect(onTapClose).toHaveBeenCalledTimes(1);
  rerender(drawer(false, onTapClose));
  expect(queryByTestId('animatedDrawerTapClose')).toBeNull();
});
