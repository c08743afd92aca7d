import { fireEvent, render, screen } from '@testing-library/react-native';
import { AmountSlider } from './AmountSlider';

it('follows the swipes of screen readers, but not their double tap, which would touch its middle', () => {
  const onChange = jest.fn();
  render(
    <AmountSlider
      amount={1000}
      minimum={0}
      maximum={2000}
      onChange={onChange}
      onMark={jest.fn()}
      aria-label="Amount"
    />,
  );
  const act = (actionName: string) =>
    fireEvent(screen.getByTestId('rewardsSlider'), 'accessibilityAction', { nativeEvent: { actionName } });
  act('activate');
  act('increment');

  expect(onChange.mock.calls).toEqual([[1100]]);
});
