/*
 * Checks how links get on with what is already on the screen: an open account, something unsaved,
 * a loader, or the answer to a payment. The router and its empty pages are real, the sandbox
 * answers for the bank, and the overlays are rendered only where a test presses a button. Links
 * are often started without an await, because they wait for a press or an answer that the test
 * gives afterwards. Where a page is pushed, the tests wait for the location, since open can end
 * before the page is there.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppFrame } from '@/app/AppFrame';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { BrandModel } from '@/core/brand/BrandModel';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { ApiFailure } from '@/core/network/ApiFailure';
import { type Either, left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { startSandbox } from '../../../sandbox/startSandbox';
import { topPage } from '../PageTree';
import { router } from '../Router';
import { BottomBarController } from '../shell/BottomBarController';
import { startWithEmptyPages } from '../startWithEmptyPages';
import { DeepLinkRouter } from './DeepLinkRouter';

// It would stay above the next question for a while.
jest.mock('@/components/dialogs/withLogOutNotice', () => ({
  // The log out itself still has to run, as the tests look at the session afterwards.
  withLogOutNotice: (_reason: string, logOut: () => Promise<void>) => logOut(),
}));

const sandbox = startSandbox();
/**
 * The name in a link is accountUrlName from the shared data, jane-roe, and not jane_roe, with
 * which she signs in.
 */
const forJane = 'publicSiteName=tesselcashback&accountUrlName=jane-roe';
const forOmar = 'publicSiteName=tesselcashback&accountUrlName=omar-lee';

const signInAs = async (userName: string) => {
  await sandbox.signIn(userName);
  session.open();
  await router.go('/home', { username: userName });
};

beforeAll(() =>
  startWithEmptyPages(
    '/',
    '/brand-selection',
    '/find-my-account',
    '/terms-and-conditions',
    '/debug',
    '/home',
    '/home/activity',
    '/home/activity/paid',
    '/payment',
    '/payment/add',
  ),
);

// The only saved brand is harborhome, while the current site is tesselcashback. So the links for
// Jane and Omar need no switch of brand, and a link to Harbor does.
beforeEach(async () => {
  BrandRepository.setPublicSiteName('tesselcashback');
  const signInUrl = 'https://c.dravocapital.example/ac/harbor/login';
  BrandRepository.saveBrands([
    BrandModel.decode({ brandId: 'harborhome', isSelected: true, supportedCards: [{ signInUrl }] }),
  ]);
  await router.go('/');
});

// The terms and the debug page are for reading, so they open above the account without closing it.
// The other open pages would ask first.
it.each([
  { link: `tesselmobile:///payment?${forJane}`, leadsTo: '/payment' },
  { link: 'tesselmobile:///payment?publicSiteName=tesselcashback', leadsTo: '/home' },
  { link: `tesselmobile:///home/activity?${forJane}`, leadsTo: '/home' },
  { link: 'tesselmobile:///terms-and-conditions', leadsTo: '/terms-and-conditions' },
  { link: 'tesselmobile:///debug', leadsTo: '/debug' },
  { link: 'nonsense', leadsTo: '/home' },
])('leads Jane from her home by $link to $leadsTo', async ({ link, leadsTo }) => {
  await signInAs('jane_roe');

  await DeepLinkRouter.open(link);

  await waitFor(() => expect(router.location).toBe(leadsTo));
  expect(session.isOpen).toBe(true);
});

// The three links reach the question in different ways: by another cardholder's name, by the
// sign-in page itself, and by an open page that leads on to the sign-in.
it.each([
  { link: `tesselmobile:///payment?${forOmar}`, leadsTo: ['/'] },
  { link: 'tesselmobile:///', leadsTo: ['/'] },
  { link: 'tesselmobile:///find-my-account', leadsTo: ['/', '/find-my-account'] },
])('asks before $link closes the account, once for two taps', async ({ link, leadsTo }) => {
  render(
    <AppFrame>
      <OverlayHost>{null}</OverlayHost>
    </AppFrame>,
  );
  await signInAs('jane_roe');

  // Both are started before anything is pressed, so they share one running question. The single
  // press on the close button has to settle both, or Promise.all would not end.
  const tapped = [DeepLinkRouter.open(link), DeepLinkRouter.open(link)];
  fireEvent.press(await screen.findByLabelText('Close log out dialog'));
  await act(() => Promise.all(tapped));
  expect([session.isOpen, router.location]).toEqual([true, '/home']);

  // Not awaited, because it ends only after the press on the next line. That a new dialog comes
  // shows that the earlier refusal is not remembered.
  void DeepLinkRouter.open(link);
  fireEvent.press(await screen.findByText('Log out'));
  // The whole cover is compared, not only the location: /find-my-account has to lie above the
  // sign-in page, and nothing of the account may be left between them.
  await waitFor(() => expect(router.tree.cover.map(({ location }) => location)).toEqual(leadsTo));
  expect(session.isOpen).toBe(false);
});

// In the second row the unsaved page is not on show, but it lies in the payment tab to which the
// link leads, so going there would take it away as well.
it.each([
  { place: 'on show', shown: '/payment/add' },
  { place: 'in the tab to which they lead', shown: '/home' },
])('asks once before several links take away something unsaved $place', async ({ shown }) => {
  await signInAs('jane_roe');
  // False means that the cardholder wants to stay.
  const ask = jest.fn(async () => false);
  await router.go('/payment/add');
  topPage(router.tree)?.takeQuestion(ask);
  await router.go(shown);

  const link = `tesselmobile:///payment?${forJane}`;
  await Promise.all([DeepLinkRouter.open(link), DeepLinkRouter.open(link)]);

  // Both rows end at the unsaved page, even the one that started from /home.
  expect([ask.mock.calls.length, router.location]).toEqual([1, '/payment/add']);
});

it('opens its page above the one on show, so that "back" leads there', async () => {
  await DeepLinkRouter.open('tesselmobile:///find-my-account');
  await waitFor(() => expect(router.location).toBe('/find-my-account'));

  router.handleBack();

  expect(router.location).toBe('/');
});

it('leads to payments only those who accept their terms', async () => {
  await signInAs('omar_lee');
  const bar = controllerOf(BottomBarController);
  // Nothing has taken the question about the terms yet, so they do not count as accepted, and go
  // returns before it moves the router.
  await DeepLinkRouter.open(`tesselmobile:///payment?${forOmar}`);
  expect(router.location).toBe('/home');

  bar.takePaymentTermsQuestion(async () => true);
  await DeepLinkRouter.open(`tesselmobile:///payment?${forOmar}`);
  expect(router.location).toBe('/payment');
});

it('waits until the app has finished what it is doing', async () => {
  let finish = () => {};
  const work = withLoader(() => new Promise<void>(resolve => (finish = resolve)));
  const isOpened = DeepLinkRouter.open('tesselmobile:///find-my-account');
  // Long enough for a link that does not wait to show itself.
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(router.location).toBe('/');

  finish();
  await Promise.all([work, isOpened]);

  // The push is not awaited by openAbove, so the page may come a moment after open has ended.
  await waitFor(() => expect(router.location).toBe('/find-my-account'));
});

// A success is told by a page and a failure by a dialog. The link has to wait for either, and each
// row knows how its own is left.
it.each([
  { result: 'page', answer: right(true), leave: () => router.pop() },
  {
    result: 'dialog',
    answer: left(new ApiFailure('We don’t know yet')),
    leave: () => OverlayRegistry.removeAtPageChange(),
  },
])('lets people read the $result that tells what has become of a payment', async ({ answer, leave }) => {
  await signInAs('jane_roe');
  await router.go('/home/activity');
  // Filled in by the promise below, so that the test decides when the bank answers.
  let settle = (_answer: Either<ApiFailure, boolean>) => {};
  const payment = new FormState({}).send(() => new Promise<Either<ApiFailure, boolean>>(resolve => (settle = resolve)));
  // The link has to come while the payment is still being sent: openInTime looks at the sendings
  // once, at its start, and only then waits for the page with the result to go.
  const isOpened = DeepLinkRouter.open(`tesselmobile:///payment?${forJane}`);
  settle(answer);
  if (await payment) void router.replace('/home/activity/paid');
  // More than the 500 ms that untilAnswerIsLeft waits after the sending. A link that did not wait
  // for the reader would have led away by now.
  await new Promise(resolve => setTimeout(resolve, 700));
  expect(router.location).toBe(answer.isRight() ? '/home/activity/paid' : '/home/activity');

  leave();
  await isOpened;

  expect(router.location).toBe('/payment');
});

it('signs nobody out because the account could not be read', async () => {
  await signInAs('jane_roe');
  // An unreadable account is not a mismatch: openPage gives up before it asks anybody to leave.
  await sandbox.answer({ path: '/api/ac/v1/account/shared-data', status: 0 });

  await DeepLinkRouter.open(`tesselmobile:///payment?${forJane}`);

  expect(session.isOpen).toBe(true);
  expect(router.location).toBe('/home');
});

it('opens a link after the sign-in, with its words apart from the app’s own', async () => {
  await DeepLinkRouter.open(`tesselmobile:///payment?${forJane}&username=mallory`);
  expect(router.location).toBe('/');

  await signInAs('jane_roe');
  await waitFor(() => expect(router.location).toBe('/payment'));

  // The app's own username for the home page was an extra of the same name. The link's username
  // arrives one level deeper, in linkQuery, where a page cannot take it for that one.
  expect(topPage(router.tree)?.extra).toEqual({ linkQuery: expect.objectContaining({ username: 'mallory' }) });
});

it('lets somebody else sign in although a link is waiting', async () => {
  await DeepLinkRouter.open(`tesselmobile:///payment?${forOmar}`);

  await signInAs('jane_roe');
  // The link wakes up as soon as Jane's home is there, so its check needs a moment before the test
  // can tell that nothing has happened.
  await new Promise(resolve => setTimeout(resolve, 100));

  expect(router.location).toBe('/home');
  expect(session.isOpen).toBe(true);
});

// For Harbor the brand is switched and the sign-in page stays. For summit the choice of a brand is
// pushed above it and the link is not kept.
it.each([
  { site: 'Harbor', brandKey: 'harborhome', leadsTo: '/' },
  { site: 'summit', brandKey: 'tesselcashback', leadsTo: '/brand-selection' },
])('prepares the sign-in for a link to a card of $site', async ({ site, brandKey, leadsTo }) => {
  BrandRepository.setBrandKey('tesselcashback');

  await DeepLinkRouter.open(`tesselmobile:///home?publicSiteName=${site}&accountUrlName=jane-roe`);

  expect(CurrentBrand.brandKey).toBe(brandKey);
  await waitFor(() => expect(router.location).toBe(leadsTo));
});

it('tells the page that waits for it about the link that proves who somebody is', async () => {
  const handler = jest.fn();
  const stop = DeepLinkRouter.onStepUpLink(handler);
  await DeepLinkRouter.open('https://bank.example/verifyStepUp');
  // After this the same link reaches nobody, so the count stays at one.
  stop();
  await DeepLinkRouter.open('https://bank.example/verifyStepUp');

  expect(handler).toHaveBeenCalledTimes(1);
});
