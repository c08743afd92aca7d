import { waitFor } from '@testing-library/react-native';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { ContentPaths } from '@/content/fetching/ContentPaths';
import { showHomeContent } from '@/content/fetching/prefetchBrandContent';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { wait } from '@/core/util/wait';
import * as questions from '@/features/enrolments/controllers/signInPrompts';
import { eecaPromptTexts } from '@/features/enrolments/texts/eecaTexts';
import * as biometrics from '@/features/profile/controllers/biometrics';
import type { SignInExtra } from '@/navigation/destinations/DashboardShellRoutes';
import { router } from '@/navigation/Router';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import * as dialogs from '../components/homeDialogs';
import { SecureHomeController } from './SecureHomeController';

const sandbox = startSandbox();
const signIn: SignInExtra = { username: 'jane_roe', loginType: 'password', isMFALogin: false };
const summaryPath = '/api/ac/v1/account/summary';

beforeAll(() => startWithEmptyPages('/home', '/payment'));
beforeEach(() => sandbox.signIn('jane_roe'));

it('asks for each figure once at an entry, and for all of them anew at a pull', async () => {
  const home = new SecureHomeController();
  await Promise.all([home.load(), home.load()]);
  expect(await sandbox.received(summaryPath)).toHaveLength(1);

  await sandbox.answer({ path: summaryPath, body: { payment: { outstandingBalance: 7 } } });
  await home.refresh();
  expect(controllerOf(AccountSummaryCache).value?.payment.outstandingBalance).toBe(700);
  expect(controllerOf(SharedDataRepository).value?.firstName).toBe('Jane');
});

it.each<[Partial<SignInExtra>, string]>([
  [{ loginType: 'password' }, 'LOGINSUCCESS'],
  [{ loginType: 'password', isMFALogin: true }, 'MFASUCCESS'],
  [{ loginType: 'biometric', isMFALogin: true }, 'BIOMETRICLOGINSUCCESS'],
])('tells the bank once of a sign-in with %j: %s', async (way, eventType) => {
  const home = new SecureHomeController();
  await Promise.all([home.reportSignIn({ ...signIn, ...way }), home.reportSignIn({ ...signIn, ...way })]);

  const events = async () => (await sandbox.received()).filter(({ path }) => path.includes('useractivity'));
  await waitFor(async () =>
    expect(await events()).toMatchObject([
      { body: { eventType, email: 'jane.roe@mail.example', phoneNumber: '2075551234' } },
    ]),
  );
});

it('asks nobody who is at work on another page, but when the home is on show again', async () => {
  const ask = jest.spyOn(questions, 'askAfterSignIn').mockResolvedValue();
  await router.go('/payment');
  const isAsked = new SecureHomeController().reportSignIn(signIn);
  await waitFor(async () => expect((await sandbox.received(summaryPath)).length).toBe(1));
  await wait(100);
  expect(ask).not.toHaveBeenCalled();

  await router.go('/home');
  await isAsked;
  expect(ask).toHaveBeenCalledTimes(1);
});

it('asks after what has led back to the home, such as a failure, has been read', async () => {
  jest.spyOn(questions, 'askAfterSignIn').mockResolvedValue();
  const offer = jest.spyOn(biometrics, 'showEnrollmentPrompt').mockResolvedValue();
  await router.go('/home');
  void router.push('/payment');
  await waitFor(() => expect(router.location).toBe('/payment'));
  const isAsked = new SecureHomeController().reportSignIn(signIn);
  await waitFor(async () => expect((await sandbox.received(summaryPath)).length).toBe(1));
  await wait(100);

  router.pop();
  showErrorDialogWithHaptics('We don’t know yet');
  await wait(100);
  expect([router.location, offer.mock.calls.length]).toEqual(['/home', 0]);

  OverlayRegistry.removeAtPageChange();
  await isAsked;
  expect(offer).toHaveBeenCalledTimes(1);
});

it('asks nobody whom a tap at the home is leading away: the question would go with the home', async () => {
  const asked: string[] = [];
  jest.spyOn(questions, 'askAfterSignIn').mockImplementation(async () => void asked.push(router.location));
  // On each way secure storage is asked, too.
  jest.spyOn(router, 'findRoute').mockImplementationOnce(() => wait(50).then(() => undefined));
  const tap = async () => void withLoader(() => wait(50)).then(() => router.push('/payment'));
  jest.spyOn(biometrics, 'showEnrollmentPrompt').mockImplementationOnce(tap);
  const isAsked = new SecureHomeController().reportSignIn(signIn);
  await waitFor(() => expect(router.location).toBe('/payment'));
  expect(asked).toEqual([]);

  router.pop();
  await isAsked;
  expect(asked).toEqual(['/home']);
});

it('asks for consent to the terms of today, not to those of the last sign-in', async () => {
  const asked: string[] = [];
  jest.spyOn(questions, 'askAfterSignIn').mockImplementation(async () => void asked.push(eecaPromptTexts.title));
  await sandbox.changeContent('secure_home_page', { texts: { 'eeca-paperless-title-text': 'Terms of today' } });
  const path = new URL(ContentPaths.pageUrl('tesselcashback', 'secureHome', 'secure_home_page')).pathname;
  await sandbox.answer({ path, delayMs: 300 });

  void showHomeContent();
  await new SecureHomeController().reportSignIn(signIn);

  expect(asked).toEqual(['Terms of today']);
});

it('tells of a card upgrade when the questions after the sign-in have been answered', async () => {
  const shown: string[] = [];
  jest.spyOn(dialogs, 'showCardUpgrade').mockImplementation(async () => void shown.push('upgrade'));
  jest.spyOn(questions, 'askAfterSignIn').mockImplementation(async () => {
    await wait(50);
    shown.push('answered');
  });
  const home = new SecureHomeController();

  void home.reportSignIn(signIn);
  await home.tellOfCardUpgrade();

  expect(shown).toEqual(['answered', 'upgrade']);
});
