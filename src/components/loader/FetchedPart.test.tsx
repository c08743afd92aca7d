/*
 * Checks what `FetchedPart` has the phone announce when a first page fails to load and a second
 * one, on the same `Fetched`, gets an answer.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { ApiFailure } from '@/core/network/ApiFailure';
import { Fetched } from '@/core/network/Fetched';
import { left, right } from '@/core/result/Either';
import { FetchedPart } from './FetchedPart';

it('lets phones say that something could not be loaded, but not again while the next page asks for it anew', async () => {
  const ask = jest.fn(async () => left<ApiFailure, string>(new ApiFailure('No signal')));
  const accounts = new Fetched(ask);
  // This is the mock's own growing array, so later announcements show up in it too.
  const { calls } = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock;
  const openPage = () => render(<FetchedPart of={accounts}>{account => <Text>{account}</Text>}</FetchedPart>);
  const page = openPage();
  await waitFor(() => expect(calls).not.toEqual([]));
  // Leaves time for a second announcement, which the exact comparison below would catch.
  await act(() => new Promise(done => setTimeout(done, 200)));
  expect(calls.map(([text]) => text)).toEqual(['No signal']);
  page.unmount();

  // The second page starts with the old failure still in `accounts`; the count must stay at 1
  // while it asks.
  ask.mockResolvedValue(right('Household'));
  openPage();
  await act(() => new Promise(done => setTimeout(done, 200)));
  expect(calls).toHaveLength(1);
});
