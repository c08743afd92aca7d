import { fireEvent, render } from '@testing-library/react-native';
import { LinkContext } from '@/design-system/html/LinkContext';
import { ConsentCheckRow } from './ConsentCheckRow';

const errorText = 'Please agree to the terms.';

it('says what is missing until the box is checked', () => {
  const onChange = jest.fn();
  const row = (isChecked: boolean) => (
    <ConsentCheckRow {...{ isChecked, onChange, errorText }} label="I <b>agree</b>" />
  );
  const { rerender, queryByText, getByRole } = render(row(false));
  expect(queryByText(errorText)).toBeOnTheScreen();
  fireEvent.press(getByRole('checkbox', { name: /I agree/ }));
  expect(onChange).toHaveBeenCalledWith(true);

  rerender(row(true));
  expect(queryByText(errorText)).toBeNull();
});

it('leads to what is agreed to', () => {
  const showTerms = jest.fn();
  const { getByRole } = render(
    <LinkContext value={showTerms}>
      <ConsentCheckRow isChecked={false} onChange={jest.fn()} label='I agree to the <a href="">Terms</a>' />
    </LinkContext>,
  );

  fireEvent.press(getByRole('link', { name: 'Terms' }));

  expect(showTerms).toHaveBeenCalled();
});
