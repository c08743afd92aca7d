import { placeList } from './useListPlace';

it.each([
  { case: 'fits below', above: 400, below: 161, max: 160, rows: 3, opensUpward: false, listHeight: 153 },
  { case: 'does not quite fit below', above: 400, below: 160, max: 160, rows: 3, opensUpward: true, listHeight: 160 },
  {
    case: 'has more rows than it shows',
    above: 400,
    below: 400,
    max: 160,
    rows: 5,
    opensUpward: false,
    listHeight: 140,
  },
  { case: 'is low on a small phone', above: 300, below: 60, max: 350, rows: 20, opensUpward: true, listHeight: 260 },
  { case: 'fits nowhere', above: 120, below: 200, max: 350, rows: 20, opensUpward: false, listHeight: 180 },
])('keeps a list on the screen that $case', ({ above, below, max, rows, opensUpward, listHeight }) => {
  expect(placeList({ above, below }, max, rows)).toEqual({ opensUpward, listHeight });
});
