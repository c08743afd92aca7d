/*
 * Checks where links lead, with the real router over empty pages and the sandbox answering for the
 * bank. Each test starts without a session at "/", with tesselcashback as the current site and
 * harborhome as the one saved brand. Most then sign somebody in, open a link, and read the
 * router's location and the session.
 */
import { when } from 'mobx';
import { withLoader } from '@/components/loader/withLoader';
import { BrandModel } from '@/core/brand/BrandModel';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { session } from '@/core/session/Session';
import { startSandbox } from '../../../sandbox/startSandbox';
import { topPage } from '../PageTree';
import { router } from '../Router';
import { startWithEmptyPages } from '../startWithEmptyPages';
import { DeepLinkRouter } from './DeepLinkRouter';

const sandbox = startSandbox();
const forJane = 'publicSiteName=tesselcashback&accountUrlName=jane-roe';
const forOmar = 'publicSiteName=tesselcashback&accountUrlName=omar-lee';

/**
 * The session and the tabs both have to be there before a link counts somebody as being in their
 * account, so this opens the session and then goes to the home page. A kept link wakes up at the
 * end of it.
 */
const signInAs = async (userName: string) => {
  await sandbox.signIn(userName);
  session.open();
  await router.go('/home', { username: userName });
};

beforeAll(() =>
  startWithEmptyPages('/', '/brand-selection', '/find-my-account', '/home', '/home/activity', '/payment'),
);

beforeEach(async () => {
  session.end();
  BrandRepository.setPublicSiteName('tesselcashback');
  const signInUrl = 'https://c.dravocapital.example/ac/harbor/login';
  BrandRepository.saveBrands([
    BrandModel.decode({ brandId: 'harborhome', isSelected: true, supportedCards: [{ signInUrl }] }),
  ]);
  await router.go('/');
});

// Jane stays at home when the link names no account, when its path is none of the account pages
// (/home/activity is below one, but not one itself), and when the text is no link at all.
it.each([
  { link: `tesselmobile:///payment?${forJane}`, leadsTo: '/payment' },
  { link: `tesselmobile:///payment?${forOmar}`, leadsTo: '/' },
  { link: 'tesselmobile:///payment?publicSiteName=tesselcashback', leadsTo: '/home' },
  { link: `tesselmobile:///home/activity?${forJane}`, leadsTo: '/home' },
  { link: 'tesselmobile:///find-my-account', leadsTo: '/find-my-account' },
  { link: 'nonsense', leadsTo: '/home' },
])('leads Jane from her home by $link to $leadsTo', async ({ link, leadsTo }) => {
  await signInAs('jane_roe');

  await DeepLinkRouter.open(link);

  expect(router.location).toBe(leadsTo);
  expect(session.isOpen).toBe(leadsTo !== '/');
});

it('waits until the app has finished what it is doing', async () => {
  let finish = () => {};
  const work = withLoader(() => new Promise<void>(resolve => (finish = resolve)));
  const isOpened = DeepLinkRouter.open('tesselmobile:///find-my-account');
  // A link that did not wait would have opened its page within these 50 ms.
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(router.location).toBe('/');

  finish();
  await Promise.all([work, isOpened]);

  expect(router.location).toBe('/find-my-account');
});

it('signs nobody out because the account could not be read', async () => {
  await signInAs('jane_roe');
  // Without the shared data isSignedIn gives undefined, not false. False would count as another
  // cardholder and lead to the log out.
  await sandbox.answer({ path: '/api/ac/v1/account/shared-data', status: 0 });

  await DeepLinkRouter.open(`tesselmobile:///payment?${forJane}`);

  expect(session.isOpen).toBe(true);
  expect(router.location).toBe('/home');
});

it('opens a link after the sign-in, with its words apart from the app’s own', async () => {
  // This ends although the link still waits: openPage does not await openAfterSignIn.
  await DeepLinkRouter.open(`tesselmobile:///payment?${forJane}&username=mallory`);
  expect(router.location).toBe('/');

  await signInAs('jane_roe');
  await when(() => router.location === '/payment', { timeout: 1000 });

  expect(topPage(router.tree)?.extra).toEqual({ linkQuery: expect.objectContaining({ username: 'mallory' }) });
});

it('lets somebody else sign in although a link is waiting', async () => {
  await DeepLinkRouter.open(`tesselmobile:///payment?${forOmar}`);

  await signInAs('jane_roe');
  // Gives the kept link time to wake up, compare omar-lee with jane-roe and do nothing.
  await new Promise(resolve => setTimeout(resolve, 100));

  expect(router.location).toBe('/home');
  expect(session.isOpen).toBe(true);
});

// Harbor has to match the saved brand in spite of its capital letter. For summit no brand is
// saved, so the current one stays and the cardholder is asked to choose.
it.each([
  { site: 'Harbor', brandKey: 'harborhome', leadsTo: '/' },
  { site: 'summit', brandKey: 'tesselcashback', leadsTo: '/brand-selection' },
])('prepares the sign-in for a link to a card of $site', async ({ site, brandKey, leadsTo }) => {
  BrandRepository.setBrandKey('tesselcashback');

  await DeepLinkRouter.open(`tesselmobile:///home?publicSiteName=${site}&accountUrlName=jane-roe`);

  expect(CurrentBrand.brandKey).toBe(brandKey);
  expect(router.location).toBe(leadsTo);
});

it('tells the page that waits for it about the link that proves who somebody is', async () => {
  const handler = jest.fn();
  const stop = DeepLinkRouter.onStepUpLink(handler);
  await DeepLinkRouter.open('https://bank.example/verifyStepUp');
  stop();
  await DeepLinkRouter.open('https://bank.example/verifyStepUp');

  expect(handler).toHaveBeenCalledTimes(1);
});
