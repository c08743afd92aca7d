import { fireEvent, render } from '@testing-library/react-native';
import { LinkContext } from '@/design-system/html/LinkContext';
import { ConsentCheckRow } from './ConsentCheckRow';

it.each(['Please agree to the terms.', ''])('says "%s" and that it is an error until the box is checked', errorText => {
  const onChange = jest.fn();
  const row = (isChecked: boolean) => (
    <ConsentCheckRow {...{ isChecked, onChange, errorText }} label="I <b>agree</b>" />
  );
  const { rerender, queryByRole, getByRole } = render(row(false));
  expect(getByRole('alert')).toHaveAccessibleName(`This is an error message. ${errorText}`.trim());
  fireEvent.press(getByRole('checkbox', { name: /I agree/ }));
  expect(onChange).toHaveBeenCalledWith(true);

  rerender(row(true));
  expect(queryByRole('alert')).toBeNull();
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
