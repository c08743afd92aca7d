/*
 * Counts how often `useFetched` asks while three pages are opened one after the other on the same
 * `Fetched`: the first fails, the second succeeds, the third finds the value there.
 */
import { act, renderHook } from '@testing-library/react-native';
import { ApiFailure } from '@/core/network/ApiFailure';
import { Fetched } from '@/core/network/Fetched';
import { left, right } from '@/core/result/Either';
import { useFetched } from './useFetched';

it('asks once for each page that is opened, until there is an answer', async () => {
  const ask = jest.fn(async () => left<ApiFailure, string>(new ApiFailure('No signal')));
  const accounts = new Fetched(ask);
  const openPage = async () => {
    const page = renderHook(() => useFetched(accounts));
    await act(async () => {});
    // Drawing the same page again after the failure must not ask again.
    page.rerender({});
    await act(async () => {});
    return page;
  };

  const page = await openPage();
  expect(ask).toHaveBeenCalledTimes(1);
  page.unmount();

  ask.mockResolvedValue(right('Household'));
  await openPage();
  await openPage();
  // Two calls for three pages: the last one added none.
  expect([accounts.value, ask.mock.calls.length]).toEqual(['Household', 2]);
});
