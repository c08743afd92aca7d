/*
 * Taps a radio button and a check box, found by their roles, and checks which calls reach the
 * callbacks.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CustomCheckBox } from './CustomCheckBox';
import { DesignRadioButton } from './DesignRadioButton';

it('selects a radio button, but not a disabled one', () => {
  const onSelect = jest.fn();
  const { rerender } = render(<DesignRadioButton isSelected={false} onSelect={onSelect} isDisabled />);
  fireEvent.press(screen.getByRole('radio', { checked: false, disabled: true }));
  expect(onSelect).not.toHaveBeenCalled();

  rerender(<DesignRadioButton isSelected={false} onSelect={onSelect} />);
  fireEvent.press(screen.getByRole('radio'));
  expect(onSelect).toHaveBeenCalledTimes(1);
});

it.each([true, false])('asks for the other state of a check box that is checked: %s', isChecked => {
  const onChange = jest.fn();
  render(<CustomCheckBox size={18} isChecked={isChecked} onChange={onChange} label="I agree." />);

  // The spoken name is the label followed by a fixed hint, so a change to either breaks this
  // search.
  fireEvent.press(screen.getByRole('checkbox', { checked: isChecked, name: 'I agree. Double Tap to Activate' }));

  // The box reports the state it should get and does not change by itself: one drawn with true has
  // to report false.
  expect(onChange).toHaveBeenCalledWith(!isChecked);
});
