import { waitFor } from '@testing-library/react-native';
import { LoaderService } from '@/components/loader/LoaderService';
import { contentStore } from '@/content/contentStore';
import { ContentPaths } from '@/content/fetching/ContentPaths';
import { fetchHomeContent, fetchOtherContent } from '@/content/fetching/prefetchBrandContent';
import { wordsMayChange } from '@/content/fetching/wordsMayChange';
import { session } from '@/core/session/Session';
import { Box } from '@/core/storage/Box';
import { startSandbox } from '../../../sandbox/startSandbox';
import { showTodaysWords } from './showTodaysWords';

const sandbox = startSandbox();
beforeEach(() => Box.open('aemBrandBox_tesselcashback').clear());

const pathOf = (page: string) => new URL(ContentPaths.pageUrl('tesselcashback', 'payments', page)).pathname;
const paymentPath = pathOf('billpay_source_and_date_screen');
const dueDayPath = pathOf('payment_due_date_page');
const titleOf = (page: 'billpaySourceAndDateScreen' | 'paymentDueDatePage') =>
  contentStore.page(page)?.texts.get('title')?.plainText;
const write = (title: string) =>
  Promise.all(
    ['billpay_source_and_date_screen', 'payment_due_date_page'].map(page =>
      sandbox.changeContent(page, { texts: { title } }),
    ),
  );

/** Opens a page for whose words the content server lets people wait. */
async function openAfter(waitMs: number) {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const showing = showTodaysWords('payment');
  await jest.advanceTimersByTimeAsync(waitMs);
  jest.useRealTimers();
  await showing;
}

it('shows what people agree to as the bank has it now, also before the other words are there', async () => {
  await write('Last time');
  await fetchHomeContent();
  await fetchOtherContent();
  session.end();
  await write('Today');
  await fetchHomeContent();
  expect(titleOf('billpaySourceAndDateScreen')).toBe('Last time');

  await showTodaysWords('payment');

  expect([titleOf('billpaySourceAndDateScreen'), titleOf('paymentDueDatePage')]).toEqual(['Today', 'Last time']);
});

it('asks once in a session, and keeps nobody waiting for what has been asked for', async () => {
  await fetchHomeContent();
  await fetchOtherContent();
  const showLoader = jest.spyOn(LoaderService, 'showLoader');
  await showTodaysWords('payment');
  await write('Later');
  await showTodaysWords('payment');

  expect(showLoader).not.toHaveBeenCalled();
  expect((await sandbox.received()).filter(({ path }) => path === paymentPath)).toHaveLength(1);
});

it('asks again for words that did not come, also when a page was opened without them', async () => {
  await write('Today');
  await sandbox.answer({ path: paymentPath, status: 0, times: 2 });
  await fetchHomeContent();
  await fetchOtherContent();
  await showTodaysWords('payment');
  expect(titleOf('billpaySourceAndDateScreen')).toBeUndefined();

  await showTodaysWords('payment');
  expect(titleOf('billpaySourceAndDateScreen')).toBe('Today');
});

it('goes on after 3 s, and then changes nothing under those who agree, but for the next who do', async () => {
  await write('Late');
  await sandbox.answer({ path: paymentPath, delayMs: 1000 });
  await openAfter(3000);
  const stored = () => Box.open('aemBrandBox_tesselcashback').get('billpay_source_and_date_screen');
  await waitFor(() => expect(stored()).toBeDefined());

  const isBeforeConsent = jest.spyOn(wordsMayChange, 'isBeforeConsent').mockReturnValue(false);
  await showTodaysWords('dueDay');
  await showTodaysWords('payment');
  expect([titleOf('billpaySourceAndDateScreen'), titleOf('paymentDueDatePage')]).toEqual([undefined, 'Late']);

  isBeforeConsent.mockReturnValue(true);
  await showTodaysWords('payment');
  expect(titleOf('billpaySourceAndDateScreen')).toBe('Late');
});

it('keeps people waiting only once for a server that hangs, and shows them later what it has', async () => {
  await write('Today');
  await sandbox.answer({ path: paymentPath, delayMs: 500, times: 1 });
  await openAfter(30_000);
  const showLoader = jest.spyOn(LoaderService, 'showLoader').mockClear();
  await waitFor(async () => {
    await showTodaysWords('payment');
    expect(titleOf('billpaySourceAndDateScreen')).toBe('Today');
  });
  expect(showLoader).not.toHaveBeenCalled();
});

it('opens nothing for those who have logged out meanwhile, and needs no network', async () => {
  await sandbox.answer({ path: paymentPath, status: 0 });
  await showTodaysWords('payment');

  await sandbox.answer({ path: dueDayPath, delayMs: 50 });
  const opened = jest.fn();
  void showTodaysWords('dueDay').then(opened);
  session.end();
  await new Promise(resolve => setTimeout(resolve, 200));
  expect(opened).not.toHaveBeenCalled();
});
