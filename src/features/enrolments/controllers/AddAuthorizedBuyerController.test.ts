import { parseTypedDate } from '@/core/util/dates/parseDate';
import { router } from '@/navigation/Router';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { AddAuthorizedBuyerController } from './AddAuthorizedBuyerController';

const sandbox = startSandbox();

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

it('orders one card for however many taps, also while the next page opens', async () => {
  await sandbox.signIn('jane_roe');
  const { form, submit } = new AddAuthorizedBuyerController();
  form.change({ firstName: 'Ann', lastName: 'Lee', dateOfBirth: parseTypedDate('03/31/1990'), relationship: 'SP' });
  let lastTap: unknown;
  jest.spyOn(router, 'replace').mockImplementationOnce(async () => void (lastTap = submit()));
  await Promise.all([submit(), submit()]);
  await lastTap;

  expect(await sandbox.received('/api/ac/v1/account/authbuyer')).toHaveLength(1);
});
