import { fireEvent, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ErrorBoundary } from './ErrorBoundary';

it('draws the rest of the screen without the broken part, and that part when it works again', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  let isBroken = true;
  const Part = () => {
    if (isBroken) throw new Error('broken');
    return <Text>Your balance</Text>;
  };
  const { getByText } = render(
    <>
      <Text>Payments</Text>
      <ErrorBoundary fallback={tryAgain => <Text onPress={tryAgain}>Try again</Text>}>
        <Part />
      </ErrorBoundary>
    </>,
  );
  expect(getByText('Payments')).toBeTruthy();

  isBroken = false;
  fireEvent.press(getByText('Try again'));

  expect(getByText('Your balance')).toBeTruthy();
});
