import { act, render, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { App } from '@/app/App';
import { AppText } from '@/design-system/text/AppText';
import type { Route } from './Route';
import { router } from './Router';
import { emptyRoute } from './startWithEmptyPages';

const titledRoute = (path: string): Route => ({
  path,
  page: () => () => (
    <AppText role="heading" token="headline6">
      {path}
    </AppText>
  ),
});

it('lets phones say the title of the page that comes on show, and none of those below it', async () => {
  const routes = ['/terms', '/terms/details'].map(titledRoute);
  const loadPages = async () => ({ routes, shell: () => () => null });
  await router.start({ firstRoute: emptyRoute('/'), loadPages, redirect: async () => undefined }, '/');
  render(<App />);
  const { calls } = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock;
  const titlesAfter = async (navigate: () => unknown) => {
    await act(async () => {
      await navigate();
    });
    await waitFor(() => expect(calls).not.toEqual([]));
    // Another title would follow soon.
    await act(() => new Promise(done => setTimeout(done, 200)));
    return calls.splice(0).map(([title]) => title);
  };

  expect(await titlesAfter(() => router.go('/terms/details'))).toEqual(['/terms/details']);
  expect(await titlesAfter(() => router.pop())).toEqual(['/terms']);
});
