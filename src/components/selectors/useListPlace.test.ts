import { act, renderHook } from '@testing-library/react-native';
import { placeList, useListPlace } from './useListPlace';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));

it('keeps a list at its header while that comes in with its page', () => {
  jest.useFakeTimers();
  const tops = [480, 480, 400];
  const measureInWindow = (tell: (...place: number[]) => void) => tell(60, tops.shift() ?? 357, 290, 40);
  const header = { current: { measureInWindow } as never };
  const { result } = renderHook(() => useListPlace(header, 160, 3));
  expect(result.current.top).toBe(480);

  act(() => jest.advanceTimersByTime(1000));
  expect(result.current.top).toBe(357);
});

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
