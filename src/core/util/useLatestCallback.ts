import { useInsertionEffect, useRef, useState } from 'react';

/**
 * A function for effects that stays the same and does what the latest drawing says. React's own `useEffectEvent` is
 * stuck with the first drawing in memoised components, and all observers are that.
 */
export function useLatestCallback<Args extends unknown[], Result>(
  callback: (...args: Args) => Result,
): (...args: Args) => Result {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  const [stable] = useState(
    () =>
      (...args: Args) =>
        latest.current(...args),
  );
  return stable;
}
