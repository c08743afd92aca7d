import { fireEvent, render } from '@testing-library/react-native';
import { ConsentCheckRow } from './ConsentCheckRow';

const errorText = 'Please agree to the terms.';

it('says what is missing until the box is checked', () => {
  const onChange = jest.fn();
  const row = (isChecked: boolean, isMissed: boolean) => (
    <ConsentCheckRow {...{ isChecked, isMissed, onChange, errorText }} label="I <b>agree</b>" />
  );
  const { rerender, queryByText, getByRole } = render(row(false, false));
  expect(queryByText(errorText)).toBeNull();

  rerender(row(false, true));
  expect(queryByText(errorText)).toBeOnTheScreen();
  fireEvent.press(getByRole('checkbox', { name: /I agree/ }));
  expect(onChange).toHaveBeenCalledWith(true);

  rerender(row(true, true));
  expect(queryByText(errorText)).toBeNull();
});
