import { parseTypedDate } from '@/core/util/dates/parseDate';
import { AddAuthorizedBuyerController } from './AddAuthorizedBuyerController';

it.each([
  ['', true],
  ['02/29/2023', true],
  ['03/31/2999', true],
  ['03/31/19', false],
  ['03/31/1990', false],
])('marks the date of birth "%s" while it is typed: %s', (typed, isMarked) => {
  const { form, typeDateOfBirth } = new AddAuthorizedBuyerController();

  typeDateOfBirth(parseTypedDate(typed), typed);

  expect(Boolean(form.errors.dateOfBirth)).toBe(isMarked);
});
