import { waitFor } from '@testing-library/react-native';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { topPage } from '../PageTree';
import { router } from '../Router';
import { startWithEmptyPages } from '../startWithEmptyPages';
import { BottomBarController, type BottomNavigationOption } from './BottomBarController';

const setRewards = (isRewardsEnabled: boolean) => LocalStorageService.saveClientProperties({ isRewardsEnabled });

beforeAll(() =>
  startWithEmptyPages('/', '/home', '/home/activity', '/payment', '/rewards', '/settings', '/settings/profile'),
);
beforeEach(() => setRewards(true));

it.each<[boolean, BottomNavigationOption, boolean]>([
  [true, 'rewards', true],
  [false, 'rewards', false],
  [false, 'settings', true],
])('with rewards %s, the way to %s is open: %s', async (hasRewards, tab, isOpen) => {
  setRewards(hasRewards);
  await router.go('/home');
  const bar = new BottomBarController();

  expect(await bar.selectTab(tab)).toBe(isOpen);
  expect(bar.currentTab).toBe(isOpen ? tab : 'home');
});

it('opens payments only to those who accept their terms, and asks once for two taps', async () => {
  await router.go('/home');
  const bar = new BottomBarController();
  const answers = [false, true];
  bar.takePaymentTermsQuestion(async () => answers.shift() ?? false);

  expect(await Promise.all([bar.selectTab('payment'), bar.selectTab('payment')])).toEqual([false, false]);
  expect(router.location).toBe('/home');
  expect(await bar.selectTab('payment')).toBe(true);
  // Whatever the account's settings say, or when there are none.
  expect(await bar.ensurePaymentTermsAccepted()).toBe(true);
});

it('asks once before unsaved settings are left, however the way leads out', async () => {
  await router.go('/home/activity');
  await router.go('/settings/profile');
  const bar = new BottomBarController();
  bar.takePaymentTermsQuestion(async () => true);
  let answer = (_isFree: boolean) => {};
  const ask = jest.fn(() => new Promise<boolean>(resolve => (answer = resolve)));
  topPage(router.tree)?.takeQuestion(ask);

  const ways = [bar.selectTab('payment'), bar.selectTab('rewards')];
  await waitFor(() => expect(ask).toHaveBeenCalled());
  answer(false);
  expect(await Promise.all(ways)).toEqual([false, false]);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(router.location).toBe('/settings/profile');

  const way = bar.returnToTab('home');
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(2));
  answer(true);
  await way;
  expect(router.location).toBe('/home/activity');
});

it('asks before a tab begins anew in which something unsaved lies, and shows it to whoever stays', async () => {
  await router.go('/settings/profile');
  const answers = [false, false, true];
  topPage(router.tree)?.takeQuestion(async () => answers.shift() ?? false);
  // As the links in banners do.
  void router.push('/payment');
  await waitFor(() => expect(router.location).toBe('/payment'));
  const bar = new BottomBarController();

  expect(await bar.selectTab('settings')).toBe(false);
  expect(router.location).toBe('/settings/profile');

  // From the home it would close the account.
  await router.selectTab(0);
  await bar.goBack();
  expect(router.location).toBe('/settings/profile');

  await router.selectTab(0);
  expect(await bar.selectTab('settings')).toBe(true);
  expect(router.location).toBe('/settings');
});
