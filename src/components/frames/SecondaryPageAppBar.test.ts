import { accountLineParts } from './SecondaryPageAppBar';

it.each([
  ['Harbor Home\nHarbor Home Card •1234', ['Harbor Home', 'Harbor Home Card', '1234']],
  ['Harbor • Home\nCard • Plus •0042', ['Harbor • Home', 'Card • Plus', '0042']],
  ['Harbor Home', ['Harbor Home', '', '']],
  ['', ['', '', '']],
])('reads %j', (line, parts) => {
  expect(Object.values(accountLineParts(line))).toEqual(parts);
});
