/*
 * Runs the ring on fake timers in steps of 100 ms and checks what it announces and how its drawing
 * changes.
 */
import { act, render, screen } from '@testing-library/react-native';
import { announce } from '@/platform/announce';
import { CountdownRing } from './CountdownRing';

jest.mock('@/platform/announce');

it('tells a screen reader a few times how many seconds are left', () => {
  jest.useFakeTimers();
  render(<CountdownRing durationMillis={60_000} />);
  // 600 steps of 100 ms make up the 60 seconds. Each has its own `act`, so effects run before the
  // clock moves on.
  for (let tenth = 0; tenth < 600; tenth += 1) act(() => jest.advanceTimersByTime(100));

  expect(jest.mocked(announce).mock.calls).toEqual([
    ['time remaining 60'],
    ['time remaining 30'],
    ['time remaining 10'],
  ]);
});

it('empties from frame to frame, not once a second', () => {
  jest.useFakeTimers();
  render(<CountdownRing durationMillis={60_000} />);
  // All three drawings show 59 seconds, so only the arc can make them differ.
  const drawings = [1, 2, 3].map(() => {
    act(() => jest.advanceTimersByTime(100));
    return JSON.stringify(screen.toJSON());
  });

  expect(new Set(drawings).size).toBe(3);
});
