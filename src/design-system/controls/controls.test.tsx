/*
 * Taps a radio button and a check box, found as a screen reader names them, and checks what they
 * report, say and let the finger feel.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { announce } from '@/platform/announce';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { CustomCheckBox } from './CustomCheckBox';
import { DesignRadioButton } from './DesignRadioButton';

// Replaces the function by a mock, so that its calls can be counted and nothing is spoken.
jest.mock('@/platform/announce');

it('selects a radio button and says so, but not a disabled one', () => {
  // The spy only watches: the real method still runs.
  const play = jest.spyOn(HapticFeedbackHelper, 'play');
  const onSelect = jest.fn();
  const { rerender } = render(<DesignRadioButton isSelected={false} onSelect={onSelect} disabled />);
  fireEvent.press(screen.getByRole('radio', { checked: false, disabled: true }));
  // The tap does arrive, as the haptic calls at the end show; the button itself has to stop it
  // before it announces or selects.
  expect(onSelect).not.toHaveBeenCalled();
  expect(announce).not.toHaveBeenCalled();

  // The same mocks go on counting, so the one call expected below also proves that the first tap
  // added none.
  rerender(<DesignRadioButton isSelected={false} onSelect={onSelect} />);
  fireEvent.press(screen.getByRole('radio'));
  expect(onSelect).toHaveBeenCalledTimes(1);
  expect(announce).toHaveBeenCalledWith('Selected');
  // Both taps are felt, each once.
  expect(play.mock.calls).toEqual([['light'], ['light']]);
});

it.each([true, false])('asks for the other state of a check box that is checked: %s', isChecked => {
  const onChange = jest.fn();
  render(<CustomCheckBox size={18} isChecked={isChecked} onChange={onChange} label="I agree." />);

  fireEvent.press(screen.getByRole('checkbox', { checked: isChecked, name: 'I agree. Double Tap to Activate' }));

  expect(onChange).toHaveBeenCalledWith(!isChecked);
});
